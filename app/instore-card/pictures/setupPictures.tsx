import { Circle, Path, Rect } from 'react-native-svg';
import { palette } from '../../ui/theme/theme';
import { At, Badge, Bag, Canvas, Card, Phone, Sparkle, signs, Terminal, Waves } from './parts';

const { black, white, primary, secondary, accessory1, accessory2, accessory3, accessory4 } =
  palette;

export const CreatePinPicture = () => (
  <Canvas width={300} height={220} testID="create-pin">
    <Circle cx={150} cy={110} r={102} fill={white} />
    <Card x={142} y={92} scale={1.15} turn={-8} />
    <Rect
      x={76}
      y={140}
      width={176}
      height={52}
      rx={26}
      fill={white}
      stroke={black}
      strokeWidth={2.5}
    />
    {[0, 1, 2, 3].map((dot) => (
      <Circle key={dot} cx={146 + 26 * dot} cy={166} r={7} fill={black} />
    ))}
    <Path d="M101 163v-6a7 7 0 0 1 14 0v6" stroke={black} strokeWidth={2.5} />
    <Rect
      x={96}
      y={162}
      width={24}
      height={18}
      rx={4}
      fill={accessory2}
      stroke={black}
      strokeWidth={2.5}
    />
    <Sparkle x={262} y={50} />
    <Sparkle x={42} y={176} scale={0.7} color={accessory2} />
  </Canvas>
);

export const SetupCardPicture = () => (
  <Canvas width={300} height={220} testID="setup-card">
    <Circle cx={150} cy={110} r={102} fill={white} />
    <Card x={142} y={102} scale={1.15} turn={-8} />
    <Bag x={232} y={160} turn={6} />
    <Badge x={58} y={160} sign={signs.tick} />
    <Sparkle x={262} y={44} />
  </Canvas>
);

const otherCards = [accessory4, secondary, accessory2];

/** The card slides into the phone's wallet. Australia's shows another network. */
export const AddToWalletPicture = ({ isIOS, hasRings }: { isIOS: boolean; hasRings: boolean }) => (
  <Canvas width={300} height={290} testID={`${hasRings ? 'masterCard' : 'card'}ToWallet`}>
    <Circle cx={150} cy={145} r={128} fill={accessory3} />
    <Phone x={150} y={145} scale={1.1} hasNotch={isIOS}>
      {isIOS ? (
        otherCards.map((fill, place) => (
          <Rect
            key={fill}
            x={-50}
            y={26 + 14 * place}
            width={100}
            height={46}
            rx={8}
            fill={fill}
            stroke={white}
            strokeWidth={2}
          />
        ))
      ) : (
        <>
          <Circle cy={62} r={27} fill={accessory3} />
          <Waves x={1} y={62} scale={1.2} color={secondary} />
        </>
      )}
    </Phone>
    <Card x={150} y={104} scale={1.08} turn={-7} hasRings={hasRings} />
    <Badge x={72} y={186} sign={signs.plus} />
    <Sparkle x={246} y={212} color={accessory2} />
    <Sparkle x={262} y={36} scale={0.8} />
  </Canvas>
);

export const CardErrorPicture = () => (
  <Canvas width={240} height={200}>
    <Circle cx={120} cy={100} r={92} fill={accessory1} />
    <Phone x={120} y={100} scale={0.72} />
    <Card x={120} y={92} scale={0.8} turn={-8} />
    <Badge x={182} y={128} sign={signs.alert} color={palette.accessory5} />
  </Canvas>
);

export const RefundPicture = () => (
  <Canvas width={300} height={210}>
    <Circle cx={150} cy={105} r={100} fill={accessory3} />
    <Terminal x={206} y={116} turn={8} />
    <Phone x={98} y={104} scale={0.72} turn={-10}>
      <Card x={0} y={-48} scale={0.66} />
      <Badge x={0} y={42} scale={1.4} sign={signs.back} color={secondary} />
    </Phone>
    <Sparkle x={250} y={26} scale={0.8} color={accessory2} />
  </Canvas>
);

export const NewCardPicture = ({ fills }: { fills: boolean }) => (
  <Canvas width={390} height={200} fills={fills}>
    <Circle cx={195} cy={100} r={92} fill={accessory3} />
    <At x={195} y={100} turn={7}>
      <Rect x={-98} y={-61} width={196} height={122} rx={13} fill={black} />
    </At>
    <Card x={195} y={100} scale={1.25} turn={-5} />
    <Sparkle x={326} y={46} color={accessory2} />
    <Sparkle x={66} y={146} scale={0.8} />
    <Sparkle x={340} y={76} scale={0.5} color={primary} />
  </Canvas>
);

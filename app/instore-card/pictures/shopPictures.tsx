import { Circle, Path, Rect } from 'react-native-svg';
import { palette } from '../../ui/theme/theme';
import { Bag, Canvas, Card, Phone, Pin, Shop, Sparkle, Terminal, Waves } from './parts';

const { black, white, primary, primaryDark, secondary, accessory1, accessory2, accessory3 } =
  palette;

/** The shop tab's map, with one of its shops opened. */
export const InStoreMapPicture = () => (
  <Canvas width={343} height={300}>
    <Rect width={343} height={300} rx={20} fill={accessory3} />
    <Path
      d="M343 120c-50 6-58 50-52 90s-10 70-30 90h62a20 20 0 0 0 20-20z"
      fill={secondary}
      opacity={0.25}
    />
    <Rect x={18} y={18} width={78} height={52} rx={10} fill={primary} />
    <Circle cx={42} cy={38} r={8} fill={primaryDark} />
    <Circle cx={70} cy={50} r={8} fill={primaryDark} />
    <Rect x={240} y={16} width={84} height={48} rx={10} fill={accessory1} />
    <Path
      d="M0 96l343-14M116 0l-8 300M218 0l16 300M0 186l228-14"
      stroke={white}
      strokeWidth={12}
      strokeLinecap="butt"
    />
    <Circle cx={170} cy={176} r={28} fill={secondary} opacity={0.15} />
    <Circle cx={170} cy={176} r={8} fill={secondary} stroke={white} strokeWidth={3} />
    <Pin x={58} y={160} scale={0.85} />
    <Pin x={168} y={122} scale={1.3} />
    <Pin x={268} y={132} scale={0.85} />
    <Rect
      x={20}
      y={216}
      width={303}
      height={68}
      rx={14}
      fill={white}
      stroke={black}
      strokeWidth={2}
    />
    <Shop x={62} y={250} scale={0.46} />
    <Path d="M108 241h104" stroke={black} strokeWidth={8} />
    <Path d="M108 260h70" stroke={palette.gray80} strokeWidth={6} />
    <Circle cx={290} cy={250} r={18} fill={primary} />
    <Waves x={291} y={250} scale={0.8} />
  </Canvas>
);

/** Tiles of the shop tab, with the sign of shops that take the card. */
export const RecommendedPicture = () => (
  <Canvas width={280} height={170}>
    {[accessory1, accessory3].map((ground, place) => (
      <Rect
        key={ground}
        x={24 + 122 * place}
        y={18}
        width={110}
        height={134}
        rx={12}
        fill={ground}
        stroke={black}
        strokeWidth={2}
      />
    ))}
    <Bag x={79} y={84} />
    <Shop x={201} y={86} scale={0.66} />
    <Path d="M42 137h50M164 137h62" stroke={black} strokeWidth={5} />
    {[126, 248].map((x) => (
      <Pin key={x} x={x} y={46} scale={0.72} />
    ))}
  </Canvas>
);

export const ShopInStorePicture = () => (
  <Canvas width={280} height={170}>
    <Path d="M20 146h240" stroke={black} strokeWidth={2.5} />
    <Shop x={104} y={86} scale={1.2} />
    <Pin x={220} y={74} />
    <Bag x={220} y={121} scale={0.7} color={white} />
  </Canvas>
);

const benefits = {
  tap: (
    <>
      <Terminal x={38} y={30} scale={0.26} />
      <Phone x={20} y={30} scale={0.16} turn={-12} />
    </>
  ),
  shop: <Shop x={30} y={30} scale={0.34} />,
  design: (
    <>
      <Card x={30} y={32} scale={0.27} turn={-10} />
      <Sparkle x={48} y={14} scale={0.7} color={accessory2} />
    </>
  ),
};

export const BenefitPicture = ({ name }: { name: keyof typeof benefits }) => (
  <Canvas width={60} height={60}>
    <Circle cx={30} cy={30} r={30} fill={accessory3} />
    {benefits[name]}
  </Canvas>
);

import { Circle, Rect } from 'react-native-svg';
import { palette } from '../../ui/theme/theme';
import { Badge, Canvas, Card, Sparkle, signs, Waves } from './parts';

const { black, white, secondary, accessory2, accessory3 } = palette;

/** The card on a watch. */
export const WatchPicture = () => (
  <Canvas width={300} height={280}>
    <Circle cx={150} cy={140} r={126} fill={accessory3} />
    <Rect x={112} y={14} width={76} height={252} rx={22} fill={secondary} />
    <Rect x={204} y={104} width={14} height={28} rx={5} fill={black} />
    <Rect x={88} y={66} width={124} height={148} rx={34} fill={black} />
    <Card x={150} y={124} scale={0.6} />
    <Waves x={151} y={184} color={white} />
    <Badge x={212} y={202} sign={signs.tick} color={palette.mossGem} />
    <Sparkle x={52} y={84} color={accessory2} />
  </Canvas>
);

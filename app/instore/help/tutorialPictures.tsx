import { Circle, Ellipse, Path, Rect, Svg } from 'react-native-svg';
import { palette } from '../../ui/theme/theme';
import { QrPicture } from '../QrPicture';

const {
  black,
  white,
  primary,
  primaryDark,
  secondary,
  accessory1,
  accessory2,
  accessory5,
  gray80,
} = palette;
const outline = {
  stroke: black,
  strokeWidth: 2.5,
  strokeLinejoin: 'round',
  strokeLinecap: 'round',
} as const;
const canvas = { width: '100%', height: '100%', viewBox: '0 0 280 260', fill: 'none' };

/** A phone with a barcode, beside a shop's QR code. */
export const CreateCodePicture = () => (
  <Svg {...canvas}>
    <Circle cx={140} cy={130} r={120} fill={white} opacity={0.55} />
    <Ellipse cx={146} cy={236} rx={104} ry={6} fill={primaryDark} />
    <Rect x={52} y={22} width={116} height={212} rx={18} fill={white} {...outline} />
    <Path d="M96 34h28" {...outline} />
    <Rect x={64} y={50} width={92} height={22} rx={6} fill={primary} />
    <Path d="M80 61h60" {...outline} />
    <Path
      d="M70 90h4v54h-4zM77 90h2v54h-2zM83 90h6v54h-6zM92 90h2v54h-2zM99 90h4v54h-4zM106 90h2v54h-2zM111 90h6v54h-6zM122 90h2v54h-2zM127 90h4v54h-4zM136 90h6v54h-6zM146 90h4v54h-4z"
      fill={black}
    />
    <Path d="M78 158h64" stroke={gray80} strokeWidth={5} strokeLinecap="round" />
    <Rect x={68} y={186} width={84} height={24} rx={12} fill={black} />
    <Path d="M104 198l4 4 8-8" {...outline} stroke={primary} />
    <Path d="M196 216l-6 18h48l-6-18" fill={accessory2} {...outline} />
    <Rect x={178} y={144} width={72} height={72} rx={9} fill={white} {...outline} />
    <QrPicture x={189} y={155} size={50} />
    <Path d="M208 72v22M197 83h22" {...outline} stroke={secondary} />
    <Circle cx={232} cy={112} r={4} fill={accessory2} />
    <Circle cx={32} cy={96} r={4} fill={secondary} />
  </Svg>
);

/** A full shopping bag, and the first of four payments. */
export const TakeHomePicture = () => (
  <Svg {...canvas}>
    <Circle cx={140} cy={130} r={120} fill={white} opacity={0.55} />
    <Ellipse cx={140} cy={236} rx={104} ry={6} fill={primaryDark} />
    <Path d="M76 100l-6-46 38-5 7 51z" fill={accessory2} {...outline} />
    <Path d="M128 100l8-38 34 7-6 31z" fill={accessory5} {...outline} />
    <Path d="M60 96h124l10 138H50z" fill={white} {...outline} />
    <Path d="M96 116v6a26 26 0 0 0 52 0v-6" {...outline} />
    <Circle cx={96} cy={114} r={4} fill={black} />
    <Circle cx={148} cy={114} r={4} fill={black} />
    <Path d="M53.500 204h137l2 28.500h-141z" fill={secondary} />
    <Path d="M53 204h138" {...outline} />
    <Circle cx={208} cy={186} r={40} fill={accessory1} {...outline} />
    <Path d="M208 186v-40a40 40 0 0 1 40 40z" fill={primaryDark} {...outline} />
    <Path d="M208 186v40M208 186h-40" {...outline} />
    <Path d="M216 62v22M205 73h22" {...outline} stroke={secondary} />
    <Circle cx={238} cy={108} r={4} fill={accessory2} />
    <Circle cx={36} cy={120} r={4} fill={secondary} />
  </Svg>
);

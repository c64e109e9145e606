import type { ReactNode } from 'react';
import { Circle, Ellipse, G, Path, Rect, Svg } from 'react-native-svg';
import { brandMark } from '../../ui/brand/brandMark';
import { palette } from '../../ui/theme/theme';

// What the card's pictures are put together from. Each part is drawn round its own middle.

const { black, white, primary, primaryDark, accessory2, accessory5 } = palette;

interface Placed {
  x: number;
  y: number;
  scale?: number;
  turn?: number;
}

export const At = ({ x, y, scale = 1, turn = 0, children }: Placed & { children: ReactNode }) => (
  <G transform={`translate(${x} ${y}) rotate(${turn}) scale(${scale})`}>{children}</G>
);

interface CanvasProps {
  width: number;
  height: number;
  /** Cut at the edges of its box, in place of fitting into it. */
  fills?: boolean;
  testID?: string;
  children: ReactNode;
}

/** As large as its parent. */
export const Canvas = ({ width, height, fills = false, testID, children }: CanvasProps) => (
  <Svg
    testID={testID}
    width="100%"
    height="100%"
    viewBox={`0 0 ${width} ${height}`}
    preserveAspectRatio={`xMidYMid ${fills ? 'slice' : 'meet'}`}
    fill="none"
    strokeLinecap="round"
    strokeLinejoin="round"
    style={{ position: 'absolute' }}
  >
    {children}
  </Svg>
);

export const Waves = ({ color = black, ...place }: Placed & { color?: string }) => (
  <At {...place}>
    <Path
      d="M-8-5a9 9 0 0 1 0 10M-2-9a16 16 0 0 1 0 18M4-13a23 23 0 0 1 0 26"
      stroke={color}
      strokeWidth={2.6}
    />
  </At>
);

/** 160 wide and 100 high. */
export const Card = ({ hasRings = false, ...place }: Placed & { hasRings?: boolean }) => (
  <At {...place}>
    <Rect x={-80} y={-50} width={160} height={100} rx={11} fill={primary} />
    <Path d="M80-22V39a11 11 0 0 1-11 11H-14C-6 8 30-20 80-22z" fill={primaryDark} opacity={0.55} />
    <Rect x={-80} y={-50} width={160} height={100} rx={11} stroke={black} strokeWidth={2} />
    <At x={-67} y={-37} scale={0.125}>
      <Path d={brandMark} fill={black} />
    </At>
    <Waves x={61} y={-28} scale={0.8} />
    {[0, 1, 2, 3].map((dot) => (
      <Circle key={dot} cx={-64 + 9 * dot} cy={33} r={2.6} fill={black} />
    ))}
    {hasRings ? (
      <>
        <Circle cx={45} cy={29} r={10} fill={accessory5} />
        <Circle cx={58} cy={29} r={10} fill={accessory2} opacity={0.9} />
      </>
    ) : (
      <Path d="M38 28h30l-3 10H35z" fill={black} />
    )}
  </At>
);

/** 124 wide and 244 high. */
export const Phone = ({
  hasNotch = true,
  children,
  ...place
}: Placed & { hasNotch?: boolean; children?: ReactNode }) => (
  <At {...place}>
    <Rect
      x={-62}
      y={-122}
      width={124}
      height={244}
      rx={hasNotch ? 22 : 14}
      fill={white}
      stroke={black}
      strokeWidth={5}
    />
    {hasNotch ? (
      <Rect x={-19} y={-114} width={38} height={10} rx={5} fill={black} />
    ) : (
      <Circle cy={-110} r={4} fill={black} />
    )}
    <Path d="M-18 111h36" stroke={black} strokeWidth={3} />
    {children}
  </At>
);

/** A shop's card reader, 84 wide and 140 high. */
export const Terminal = (place: Placed) => (
  <At {...place}>
    <Rect x={-42} y={-70} width={84} height={140} rx={14} fill={black} />
    <Rect x={-32} y={-58} width={64} height={48} rx={7} fill={primary} />
    <Waves x={1} y={-34} />
    {[0, 1, 2].flatMap((row) =>
      [0, 1, 2].map((column) => (
        <Rect
          key={`${row} ${column}`}
          x={-32 + 23 * column}
          y={2 + 20 * row}
          width={18}
          height={13}
          rx={4}
          fill={row === 2 && column === 2 ? primaryDark : palette.gray30}
        />
      )),
    )}
  </At>
);

export const Bag = ({ color = accessory2, ...place }: Placed & { color?: string }) => (
  <At {...place}>
    <Path d="M-26-22h52l5 58h-62z" fill={color} stroke={black} strokeWidth={2.5} />
    <Path d="M-12-12v-16a12 12 0 0 1 24 0v16" stroke={black} strokeWidth={2.5} />
  </At>
);

/** Its tip stands at the place. */
export const Pin = (place: Placed) => (
  <At {...place}>
    <Ellipse rx={11} ry={3} fill={black} opacity={0.15} />
    <Path d="M0 0C-7-10-19-21-19-34a19 19 0 0 1 38 0C19-21 7-10 0 0z" fill={black} />
    <At x={-9.5} y={-43} scale={0.077}>
      <Path d={brandMark} fill={primary} />
    </At>
  </At>
);

/** A disc with a sign of lines on it. */
export const Badge = ({
  sign,
  color = black,
  ...place
}: Placed & { sign: string; color?: string }) => (
  <At {...place}>
    <Circle r={22} fill={color} stroke={white} strokeWidth={3} />
    <Path d={sign} stroke={white} strokeWidth={3.5} />
  </At>
);

export const signs = {
  plus: 'M-9 0H9M0-9V9',
  tick: 'M-9 1l6 6L9-7',
  alert: 'M0-10V2M0 9.500v.5',
  back: 'M-4-11l-6 6 6 6M-10-5H3a7.500 7.500 0 0 1 0 15h-7',
};

export const Sparkle = ({ color = black, ...place }: Placed & { color?: string }) => (
  <At {...place}>
    <Path
      d="M0-10Q1.500-1.500 10 0 1.500 1.500 0 10-1.500 1.500-10 0-1.500-1.500 0-10z"
      fill={color}
    />
  </At>
);

/** 120 wide and 100 high. */
export const Shop = (place: Placed) => (
  <At {...place}>
    <Rect x={-52} y={-24} width={104} height={74} fill={white} stroke={black} strokeWidth={2.5} />
    <Rect
      x={-41}
      y={4}
      width={44}
      height={30}
      rx={3}
      fill={palette.accessory3}
      stroke={black}
      strokeWidth={2.5}
    />
    <Path d="M15 50V4h26v46z" fill={accessory2} stroke={black} strokeWidth={2.5} />
    {[0, 1, 2, 3, 4].map((stripe) => (
      <Path
        key={stripe}
        d={`M${-50 + 20 * stripe}-50h20L${-36 + 24 * stripe}-22a12 12 0 0 1-24 0z`}
        fill={stripe % 2 ? white : primaryDark}
        stroke={black}
        strokeWidth={2.5}
      />
    ))}
  </At>
);

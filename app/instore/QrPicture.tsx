import { G, Path, Rect } from 'react-native-svg';
import { palette } from '../ui/theme/theme';

const pattern = [
  '      # #      ',
  '       #       ',
  '      ##       ',
  '        #      ',
  '      # #      ',
  '       #       ',
  '# ## ## # ## ##',
  ' #  #  ##   #  ',
  '## # # # ### # ',
  '       ##  #  #',
  '      #  # ## #',
  '      ## #   # ',
  '       #  ## ##',
  '      # ##  #  ',
  '      ##  # ###',
];
const dots = pattern
  .flatMap((row, y) => [...row].map((dot, x) => (dot === '#' ? `M${x} ${y}h1v1h-1z` : '')))
  .join('');
const corners = [
  [0, 0],
  [10, 0],
  [0, 10],
] as const;

/** Part of a drawing: looks like a QR code, and says nothing to a camera. */
export const QrPicture = ({ x, y, size }: { x: number; y: number; size: number }) => (
  <G transform={`translate(${x} ${y}) scale(${size / pattern.length})`}>
    <Path d={dots} fill={palette.black} />
    {corners.map(([left, top]) => (
      <G key={`${left} ${top}`} transform={`translate(${left} ${top})`}>
        <Rect
          x={0.45}
          y={0.45}
          width={4.1}
          height={4.1}
          rx={0.9}
          fill="none"
          stroke={palette.black}
          strokeWidth={0.9}
        />
        <Rect x={1.6} y={1.6} width={1.8} height={1.8} rx={0.4} fill={palette.black} />
      </G>
    ))}
  </G>
);

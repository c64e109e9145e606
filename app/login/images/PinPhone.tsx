import { Circle, G, Rect, Svg, Text } from 'react-native-svg';
import { fontNames } from '../../ui/theme/fontNames';
import { atoms, palette } from '../../ui/theme/theme';

const cells = [0, 1, 2, 3];
const keys = [...'123456789 0 '];

/** A phone that asks for a PIN, as high as its box. */
export const PinPhone = ({ lettering }: { lettering: string }) => (
  <Svg width="100%" height="100%" viewBox="0 0 150 290" style={atoms.absolute}>
    <Rect width={150} height={290} rx={24} />
    <Rect x={7} y={7} width={136} height={276} rx={18} fill={palette.white} />
    <Rect x={55} y={14} width={40} height={9} rx={4.5} />
    <Text
      x={75}
      y={66}
      fontFamily={fontNames.italianPlateNo2_Bold}
      fontSize={12}
      textAnchor="middle"
    >
      {lettering}
    </Text>
    {cells.map((cell) => (
      <G key={cell}>
        <Rect
          x={22 + cell * 28}
          y={82}
          width={22}
          height={28}
          rx={5}
          fill={palette.white}
          stroke={cell === 2 ? palette.secondary : palette.midGray}
          strokeWidth={1.5}
        />
        {cell < 2 && <Circle cx={33 + cell * 28} cy={96} r={4} />}
      </G>
    ))}
    {keys.map((key, place) => {
      const x = 37 + (place % 3) * 38;
      const y = 150 + Math.floor(place / 3) * 34;
      return key === ' ' ? null : (
        <G key={key}>
          <Circle cx={x} cy={y} r={14} fill={palette.lightGray} />
          <Text
            x={x}
            y={y + 4.5}
            fontFamily={fontNames.italianPlateNo2_Regular}
            fontSize={12}
            textAnchor="middle"
          >
            {key}
          </Text>
        </G>
      );
    })}
  </Svg>
);

import type { ReactNode } from 'react';
import { Path, Rect } from 'react-native-svg';
import { BoxedIcon } from '../BoxedIcon';
import type { IconProps } from '../IconProps';

interface Props extends IconProps {
  card: string;
  /** Colour of the lower part, and how far down it begins. */
  band?: { color: string; top: number };
  /** The brand's name, as outlines. */
  children: ReactNode;
}

/** A payment card in the colours of its brand, 360 by 240. */
export const BrandCard = ({ card, band, children, size, style, testID }: Props) => (
  <BoxedIcon ratio={3 / 2} viewBox="0 0 360 240" size={size} style={style} testID={testID}>
    <Rect width="360" height="240" rx="40" fill={card} />
    {band && (
      <Path
        d={`M0 ${band.top}h360V200a40 40 0 0 1-40 40H40a40 40 0 0 1-40-40z`}
        fill={band.color}
      />
    )}
    {children}
  </BoxedIcon>
);

import type { StyleProp, ViewStyle } from 'react-native';

/** Every icon takes these and ignores what it has no use for. */
export interface IconProps {
  /** Lies over the icon's own box: a width or height here wins over `size`. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** Side of the square box. */
  size?: number;
  /** Of the glyph. */
  color?: string;
  /** Of the disc or tile behind the glyph. */
  backgroundColor?: string;
  /** Of the rim around the disc. */
  borderColor?: string;
  /** Of the arrow on a rounded tile. */
  lineColor?: string;
  /** Of the tick of `CheckIcon`, whose `color` fills the disc. */
  checkColor?: string;
  hasShadow?: boolean;
  noText?: boolean;
  horizontal?: boolean;
  direction?: 'left' | 'right';
}

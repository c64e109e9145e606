/*
 * Draws a dotted line where the phone has room or the caller insists, and turns it transparent
 * while loading so that it keeps its place in the layout.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { palette } from '../../ui/theme/theme';
import { DottedLine } from '../DottedLine';
import { isRoomyPhone } from '../isRoomyPhone';

interface Props {
  loading?: boolean;
  dotColor?: string;
  /** Low phones too have room for it. */
  alwaysDisplay?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const InStoreDottedLine = ({
  loading = false,
  dotColor = palette.white,
  alwaysDisplay = false,
  style,
}: Props) =>
  (alwaysDisplay || isRoomyPhone) && (
    <DottedLine color={loading ? palette.transparent : dotColor} style={style} />
  );

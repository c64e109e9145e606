import type { Dayjs } from 'dayjs';
import { View } from 'react-native';
import { dateUtils } from '../../ui/format/dateUtils';
import { TLText } from '../../ui/text/TLText';
import { atoms, palette } from '../../ui/theme/theme';

interface Props {
  /** Without it the badge is empty. */
  date?: Dayjs | null;
  color?: string;
}

/** "MON", "05", "JUL" */
export function DateBadge({ date, color = palette.offBlack }: Props) {
  const write = (pattern: string) => dateUtils.formatAs(date, pattern).toUpperCase();
  return (
    <View style={atoms.aic}>
      <TLText style={[small, { color }]}>{write('ddd')}</TLText>
      <TLText style={[day, { color }]}>{write('DD')}</TLText>
      <TLText style={[small, { color }]}>{write('MMM')}</TLText>
    </View>
  );
}

const small = [atoms.b, { fontSize: 10, lineHeight: 12 }];
const day = [atoms.b, { fontSize: 20, lineHeight: 20 }];

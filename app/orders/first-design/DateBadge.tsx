/*
 * Stacks weekday, day and month of a date in three centred lines, the day twice as large as the
 * others. The three texts come from one local helper that differs by pattern alone.
 */
import type { Dayjs } from 'dayjs';
import { View } from 'react-native';
import { dateUtils } from '../../ui/format/dateUtils';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';

/** "MON", "05", "JUL"; empty without a date. */
export function DateBadge({ date }: { date?: Dayjs | null }) {
  // The result is upper-cased without a check, so formatAs has to return a string for a missing
  // date as well.
  const write = (pattern: string) => dateUtils.formatAs(date, pattern).toUpperCase();
  return (
    <View style={atoms.aic}>
      <TLText maxFontSizeMultiplier={FRAMED} style={small}>
        {write('ddd')}
      </TLText>
      <TLText maxFontSizeMultiplier={FRAMED} style={day}>
        {write('DD')}
      </TLText>
      <TLText maxFontSizeMultiplier={FRAMED} style={small}>
        {write('MMM')}
      </TLText>
    </View>
  );
}

/** It has to fit into its frame. */
const FRAMED = 1.3;
const small = [atoms.b, atoms.offBlack, { fontSize: 10, lineHeight: 12 }];
const day = [atoms.b, atoms.offBlack, { fontSize: 20, lineHeight: 20 }];

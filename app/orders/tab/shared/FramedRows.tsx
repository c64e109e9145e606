import { Children, type ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { rounded } from '../../../ui/theme/rounded';
import { atoms } from '../../../ui/theme/theme';
import { LineSeparator } from './LineSeparator';

interface Props {
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children: ReactNode;
}

/** A short list in a frame, with a line between two rows. */
export const FramedRows = ({ style, testID, children }: Props) => (
  <View testID={testID} style={[listFrame, style]}>
    {Children.map(children, (row, place) => (
      <>
        {place > 0 && <LineSeparator />}
        {row}
      </>
    ))}
  </View>
);

export const listFrame = [atoms.ba, atoms.b__gray90, atoms.of_hidden, rounded(16)];

/*
 * Draws a frame around its children with a separator before each but the first, so three rows get
 * two lines.
 */
import { Children, type ReactNode } from 'react';
import { View } from 'react-native';
import { LineSeparator } from '../../../../ui/layout/LineSeparator';
import { rounded } from '../../../../ui/theme/rounded';
import { atoms } from '../../../../ui/theme/theme';

interface Props {
  testID?: string;
  /**
   * Pass only rows that show something: null or false still counts as a child and gets its line.
   */
  children: ReactNode;
}

/** A short list in a frame, with a line between two rows. */
export const FramedRows = ({ testID, children }: Props) => (
  <View testID={testID} style={listFrame}>
    {Children.map(children, (row, place) => (
      <>
        {place > 0 && <LineSeparator />}
        {row}
      </>
    ))}
  </View>
);

/**
 * Clips the rows at the round corners. CompletedOrdersScreen uses it too, with separators of its
 * own.
 */
export const listFrame = [atoms.ba, atoms.b__gray90, atoms.of_hidden, rounded(16)];

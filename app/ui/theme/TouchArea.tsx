import { type Insets, View } from 'react-native';

/** Inside a pressable: makes it react to presses beyond its edges, too. */
export function TouchArea({ hitSlop }: { hitSlop: number | Insets }) {
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof hitSlop === 'number'
    ? { top: hitSlop, right: hitSlop, bottom: hitSlop, left: hitSlop }
    : hitSlop;
  return (
    <View
      collapsable={false} // phones leave out views that draw nothing, and their presses with them
      style={{ position: 'absolute', top: -top, right: -right, bottom: -bottom, left: -left }}
    />
  );
}

import type { ViewStyle } from 'react-native';

/** All four corners at once. */
export const rounded = (radius: number) =>
  ({
    borderTopLeftRadius: radius,
    borderTopRightRadius: radius,
    borderBottomRightRadius: radius,
    borderBottomLeftRadius: radius,
  }) satisfies ViewStyle;

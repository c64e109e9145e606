import { useWindowDimensions } from 'react-native';

/** Whoever has all texts enlarged reads a name to its end. */
export const useLineLimit = (numberOfLines: number) =>
  useWindowDimensions().fontScale > 1 ? undefined : numberOfLines;

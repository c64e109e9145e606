/*
 * Draws a centred row of dots keyed by the strings in `pages`, which must therefore differ.
 */
import { View } from 'react-native';
import { rounded } from '../../ui/theme/rounded';
import { atoms } from '../../ui/theme/theme';

/** One for each page, the shown one black. */
export const PageDots = ({ pages, shown }: { pages: readonly string[]; shown: number }) => (
  <View style={[atoms.flx_row, atoms.jcc, { columnGap: 8 }]}>
    {pages.map((page, place) => (
      <View key={page} style={[dot, place === shown ? atoms.bg_black : atoms.bg_gray80]} />
    ))}
  </View>
);

/**
 * Radius 4 is half of 8, which makes a circle.
 */
const dot = [rounded(4), { width: 8, height: 8 }];

/*
 * Draws a loading bar that takes up as much height as the line of text it replaces.
 */
import type { DimensionValue } from 'react-native';
import { TLHorizontalLoader } from '../../ui/loading/TLHorizontalLoader';
import { atomSizes, atoms, getLineHeightForFont } from '../../ui/theme/theme';
import type { FontStep } from '../../ui/theme/typeScale';

/** Shimmers in the place of a line of text. */
export function TextBar({ step, width = '100%' }: { step: FontStep; width?: DimensionValue }) {
  // With a font size of 16 and a line height of 24, the margins are 4 each: 4 + 16 + 4 = 24.
  const margin = (getLineHeightForFont(step) - atomSizes[step]) / 2;
  return (
    <TLHorizontalLoader
      height={atomSizes[step]}
      style={[atoms.br2, { width, marginTop: margin, marginBottom: margin }]}
    />
  );
}

/*
 * Draws the way back and, below it, a title that shrinks until it fits on one line. Each layout
 * reports its lines to `fit`, which goes one size down if the title is too long; the redraw then
 * reports again, until it fits or the smallest size is reached.
 */
import { useState } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { BackIcon } from '../../icons/IconIndex';
import { device } from '../../platform/device';
import { type TextLines, textLines } from '../../platform/textLines';
import { TLText } from '../../ui/text/TLText';
import { TouchArea } from '../../ui/theme/TouchArea';
import { atomSizes, atoms, palette } from '../../ui/theme/theme';

interface Props {
  titleText?: string;
  backText?: string;
  onBack: () => void;
}

const steps = ['f3', 'f4', 'f5', 'f6', 'f7', 'f8'] as const;
const widestTitle = device.width - 2 * atomSizes.f2;

export function CollectionHeader({ titleText, backText, onBack }: Props) {
  const [shrunk, setShrunk] = useState(0);
  // Only at this last size is the title limited to one line. Before that it may wrap, so that
  // `fit` can see a count above 1.
  const isSmallest = shrunk === steps.length - 1;

  function fit({ count, width }: TextLines) {
    // Stopping at the smallest size keeps `shrunk` within `steps` and ends the loop for a title
    // that never fits.
    if (!isSmallest && (count > 1 || Math.ceil(width) > widestTitle)) setShrunk(shrunk + 1);
  }

  return (
    <View style={[atoms.ph3, atoms.pv2]}>
      <TouchableOpacity
        accessibilityRole="button"
        testID="backRow"
        style={[atoms.flx_row, atoms.aic, atoms.asfs, atoms.mb2]}
        onPress={onBack}
      >
        <TouchArea hitSlop={8} />
        <BackIcon size={24} color={palette.black} style={atoms.mr2} />
        <TLText style={[atoms.f4, atoms.b]}>{backText}</TLText>
      </TouchableOpacity>
      <TLText
        accessibilityRole="header"
        numberOfLines={isSmallest ? 1 : undefined}
        style={[atoms[steps[shrunk] ?? 'f8'], atoms.b]}
        {...textLines(fit)}
      >
        {titleText}
      </TLText>
    </View>
  );
}

/*
 * Draws the back and forward arrows of a browser, while the caller decides what is possible and
 * what a press does.
 */
import { TouchableOpacity, View } from 'react-native';
import { t } from '../../i18n/translator';
import { ChevronIconThin } from '../../icons/IconIndex';
import { atomSizes, atoms, palette } from '../../ui/theme/theme';

export interface HistoryProps {
  /**
   * False leaves the arrow in place, but in grey and deaf to presses, so the row does not shift as
   * the history changes.
   */
  canGoBack: boolean;
  canGoForward: boolean;
  onBackPress: () => void;
  onForwardPress: () => void;
}

export const BrowserNavigationButtons = (history: HistoryProps) => (
  <View style={[atoms.flx_row, atoms.aic, atoms.pl1]}>
    <Arrow direction="left" isPossible={history.canGoBack} onPress={history.onBackPress} />
    <Arrow direction="right" isPossible={history.canGoForward} onPress={history.onForwardPress} />
  </View>
);

interface ArrowProps {
  direction: 'left' | 'right';
  isPossible: boolean;
  onPress: () => void;
}

/**
 * One direction picks both the icon and the spoken label: `left` is read as the previous page,
 * `right` as the next.
 */
const Arrow = ({ direction, isPossible, onPress }: ArrowProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={t(
      `sharedComponents.spoken.${direction === 'left' ? 'previousPage' : 'nextPage'}`,
    )}
    disabled={!isPossible}
    style={atoms.pa2}
    onPress={onPress}
  >
    <ChevronIconThin
      direction={direction}
      size={atomSizes.f4}
      color={isPossible ? palette.black : palette.darkGray}
    />
  </TouchableOpacity>
);

/*
 * Draws a pressable bar whose fill is the share of the next tier's points already collected. Four
 * selectors feed it, and the checks run in a fixed order: flag or error first, then loading, then
 * the bar itself. Without a next tier there is no target, so only the points are shown.
 */
import { TouchableOpacity, View } from 'react-native';
import { useSelector } from 'react-redux';
import { TLHorizontalLoader } from '../ui/loading/TLHorizontalLoader';
import { TLText } from '../ui/text/TLText';
import { atoms } from '../ui/theme/theme';
import {
  getCycleProgress,
  getIsLoyaltyEnabled,
  getLoyaltyStatus,
  getNextTier,
} from './store/selectors';

/** The points of this period on their way to the next tier. */
export function LoyaltyProfileWidgetProgressBar({ onPress }: { onPress?: () => void }) {
  const isEnabled = useSelector(getIsLoyaltyEnabled);
  const { errorMessage, isFetching } = useSelector(getLoyaltyStatus);
  const { currentPoints } = useSelector(getCycleProgress);
  const target = useSelector(getNextTier)?.eligiblePoints;
  if (!isEnabled || errorMessage) return null;
  if (isFetching) {
    return (
      <View style={outline}>
        <TLHorizontalLoader height={HEIGHT} style={[atoms.w_100, atoms.br5]} />
      </View>
    );
  }

  // With a target of 300, 150 points give 50 and 450 give 150, cut to 100. A missing or zero
  // target gives 0, which also avoids dividing by it.
  const percent = target ? Math.min((100 * currentPoints) / target, 100) : 0;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={target ? `${currentPoints} / ${target}` : String(currentPoints)}
      style={outline}
      onPress={() => onPress?.()}
    >
      {target ? <TLText style={[atoms.f8, atoms.absolute, { right: 5 }]}>{target}</TLText> : null}
      <View
        testID="loyaltyProfileWidgetFill"
        style={[fill, { width: `${percent}%` }, percent < 11 ? atoms.aic : [atoms.aife, atoms.pr2]]}
      >
        <TLText style={[atoms.f8, atoms.b]}>{currentPoints}</TLText>
      </View>
    </TouchableOpacity>
  );
}

const HEIGHT = 30;
const outline = [atoms.flx_row, atoms.aic, atoms.ba, atoms.b__gray90, atoms.br5, { padding: 3 }];
/**
 * The minimum width equals the height, so at 0% the fill is still a round spot with room for the
 * number.
 */
const fill = [atoms.bg_primary, atoms.br5, atoms.jcc, { height: HEIGHT, minWidth: HEIGHT }];

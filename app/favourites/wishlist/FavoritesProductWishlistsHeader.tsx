import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, TouchableOpacity, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { HAS_SHOWN_FAVORITES_BUDGETING_TOOLTIP } from '../../base/constants/storageKeys';
import { useIsFocused } from '../../base/navigation/useIsFocused';
import { useNavigation } from '../../base/navigation/useNavigation';
import { t } from '../../i18n/translator';
import { EllipsisIcon, FavoritesBudgetIcon } from '../../icons/IconIndex';
import { onBackButton } from '../../platform/backButton';
import { recall } from '../../services/deviceMemory';
import { useSlide } from '../../ui/animation/useSlide';
import { TLBackButton } from '../../ui/iconButtons/TLBackButton';
import { TLCloseButton } from '../../ui/iconButtons/TLCloseButton';
import { TLText } from '../../ui/text/TLText';
import { atoms, palette } from '../../ui/theme/theme';
import { updateShowFavoritesBudgetingTooltip } from '../store/actions';
import { updateTooltipShownTimes } from './updateTooltipShownTimes';

interface Props {
  /** The budgeting control turns once. */
  isAnimated: boolean;
  isDefault: boolean;
  isBudgetingMode: boolean;
  onManageWishlistBottomSheet: () => void;
  onBudgetModeChange: (on: boolean) => void;
}

export function FavoritesProductWishlistsHeader({
  isAnimated,
  isDefault,
  isBudgetingMode,
  onManageWishlistBottomSheet,
  onBudgetModeChange,
}: Props) {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const rotate = useSingleTurn(isAnimated);

  const takesBackButton = useIsFocused() && isBudgetingMode;
  const endBudgeting = useEffectEvent(() => {
    onBudgetModeChange(false);
    return true;
  });
  useEffect(() => (takesBackButton ? onBackButton(endBudgeting) : undefined), [takesBackButton]);

  async function goBack() {
    navigation.goBack();
    const isDoneWith = await recall(HAS_SHOWN_FAVORITES_BUDGETING_TOOLTIP);
    // For the next visit, once this screen is out of sight.
    if (!isDoneWith) setTimeout(() => dispatch(updateShowFavoritesBudgetingTooltip(true)), 500);
  }

  function startBudgeting() {
    onBudgetModeChange(true);
    dispatch(updateShowFavoritesBudgetingTooltip(false));
    updateTooltipShownTimes();
  }

  return (
    <View style={[atoms.flx_row, atoms.aic, { height: 64 }]}>
      <View style={atoms.flx_i}>
        {!isBudgetingMode && <TLBackButton color={palette.black} onPress={goBack} />}
      </View>
      <TLText
        I18nId={isBudgetingMode ? 'favorites.budgeting.title' : 'favorites.title'}
        maxFontSizeMultiplier={1.3}
        style={[atoms.flx_3, atoms.f5, atoms.b, atoms.tc]}
      />
      <View style={atoms.flx_i}>
        <View style={[atoms.flx_row, atoms.aic, atoms.asfe, atoms.mr3]}>
          {isBudgetingMode ? (
            <TLCloseButton
              relative
              type="thicker"
              color={palette.black}
              onPress={() => onBudgetModeChange(false)}
            />
          ) : (
            <>
              <TouchableOpacity
                accessibilityRole="button"
                accessibilityLabel="plan budget"
                onPress={startBudgeting}
              >
                <Animated.View style={{ transform: [{ rotate }] }}>
                  <FavoritesBudgetIcon size={33} />
                </Animated.View>
              </TouchableOpacity>
              <TouchableOpacity
                accessibilityRole="button"
                accessibilityLabel={t('favorites.wishlists.management.manageListTitle')}
                style={{ marginLeft: 12 }}
                onPress={onManageWishlistBottomSheet}
              >
                <EllipsisIcon
                  horizontal
                  color={palette.black}
                  style={isDefault && { opacity: 0.5 }}
                />
              </TouchableOpacity>
            </>
          )}
        </View>
      </View>
    </View>
  );
}

/** An angle that goes round once, when `isDue` first holds. */
function useSingleTurn(isDue: boolean) {
  const [wasDue, setWasDue] = useState(isDue);
  if (isDue && !wasDue) setWasDue(true);
  const turn = useSlide(wasDue, { duration: 600, delay: 300 });
  return turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
}

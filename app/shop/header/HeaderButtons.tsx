/*
 * Provides the header's buttons for the profile, the categories menu and the favourites. They
 * share `FadingButton`, which fades the icon out in search mode while the button keeps its place
 * in the row. Profile and favourites give haptic feedback and navigate at once; the menu opens
 * after a short delay.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { Animated, TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { useDispatch } from 'react-redux';
import { useNavigation } from '../../base/navigation/useNavigation';
import { updateShowFavoritesIntroTooltip } from '../../favourites/store/actions';
import { triggerHapticFeedback } from '../../favourites/triggerHapticFeedback';
import { t } from '../../i18n/translator';
import { FavoritesHeaderIcon, HamburgerIcon } from '../../icons/IconIndex';
import { RedesignTabIcon } from '../../ui/tabBar/RedesignTabIcon';
import { TouchArea } from '../../ui/theme/TouchArea';
import { clearSearchResults } from '../store/searchActions';
import { useFade } from './useFade';

declare global {
  interface RouteParameters {
    /** Where the profile was opened from, for the events. */
    profileStandalone: { context?: string };
  }
}

interface Props {
  searchMode: boolean;
}

const context = 'shop-header';
const TAP_DELAY = 50;

export function ShopProfileButton({ searchMode }: Props) {
  const navigation = useNavigation();

  function openProfile() {
    triggerHapticFeedback();
    navigation.navigate('profileStandalone', { context });
  }

  return (
    <FadingButton
      searchMode={searchMode}
      accessibilityLabel={t('tabBar.profile')}
      onPress={openProfile}
    >
      <RedesignTabIcon name="profileTab" style={profileIcon} />
    </FadingButton>
  );
}

export function ShopCategoriesMenuButton({ searchMode }: Props) {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // The inner function is the cleanup: if the header goes away within the delay, the pending timer
  // is cancelled and no navigation follows.
  useEffect(() => () => clearTimeout(timer.current), []);

  function openMenuSoon() {
    // Each press restarts the wait, so several quick taps open the menu once: taps at 0 and 30 ms
    // lead to one opening at 80 ms.
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      // Clearing the search waits for the timer as well, so a press that is cancelled leaves the
      // results as they were.
      dispatch(clearSearchResults());
      navigation.navigate('categoriesMenu');
    }, TAP_DELAY);
  }

  return (
    <FadingButton
      searchMode={searchMode}
      accessibilityLabel={t('search.bar.categories')}
      disabled={searchMode}
      onPress={openMenuSoon}
    >
      <HamburgerIcon size={24} />
    </FadingButton>
  );
}

/**
 * `onLayout` passes through to the touchable, so a parent can learn where the heart lies.
 */
export function FavoritesShopHeaderButton(button: Props & Pick<TouchableOpacityProps, 'onLayout'>) {
  const dispatch = useDispatch();
  const navigation = useNavigation();

  function openFavorites() {
    triggerHapticFeedback();
    // Sent on each press, whether or not the tooltip is showing; setting the flag to false again
    // needs no check first.
    dispatch(updateShowFavoritesIntroTooltip(false));
    navigation.navigate('favorites', { context });
  }

  return (
    <FadingButton
      {...button}
      testID="headerHeart"
      accessibilityLabel={t('favorites.title')}
      onPress={openFavorites}
    >
      <FavoritesHeaderIcon size={24} />
    </FadingButton>
  );
}

/**
 * The fade changes the opacity of the children alone. Whether the button takes presses is up to
 * the `disabled` its user passes, as the menu button does in search mode.
 */
function FadingButton({
  searchMode,
  children,
  ...button
}: Props & TouchableOpacityProps & { children: ReactNode }) {
  const opacity = useFade(!searchMode);
  return (
    <TouchableOpacity accessibilityRole="button" {...button}>
      <TouchArea hitSlop={10} />
      <Animated.View style={{ opacity }}>{children}</Animated.View>
    </TouchableOpacity>
  );
}

const profileIcon = { flexBasis: 30, width: 30, height: 30 };

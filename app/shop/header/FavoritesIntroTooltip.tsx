/*
 * Shows a hint about favourites for as long as a flag in Redux is set. Its close button dispatches
 * the flag as false, the same action that the heart in the header sends, so the hint needs no
 * local state and no link to that button.
 */
import { useDispatch, useSelector } from 'react-redux';
import { updateShowFavoritesIntroTooltip } from '../../favourites/store/actions';
import { TLCloseButton } from '../../ui/iconButtons/TLCloseButton';
import { TLText } from '../../ui/text/TLText';
import { atomSizes, atoms, palette } from '../../ui/theme/theme';
import { TLInfoTip } from '../../ui/tips/TLInfoTip';

/** Points at the header's heart until it is closed or the heart is pressed. */
export function FavoritesIntroTooltip({ top }: { top: number }) {
  const dispatch = useDispatch();
  const isVisible = useSelector(
    ({ favorites }: StoreState) => favorites.favoritesIntroTooltipVisible,
  );
  // This return has to stay below the hooks, since React needs them to run in the same order on
  // each render. The tip is placed absolutely, at the `top` its parent gives.
  if (!isVisible) return null;
  return (
    <TLInfoTip
      trianglePointUp
      triangleColor={palette.black}
      triangleStyle={{ right: atomSizes.mr3 }}
      containerStyle={[atoms.absolute, atoms.w_95, { top, zIndex: 100 }]}
      containerBodyStyle={atoms.bg_black}
    >
      <TLText
        I18nId="favorites.wishlists.introTooltipCopy"
        style={[atoms.white, atoms.mr4, { fontSize: 12, lineHeight: 20 }]}
      />
      <TLCloseButton
        small
        type="alternate"
        color={palette.white}
        testID="closeFavoritesIntro"
        style={[atoms.top_1, atoms.right_1]}
        onPress={() => dispatch(updateShowFavoritesIntroTooltip(false))}
      />
    </TLInfoTip>
  );
}

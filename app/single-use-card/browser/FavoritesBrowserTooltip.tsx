/*
 * Shows a bubble that leads the consumer to the favourites heart, and remembers that it was
 * dismissed. Whether it is drawn is decided outside; a dismissal goes two ways, to the store for
 * this run and to the phone's storage for later ones.
 */
import { useDispatch } from 'react-redux';
import { HAS_SHOWN_FAVORITES_BROWSER_TOOLTIP } from '../../base/constants/storageKeys';
import { updateShowFavoritesBrowserTooltip } from '../../favourites/store/actions';
import { t } from '../../i18n/translator';
import { setItem } from '../../platform/storage';
import { TLCloseButton } from '../../ui/iconButtons/TLCloseButton';
import { atoms, palette } from '../../ui/theme/theme';
import { TooltipBubble } from '../../ui/tips/TooltipBubble';

/** When the phone can't keep it, the tooltip comes again with the next start. */
export const dontShowTooltipAgain = () =>
  setItem(HAS_SHOWN_FAVORITES_BROWSER_TOOLTIP, 'true').catch(() => {});

/** Points at the heart in the bottom bar. */
export function FavoritesBrowserTooltip() {
  const dispatch = useDispatch();
  const body = t('favorites.browserTooltip.title');

  // The dispatch comes first and the storage is not awaited, so a slow or failed write can't hold
  // the bubble open. The bubble and its cross share this handler.
  function dismiss() {
    dispatch(updateShowFavoritesBrowserTooltip(false));
    dontShowTooltipAgain();
  }

  return (
    <TooltipBubble
      body={body}
      accessibilityLabel={body}
      triangleTop={false}
      style={[atoms.absolute, atoms.left_1, atoms.right_1, atoms.bottom_0]}
      containerStyle={[atoms.w_100, atoms.aic]}
      bodyTextStyle={atoms.f7}
      triangleStyle={{ right: 10 }}
      onPress={dismiss}
    >
      <TLCloseButton relative small type="thicker" color={palette.white} onPress={dismiss} />
    </TooltipBubble>
  );
}

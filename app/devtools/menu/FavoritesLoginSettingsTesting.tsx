import { useDispatch } from 'react-redux';
import { HAS_SHOWN_FAVORITES_BROWSER_TOOLTIP } from '../../base/constants/storageKeys';
import { updateShowFavoritesBrowserTooltip } from '../../favourites/store/actions';
import { setItem } from '../../platform/storage';
import { recordError } from '../../services/reporting/errors';
import { MenuButton } from './MenuButton';

export function FavoritesLoginSettingsTesting() {
  const dispatch = useDispatch();

  function reset() {
    setItem(HAS_SHOWN_FAVORITES_BROWSER_TOOLTIP, 'false').catch(recordError);
    dispatch(updateShowFavoritesBrowserTooltip(true));
  }

  return <MenuButton onPress={reset}>Reset & Show browser tooltip</MenuButton>;
}

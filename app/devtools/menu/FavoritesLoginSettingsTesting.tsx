import { useDispatch } from 'react-redux';
import { HAS_SHOWN_FAVORITES_BROWSER_TOOLTIP } from '../../base/constants/storageKeys';
import { updateShowFavoritesBrowserTooltip } from '../../favourites/store/actions';
import { remember } from '../../services/deviceMemory';
import { MenuButton } from './MenuButton';

export function FavoritesLoginSettingsTesting() {
  const dispatch = useDispatch();

  function reset() {
    remember(HAS_SHOWN_FAVORITES_BROWSER_TOOLTIP, 'false');
    dispatch(updateShowFavoritesBrowserTooltip(true));
  }

  return <MenuButton onPress={reset}>Reset & Show browser tooltip</MenuButton>;
}

import { memo } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import {
  getAppIAV2Enabled,
  getShopDirectoryInStoreEnabled,
} from '../../services/flags/store/selectors';
import { getHasSucceeded } from '../../services/loading/isLoading';
import { LoadingBody } from '../../ui/screens/LoadingBody';
import { SnackBarHost } from '../../ui/snackBar/SnackBarHost';
import { TLBlueLink } from '../../ui/text/TLBlueLink';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { getStatusBarOffset } from '../../ui/theme/statusBarOffset';
import { atomSizes, atoms } from '../../ui/theme/theme';
import { preloadStores } from '../store/actions';
import { LIST_FEATURED_CATEGORIES_REQUEST } from '../store/categoryActions';
import { getCategoriesErrorMessage, getIsFetching } from '../store/categorySelectors';
import { getHomeRows } from './getHomeRows';
import { HomeList } from './HomeList';
import { HomeToast } from './HomeToast';
import { useCardIntroduction } from './useCardIntroduction';

/** Of the home's own rows: what other pages ask for meanwhile is theirs. */
const getIsLoading = (state: StoreState) =>
  getIsFetching(state) ||
  state.store.isFetchingRecommended ||
  !(getHomeRows(state).length || getHasSucceeded(state, LIST_FEATURED_CATEGORIES_REQUEST));

/** For the header and, where there is one, the tab selector. */
function getRoomAbove(state: StoreState) {
  if (getAppIAV2Enabled(state)) return 2 * atomSizes.pt5;
  return getShopDirectoryInStoreEnabled(state) ? 1.45 * atomSizes.pt6 : 1.8 * atomSizes.pt5;
}

export const FeaturedStoresScreen = memo(function FeaturedStoresScreen() {
  const dispatch = useDispatch();
  const errorMessage = useSelector(getCategoriesErrorMessage);
  const isLoading = useSelector(getIsLoading);
  const paddingTop = getStatusBarOffset() + useSelector(getRoomAbove);
  const cardIntroduction = useCardIntroduction();

  if (errorMessage) {
    return (
      <View style={[atoms.flx_i, atoms.aic, atoms.jcc, atoms.ph3, { paddingTop }]}>
        <TLErrorText style={atoms.tc}>{errorMessage}</TLErrorText>
        <TLBlueLink I18nId="sharedComponents.tryAgain" onPress={() => dispatch(preloadStores())} />
      </View>
    );
  }
  if (isLoading) return <LoadingBody style={{ paddingTop }} />;
  return (
    <View style={atoms.flx_i}>
      <HomeList paddingTop={paddingTop} />
      <HomeToast {...cardIntroduction} />
      <SnackBarHost channel="favorites" containerStyle={atoms.mb3} />
    </View>
  );
});

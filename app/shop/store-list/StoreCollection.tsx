/*
 * Lays out a page of stores: the header, an optional bar of filter and sort controls, and below it
 * the grid, a failure with a retry, or a loading body. The caller owns the loading and passes its
 * outcome in as props. The filters live in the shared state; when they change, the controls or the
 * grid's reset call back to the caller. When the bar is shown, the grid starts lower, because the
 * bar lies over its top.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { ParamsOf } from '../../base/navigation/routes';
import { useNavigation } from '../../base/navigation/useNavigation';
import { clearAddFavoriteFailure } from '../../favourites/store/actions';
import { getShopDirectoryInStoreEnabled } from '../../services/flags/store/selectors';
import { LoadingBody } from '../../ui/screens/LoadingBody';
import { SnackBarHost } from '../../ui/snackBar/SnackBarHost';
import { TLBlueLink } from '../../ui/text/TLBlueLink';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { atomSizes, atoms } from '../../ui/theme/theme';
import { getActiveFilters } from '../store/selectors';
import { CollectionHeader } from './CollectionHeader';
import { CONTROL_BAR_HEIGHT, ControlBar } from './ControlBar';
import { type GridContent, StoreGrid } from './StoreGrid';

/**
 * What comes from `GridContent` is handed on to the grid untouched, except `featuredStores`, which
 * are left out while a filter is active.
 */
interface Props extends GridContent {
  titleText?: string;
  backText?: string;
  /** In place of going back. */
  backAction?: () => void;
  displayStoreListControls?: boolean;
  /**
   * Left undefined, it falls to the controls' own default, which shows the chip.
   */
  displayOfferFilter?: boolean;
  /** False hides the chip that opens the map. */
  hasLocations?: boolean;
  /**
   * Passed unchanged as the parameters of the map that the in-store chip opens.
   */
  mapModalProps?: ParamsOf<'storeLocationsModal'>;
  /** Filters or sort have changed: the caller asks for the first page again. */
  onFilterChange?: () => void;
  /** The first page: nothing else is shown meanwhile. */
  isFetching?: boolean;
  /** Shown in place of the stores. */
  failure?: { message: string; onTryAgain: () => void };
  containerStyle?: StyleProp<ViewStyle>;
}

// On the smallest phones the spacing alone is less than the bar.
const roomForControls = Math.max(CONTROL_BAR_HEIGHT, Math.round(1.5 * atomSizes.mt4));

/** The page of a category's, a search's or one single store's tiles. The caller brings the stores. */
export function StoreCollection({
  titleText,
  backText,
  backAction,
  displayStoreListControls = false,
  displayOfferFilter,
  hasLocations = true,
  mapModalProps,
  onFilterChange,
  isFetching = false,
  failure,
  containerStyle,
  featuredStores,
  ...content
}: Props) {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const isFiltered = useSelector(getActiveFilters).length > 0;
  // Governs both in-store chips. The filter needs only this flag, while the map's chip also needs
  // `hasLocations`.
  const hasInStore = useSelector(getShopDirectoryInStoreEnabled);
  // A failure wins over loading if both are set. The control bar receives this value too, and puts
  // its scroll position back to the top whenever it changes.
  const hasGrid = !failure && !isFetching;

  function goBack() {
    dispatch(clearAddFavoriteFailure());
    // The stored favourite failure is cleared before either way back is taken. `goBack` is called
    // here without its `navigation` object, so it must not rely on `this`.
    (backAction ?? navigation.goBack)();
  }

  return (
    <View style={[atoms.flx_i, atoms.bg_white, containerStyle]}>
      <CollectionHeader titleText={titleText} backText={backText} onBack={goBack} />
      <View style={[atoms.flx_i, atoms.of_hidden]}>
        {displayStoreListControls && (
          <ControlBar
            hasGrid={hasGrid}
            categoryName={content.categoryName}
            displayOfferFilter={displayOfferFilter}
            displayInStoreFilter={hasInStore}
            displayInStoreButton={hasInStore && hasLocations}
            onPressInStore={() => navigation.navigate('storeLocationsModal', mapModalProps)}
            onFilterChange={onFilterChange}
          />
        )}
        {hasGrid ? (
          <StoreGrid
            {...content}
            featuredStores={isFiltered ? undefined : featuredStores}
            storeGridOffset={displayStoreListControls ? roomForControls : 0}
            onFilterReset={onFilterChange}
          />
        ) : failure ? (
          <View style={[atoms.flx_i, atoms.aic, atoms.jcc, atoms.ph3]}>
            <TLErrorText style={atoms.tc}>{failure.message}</TLErrorText>
            <TLBlueLink I18nId="sharedComponents.tryAgain" onPress={failure.onTryAgain} />
          </View>
        ) : (
          <LoadingBody />
        )}
      </View>
      <SnackBarHost channel="favorites" containerStyle={atoms.mb3} />
    </View>
  );
}

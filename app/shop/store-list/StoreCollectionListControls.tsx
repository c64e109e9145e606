/*
 * Draws a row of chips that scrolls sideways: filters, the sort order and a way to the map. The
 * active filters and sort are kept in the shared state, so the chips hold none of their own. A
 * press on a filter or a new sort order first changes that state and then calls `onFilterChange`,
 * so that the caller can load the stores again with the new choice.
 */
import { ScrollView, TouchableOpacity } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { t } from '../../i18n/translator';
import { ChevronIconFilled, MapMarkerIconOutlined } from '../../icons/IconIndex';
import { useScrollEvents } from '../../platform/useScrollEvents';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { TLPicker } from '../../ui/pickers/TLPicker';
import { TLChip } from '../../ui/screens/TLChip';
import { atoms, palette } from '../../ui/theme/theme';
import { setSortOrder, toggleFilter } from '../store/actions';
import { getActiveFilters, getActiveSort } from '../store/selectors';

interface ChipProps {
  categoryName?: string;
  onFilterChange?: () => void;
}

export interface ControlsProps extends ChipProps {
  displayOfferFilter?: boolean;
  displayInStoreFilter?: boolean;
  displayInStoreButton?: boolean;
  onPressInStore?: () => void;
}

/**
 * By default only the offer filter and the sort order appear; both in-store chips have to be asked
 * for. The rest of the props goes to every filter and sort chip alike.
 */
export function StoreCollectionListControls({
  displayOfferFilter = true,
  displayInStoreFilter = false,
  displayInStoreButton = false,
  onPressInStore,
  ...chip
}: ControlsProps) {
  const scrolling = useScrollEvents({ horizontal: true });
  return (
    <ScrollView
      {...scrolling}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={[atoms.pl3, atoms.pr2]}
    >
      {displayOfferFilter && (
        <FilterChip {...chip} filter="has_offer" text={t('stores.grid.offerFilterTitle')} />
      )}
      {displayInStoreFilter && (
        <FilterChip {...chip} filter="has_in_store" text={t('stores.grid.instoreFilterTitle')} />
      )}
      <SortChip {...chip} />
      {displayInStoreButton && (
        <TouchableOpacity accessibilityRole="button" onPress={onPressInStore}>
          <TLChip
            text={t('stores.grid.instoreMapButton')}
            leftIcon={<MapMarkerIconOutlined size={16} color={palette.black} style={atoms.mr1} />}
          />
        </TouchableOpacity>
      )}
    </ScrollView>
  );
}

/**
 * A chip that acts as a checkbox for one filter. Several can be active at once, since each looks
 * only for its own name in the list.
 */
function FilterChip({
  filter,
  text,
  categoryName,
  onFilterChange,
}: ChipProps & { filter: string; text: string }) {
  const dispatch = useDispatch();
  const isActive = useSelector(getActiveFilters).includes(filter);

  function toggle() {
    dispatch(toggleFilter(filter));
    // `isActive` still holds the value from before the toggle, so the event is logged when the
    // filter is switched on and not when it is switched off. The event's name contains the
    // translated text of the chip.
    if (!isActive) ProductAnalytics.logEventWithProps(`Filter - ${text} - Click`, { categoryName });
    // Comes after the dispatch, so a caller that reads the filters from the state gets the new
    // ones.
    onFilterChange?.();
  }

  return (
    <TouchableOpacity accessibilityRole="checkbox" aria-checked={isActive} onPress={toggle}>
      <TLChip text={text} style={isActive && [atoms.bg_primary, atoms.b__primary]} />
    </TouchableOpacity>
  );
}

/**
 * Shows the current order on the chip and offers the three orders in a picker.
 */
function SortChip({ categoryName, onFilterChange }: ChipProps) {
  const dispatch = useDispatch();
  const activeSort = useSelector(getActiveSort);
  const title = t('stores.grid.sortPickerTitle');
  // Kept apart from the list because it is also the fallback for `current`.
  const relevance = { value: 'relevance', label: t('stores.grid.sortRelevanceOptionLabel') };
  const orders = [
    relevance,
    { value: 'newest', label: t('stores.grid.sortNewestOptionLabel') },
    { value: 'most_popular', label: t('stores.grid.sortMostPopularOptionLabel') },
  ];
  // No sort in the state, or a value that is not among the three, shows as relevance, so the
  // picker has a selected item in every case.
  const current = orders.find(({ value }) => value === activeSort) ?? relevance;

  function sortBy({ value, label }: typeof current) {
    dispatch(setSortOrder(value));
    // Logs the translated label, not the value that goes into the state: for `newest`, whatever
    // the current language calls it.
    ProductAnalytics.logEventWithProps('Sort - Click', { categoryName, sortBy: label });
    onFilterChange?.();
  }

  return (
    <TLPicker
      title={title}
      items={orders}
      selectedItem={current}
      onItemSelected={sortBy}
      renderInput={() => (
        <TLChip
          text={t('sharedComponents.labelled', { label: title, value: current.label })}
          rightIcon={<ChevronIconFilled size={16} style={atoms.ml1} />}
        />
      )}
    />
  );
}

import { memo, type Ref, useCallback, useEffect, useMemo } from 'react';
import {
  Animated,
  type FlatList,
  type ListRenderItem,
  type ScrollViewProps,
  View,
} from 'react-native';
import { useSelector } from 'react-redux';
import { t } from '../../i18n/translator';
import { textScale } from '../../platform/textScale';
import { useScrollEvents } from '../../platform/useScrollEvents';
import { getIsInStoreEnabled, getTolvenarCardEnabled } from '../../services/flags/store/selectors';
import { longList, rowsOfHeight } from '../../ui/lists/longList';
import { TLActivityIndicator } from '../../ui/loading/TLActivityIndicator';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import type { StoreLocation, StoreLocationRecord } from '../store/records';
import { DottedRule } from './DottedRule';
import { isSelectedLocation, type Selection } from './Selection';
import { ROW_HEIGHT, StoreLocationCardRow } from './StoreLocationCardRow';

interface RowsProps extends Selection {
  storeLocations: readonly StoreLocationRecord[];
  /** Of the map area. */
  headerHeight: number;
  flatListRef: Ref<FlatList<StoreLocationRecord>>;
  onScroll: ScrollViewProps['onScroll'];
  /** A spinner or a text takes their place, and the next rows begin at the top. */
  onRowsGone: () => void;
}

interface Props extends RowsProps {
  isFetching: boolean;
  hasDoneFirstFetch: boolean;
  errorMessage: string | null;
}

/** Lies behind the map area and begins under it. */
export function StoreLocationsList({
  isFetching,
  hasDoneFirstFetch,
  errorMessage,
  ...rows
}: Props) {
  const underMap = [atoms.aic, atoms.pv2, atoms.ph3, { marginTop: rows.headerHeight }];
  if (isFetching) {
    return (
      <View style={underMap}>
        <TLActivityIndicator style={atoms.w2} />
      </View>
    );
  }
  if (hasDoneFirstFetch && !rows.storeLocations.length) {
    return (
      <View style={underMap}>
        <TLText style={[atoms.f6, atoms.tc, atoms.darkGray]}>
          {errorMessage || t('locations.storeLocationsList.noStoresMatch')}
        </TLText>
      </View>
    );
  }
  return <Rows {...rows} />;
}

const Rows = memo(function Rows({
  storeLocations,
  selectedStoreLocation: selected,
  setSelectedStoreLocation,
  headerHeight,
  flatListRef,
  onScroll,
  onRowsGone,
}: RowsProps) {
  const isTolvenarCardEnabled = useSelector(getTolvenarCardEnabled);
  const isBarcodeEnabled = useSelector(getIsInStoreEnabled);
  const rows = useMemo(() => selectedFirst(storeLocations, selected), [storeLocations, selected]);
  const scrolling = useScrollEvents({ scrollEventThrottle: 8, onScroll });
  useEffect(() => onRowsGone, [onRowsGone]);

  const renderRow = useCallback<ListRenderItem<StoreLocationRecord>>(
    ({ item }) => (
      <StoreLocationCardRow
        store={item}
        selected={isSelectedLocation(item, selected)}
        setSelectedLocation={setSelectedStoreLocation}
        isTolvenarCardEnabled={isTolvenarCardEnabled}
        isBarcodeEnabled={isBarcodeEnabled}
      />
    ),
    [selected, setSelectedStoreLocation, isTolvenarCardEnabled, isBarcodeEnabled],
  );

  return (
    <Animated.FlatList
      {...scrolling}
      {...longList}
      ref={flatListRef}
      testID="storeLocations"
      data={rows}
      keyExtractor={keyOfRow}
      renderItem={renderRow}
      // Larger letters make rows of different heights.
      getItemLayout={textScale() > 1 ? undefined : rowsOfHeight(ROW_HEIGHT + 1, headerHeight)}
      initialNumToRender={4}
      ItemSeparatorComponent={DottedRule}
      ListHeaderComponent={<View style={{ height: headerHeight }} />}
    />
  );
});

function selectedFirst(stores: readonly StoreLocationRecord[], selected?: StoreLocation) {
  const first = stores.find((store) => isSelectedLocation(store, selected));
  return first
    ? [first, ...stores.filter(({ location }) => location.id !== first.location.id)]
    : [...stores];
}

const keyOfRow = ({ location }: StoreLocationRecord) => location.id;

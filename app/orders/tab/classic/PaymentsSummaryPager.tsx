/*
 * Shows two summary pages in a horizontal list that snaps to one page at a time, with dots below.
 * The stored preference sets the first page; from then on scrolling sets the page, and an effect
 * writes each change back to the store. The dots follow the stored value.
 */
import { useEffect } from 'react';
import { FlatList, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { device } from '../../../platform/device';
import { useScrollEvents } from '../../../platform/useScrollEvents';
import { TLBullet } from '../../../ui/layout/TLBullet';
import { atoms } from '../../../ui/theme/theme';
import { setOrderPagePreference } from '../../store/actions';
import { getPaymentsPagePreference } from '../../store/selectors';
import { OrderTotalsHeader } from './OrderTotalsHeader';
import { PaymentPeriodsRow } from './PaymentPeriodsRow';
import { useScroll } from './useScroll';

/**
 * Each Content is drawn without props, so PaymentPeriodsRow shows all periods of the summary here,
 * not a fixed three.
 */
const pages = [
  { key: 'page1', Content: OrderTotalsHeader },
  { key: 'page2', Content: PaymentPeriodsRow },
];

/** Two pages side by side: limit and total, and what is due when. The phone remembers the one last shown. */
export function PaymentsSummaryPager() {
  const dispatch = useDispatch();
  const storedPage = useSelector(getPaymentsPagePreference);
  const { page, onScroll } = useScroll({ page: storedPage, numPages: pages.length });
  const scrolling = useScrollEvents({ onScroll, scrollEventThrottle: 16 });

  // The comparison ends the cycle: once the store holds the new page, the effect runs again and
  // dispatches nothing.
  useEffect(() => {
    if (page !== storedPage) dispatch(setOrderPagePreference(page));
  }, [dispatch, page, storedPage]);

  // getItemLayout lets the list start at the stored page without measuring the ones before it:
  // page 1 begins at one device width.
  return (
    <View>
      <FlatList
        {...scrolling}
        testID="paymentsSummaryPages"
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        data={pages}
        renderItem={({ item: { Content } }) => (
          <View style={pageBox}>
            <Content />
          </View>
        )}
        getItemLayout={(_, index) => ({
          length: device.width,
          offset: device.width * index,
          index,
        })}
        initialNumToRender={1}
        initialScrollIndex={storedPage}
        style={[atoms.bb, atoms.b__strokeGray]}
      />
      <View style={dots}>
        {pages.map(({ key }, place) => (
          <TLBullet key={key} theme="light" disabled={place !== storedPage} />
        ))}
      </View>
    </View>
  );
}

/**
 * The width has to equal the length in getItemLayout, or the offsets and the snapping would miss
 * the pages.
 */
const pageBox = [atoms.jcc, atoms.pv3, atoms.ph2, { width: device.width, minHeight: 96 }];
/**
 * A dot is enabled when its place equals the stored page, so exactly one is lit for 0 or 1.
 */
const dots = [atoms.flx_row, atoms.jcc, atoms.pv2, { columnGap: 8 }];

import type { ReactElement, ReactNode } from 'react';
import { FlatList, View } from 'react-native';
import { useScrollEvents } from '../../../platform/useScrollEvents';
import { LoadingBody } from '../../../ui/screens/LoadingBody';
import { TLListSeparator } from '../../../ui/screens/TLListSeparator';
import { atoms } from '../../../ui/theme/theme';
import type { OrderRecord } from '../../store/records';
import { OrdersFailure } from '../shared/OrdersFailure';
import type { useOrderPages } from '../shared/useOrderPages';

interface Props {
  pages: ReturnType<typeof useOrderPages>;
  testID: string;
  renderRow: (order: OrderRecord, index: number) => ReactElement;
  /** In place of a list without orders. */
  empty: ReactElement;
  /** Under the list while more of it is on its way. */
  spinner: ReactNode;
}

/** A list of orders that loads more of them as its end is reached. */
export function PagedOrders({ pages, testID, renderRow, empty, spinner }: Props) {
  const { orders, isLoading, isFetching, hasMorePages, errorMessage, tryAgain, onEndReached } =
    pages;
  const scrolling = useScrollEvents({});

  if (errorMessage) return <OrdersFailure message={errorMessage} onTryAgain={tryAgain} />;
  if (isLoading) return <LoadingBody />;
  if (!orders.length) return empty;
  return (
    <FlatList
      {...scrolling}
      testID={testID}
      data={orders}
      keyExtractor={({ id }) => id}
      renderItem={({ item, index }) => renderRow(item, index)}
      ItemSeparatorComponent={TLListSeparator}
      ListFooterComponent={
        hasMorePages ? <View style={footer}>{isFetching && spinner}</View> : null
      }
      removeClippedSubviews={false}
      onEndReached={onEndReached}
      onEndReachedThreshold={0.8}
    />
  );
}

// As high with the spinner as without it: otherwise the list would take the end for reached again.
const footer = [atoms.aic, atoms.jcc, { height: 62 }];

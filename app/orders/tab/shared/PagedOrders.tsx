import type { ComponentType, ReactElement, ReactNode } from 'react';
import { FlatList, type StyleProp, View, type ViewStyle } from 'react-native';
import { useScrollEvents } from '../../../platform/useScrollEvents';
import { longList } from '../../../ui/lists/longList';
import { LoadingBody } from '../../../ui/screens/LoadingBody';
import { TLListSeparator } from '../../../ui/screens/TLListSeparator';
import { atoms } from '../../../ui/theme/theme';
import type { OrderRecord } from '../../store/records';
import { OrdersFailure } from './OrdersFailure';
import type { useOrderPages } from './useOrderPages';

interface Props {
  pages: ReturnType<typeof useOrderPages>;
  testID?: string;
  renderRow: (order: OrderRecord, index: number) => ReactElement;
  /** Between two rows. */
  Separator?: ComponentType;
  /** In place of the list until it is there. */
  loading?: ReactElement;
  /** In place of a list without orders. */
  empty?: ReactElement;
  /** Under the list while more of it is on its way. */
  spinner: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A list of orders that loads more of them as its end is reached. */
export function PagedOrders({
  pages,
  testID,
  renderRow,
  Separator = TLListSeparator,
  loading = <LoadingBody />,
  empty,
  spinner,
  style,
}: Props) {
  const { orders, isLoading, isFetching, hasMorePages, errorMessage, tryAgain, onEndReached } =
    pages;
  const scrolling = useScrollEvents({});

  if (errorMessage) return <OrdersFailure message={errorMessage} onTryAgain={tryAgain} />;
  if (isLoading) return loading;
  if (!orders.length) return empty;
  return (
    <FlatList
      {...scrolling}
      {...longList}
      testID={testID}
      data={orders}
      keyExtractor={({ id }) => id}
      renderItem={({ item, index }) => renderRow(item, index)}
      ItemSeparatorComponent={Separator}
      ListFooterComponent={
        hasMorePages ? <View style={footer}>{isFetching && spinner}</View> : null
      }
      removeClippedSubviews={false}
      onEndReached={onEndReached}
      onEndReachedThreshold={0.8}
      style={style}
    />
  );
}

// As high with the spinner as without it: otherwise the list would take the end for reached again.
const footer = [atoms.aic, atoms.jcc, { height: 76 }];

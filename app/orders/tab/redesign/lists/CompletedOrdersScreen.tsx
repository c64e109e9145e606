import { FlatList, View } from 'react-native';
import { SafeAreaView } from '../../../../platform/SafeAreaView';
import { useScrollEvents } from '../../../../platform/useScrollEvents';
import { LineSeparator } from '../../../../ui/layout/LineSeparator';
import { TLActivityIndicator } from '../../../../ui/loading/TLActivityIndicator';
import { TLText } from '../../../../ui/text/TLText';
import { atomSizes, atoms } from '../../../../ui/theme/theme';
import { listFrame } from '../../shared/FramedRows';
import { OrdersFailure } from '../../shared/OrdersFailure';
import { OrdersLoadingRows } from '../../shared/OrdersLoadingRows';
import { useOrderPages } from '../../shared/useOrderPages';
import { CompletedOrderRow } from './CompletedOrderRow';

/** All orders that are paid off, the newest first. */
export function CompletedOrdersScreen() {
  const { orders, isLoading, isFetching, hasMorePages, errorMessage, tryAgain, onEndReached } =
    useOrderPages('INACTIVE');
  const list = useScrollEvents({});
  return (
    <SafeAreaView edges={['bottom']} style={[atoms.flx_i, atoms.ph3]}>
      <TLText I18nId="orders.ordersManagement.completed" style={title} />
      {errorMessage ? (
        <OrdersFailure message={errorMessage} onTryAgain={tryAgain} />
      ) : isLoading ? (
        <OrdersLoadingRows list="completedOrders" />
      ) : (
        <FlatList
          {...list}
          data={orders}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => <CompletedOrderRow order={item} />}
          ItemSeparatorComponent={LineSeparator}
          ListFooterComponent={
            hasMorePages ? (
              <View style={footer}>{isFetching && <TLActivityIndicator />}</View>
            ) : null
          }
          removeClippedSubviews={false}
          onEndReached={onEndReached}
          onEndReachedThreshold={0.8}
          style={[orders.length > 0 && listFrame, atoms.mb3, { flexGrow: 0 }]}
        />
      )}
    </SafeAreaView>
  );
}

const title = [atoms.b, atoms.mv3, { fontSize: 0.83 * atomSizes.h2 }];
// As high with the spinner as without it: otherwise the list would take the end for reached again.
const footer = [atoms.aic, atoms.jcc, { height: 76 }];

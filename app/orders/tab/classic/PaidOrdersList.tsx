import { ActivityIndicator } from 'react-native';
import { t } from '../../../i18n/translator';
import { SafeAreaView } from '../../../platform/SafeAreaView';
import { atoms } from '../../../ui/theme/theme';
import { PagedOrders } from '../shared/PagedOrders';
import { useOrderPages } from '../shared/useOrderPages';
import { OrdersEmptyList } from './OrdersEmptyList';
import { PaidOrderRow } from './PaidOrderRow';

/** The orders that are paid off, the newest first. */
export const PaidOrdersList = () => (
  <SafeAreaView edges={['bottom']} style={atoms.flx_i}>
    <PagedOrders
      pages={useOrderPages('INACTIVE')}
      testID="paidOrdersList_FlatList"
      renderRow={(order, index) => (
        <PaidOrderRow order={order} testID={`paidOrdersList_OrderRow:${index}`} />
      )}
      empty={<OrdersEmptyList header={t('orders.paymentsDueContainer.firstTime')} />}
      spinner={<ActivityIndicator size="small" />}
    />
  </SafeAreaView>
);

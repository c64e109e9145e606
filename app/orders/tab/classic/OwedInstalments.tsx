/*
 * Lists the owed instalments from the store, or says why there are none. The list and the set of
 * payable instalments come from the same selected array, and each row is told whether it may offer
 * payment.
 */
import { FlatList } from 'react-native';
import { useSelector } from 'react-redux';
import { t } from '../../../i18n/translator';
import { useScrollEvents } from '../../../platform/useScrollEvents';
import { TLListSeparator } from '../../../ui/screens/TLListSeparator';
import { getHasOrders } from '../../store/selectors';
import { findPayable, getOwedInstalments } from '../shared/owedInstalments';
import { AllPaidUpIllustration } from './AllPaidUpIllustration';
import { OrdersEmptyList } from './OrdersEmptyList';
import { OwedInstalmentRow } from './OwedInstalmentRow';

/** Every instalment that is owed, the earliest first. */
export function OwedInstalments() {
  const instalments = useSelector(getOwedInstalments);
  const hasOrders = useSelector(getHasOrders);
  const scrolling = useScrollEvents({});

  // Without instalments there are two cases: a consumer who has orders reads that all is paid, one
  // without orders gets the first-time header and the default picture.
  if (!instalments.length) {
    return hasOrders ? (
      <OrdersEmptyList
        header={t('orders.paymentsDueContainer.allPaid')}
        picture={<AllPaidUpIllustration />}
      />
    ) : (
      <OrdersEmptyList header={t('orders.paymentsDueContainer.firstTime')} />
    );
  }
  // Worked out once for the whole list, as has(item) is asked with the same records that
  // findPayable was given.
  const payable = findPayable(instalments);
  return (
    <FlatList
      {...scrolling}
      data={instalments}
      keyExtractor={({ id }) => id}
      renderItem={({ item, index }) => (
        <OwedInstalmentRow instalment={item} canPay={payable.has(item)} index={index} />
      )}
      ItemSeparatorComponent={TLListSeparator}
    />
  );
}

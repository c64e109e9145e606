import { useSelector } from 'react-redux';
import {
  getHasDoneFirstFetch,
  getHasDoneFirstOwingFetch,
  getIsFetching,
  getIsOwedUnknown,
} from '../../../store/selectors';
import { ListsFailure } from '../../shared/ListsFailure';
import { findPayable, getOwedInstalments } from '../../shared/owedInstalments';
import { FramedRows } from './FramedRows';
import { NoOrders } from './NoOrders';
import { OrdersLoadingRows } from './OrdersLoadingRows';
import { PaymentsDueRow } from './PaymentsDueRow';

/** Every instalment that is owed, the earliest first. */
export function PaymentsDueListV2() {
  const instalments = useSelector(getOwedInstalments);
  const isFetching = useSelector(getIsFetching);
  const hasLoadedOrders = useSelector(getHasDoneFirstFetch);
  const hasLoadedInstalments = useSelector(getHasDoneFirstOwingFetch);
  const isUnknown = useSelector(getIsOwedUnknown);
  const isLoading = isFetching || !(hasLoadedInstalments || isUnknown);

  if (isLoading && !hasLoadedOrders) return <OrdersLoadingRows list="paymentsDue" />;
  if (!instalments.length) {
    if (isLoading) return null;
    return isUnknown ? <ListsFailure /> : <NoOrders />;
  }
  const payable = findPayable(instalments);
  return (
    <FramedRows>
      {instalments.map((instalment) => (
        <PaymentsDueRow
          key={instalment.id}
          instalment={instalment}
          canPay={payable.has(instalment)}
        />
      ))}
    </FramedRows>
  );
}

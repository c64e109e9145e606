import { useSelector } from 'react-redux';
import { getHasDoneFirstFetch, getIsFetching, getOrdersState } from '../../../store/selectors';
import { FramedRows } from '../../shared/FramedRows';
import { OrdersLoadingRows } from '../../shared/OrdersLoadingRows';
import { findPayable, getOwedInstalments } from '../../shared/owedInstalments';
import { NoOrders } from './NoOrders';
import { PaymentsDueRow } from './PaymentsDueRow';

/** Every instalment that is owed, the earliest first. */
export function PaymentsDueListV2() {
  const instalments = useSelector(getOwedInstalments);
  const isFetching = useSelector(getIsFetching);
  const hasLoadedOrders = useSelector(getHasDoneFirstFetch);
  const hasLoadedInstalments = useSelector(
    (state: StoreState) => getOrdersState(state).hasDoneFirstOwingFetch,
  );
  const isLoading = isFetching || !hasLoadedInstalments;

  if (isLoading && !hasLoadedOrders) return <OrdersLoadingRows list="paymentsDue" />;
  if (!instalments.length) return isLoading ? null : <NoOrders />;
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

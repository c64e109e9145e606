import { useSelector } from 'react-redux';
import { useIsLoading } from '../../../../services/loading/isLoading';
import { LIST_OWING_PAYMENT_SCHEDULES_REQUEST } from '../../../store/actions';
import {
  getHasDoneFirstFetch,
  getHasDoneFirstOwingFetch,
  getIsFetching,
} from '../../../store/selectors';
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
  const isReadingInstalments = useIsLoading(LIST_OWING_PAYMENT_SCHEDULES_REQUEST);
  const isLoading = isFetching || isReadingInstalments || !hasLoadedInstalments;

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

import { useDispatch, useSelector } from 'react-redux';
import { t } from '../../../i18n/translator';
import { preloadOrders } from '../../store/actions';
import { getListsErrorMessage } from '../../store/selectors';
import { OrdersFailure } from './OrdersFailure';

/** In place of a list that could not be read, while the rest of the tab stands. */
export function ListsFailure() {
  const dispatch = useDispatch();
  const message = useSelector(getListsErrorMessage) ?? t('errors.default');
  return <OrdersFailure message={message} onTryAgain={() => dispatch(preloadOrders())} />;
}

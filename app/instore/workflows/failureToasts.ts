import { PRE_APPROVAL_ERROR_ACTIONS as keys } from '../../base/constants/enumerations';
import { moveNow } from '../../base/navigation/moveNow';
import {
  navigateToOrders,
  navigateToTolvenarCard,
  navigateToTolvenarCardPaymentList,
} from '../../base/navigation/navigationActions';
import type { NavigationRecord } from '../../base/navigation/records';
import { clearError } from '../../base/workflows/clearError';
import { dispatch, getState } from '../../base/workflows/dispatch';
import { t } from '../../i18n/translator';
import { showHelpCenter } from '../../services/helpdesk/actions';
import { showToastWithMoreOptions, type ToastRequest } from '../../ui/toast/store/actions';
import type { PreApprovalError } from '../store/records';
import { getErrorMessage } from '../store/selectors';

const remedies = new Map<unknown, () => NavigationRecord>([
  [keys.MAX_ACTIVE_ORDERS_REACHED, navigateToOrders],
  [keys.OVERDUE_PAYMENTS, navigateToOrders],
  [keys.INVALID_AMOUNT, navigateToOrders],
  [keys.CARD_NOT_ENABLED, navigateToTolvenarCardPaymentList],
  [keys.UNSUPPORTED_CARD_ISSUER, navigateToTolvenarCardPaymentList],
  [keys.UNSUPPORTED_CARD_TYPE, navigateToTolvenarCardPaymentList],
  [keys.CARD_EXPIRY, navigateToTolvenarCardPaymentList],
  ['TOLVENAR', navigateToTolvenarCardPaymentList],
  ['PREPAID', navigateToTolvenarCardPaymentList],
  [keys.TIMEOUT_ERROR, navigateToTolvenarCard],
]);

/** Leads to where the consumer can do something about the error. */
export function routePreApprovalError(key: PreApprovalError['key']) {
  const remedy = remedies.get(key);
  if (remedy) moveNow(remedy());
  else dispatch(showHelpCenter());
}

type Failure = PreApprovalError | null;

/** For who has left the screen that shows it. */
export const latestFailure = () => getErrorMessage(getState()) ?? t('errors.default');

const toastOf = (error: Failure, options: Partial<ToastRequest>) =>
  showToastWithMoreOptions({
    message: error?.message ?? t('errors.default'),
    toastStatus: 'FAILURE',
    textToDismiss: error?.label,
    onTextToDimissPress: () => routePreApprovalError(error?.key),
    ...options,
  });

export const summaryFailureToast = (error: Failure) => toastOf(error, { pressToDismiss: false });

export const creationFailureToast = (error: Failure) => toastOf(error, { pressToDismiss: true });

export const tokenisationFailureToast = (error: Failure) =>
  toastOf(error, {
    pressToDismiss: true,
    textToDismiss: undefined,
    onTextToDimissPress: () => dispatch(clearError()),
  });

export const cardCreationFailureToast = (error: Failure) =>
  toastOf(error, {
    pressToDismiss: false,
    onTextToDimissPress() {
      routePreApprovalError(error?.key);
      dispatch(clearError());
    },
  });

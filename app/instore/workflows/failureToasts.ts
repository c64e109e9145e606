import { PRE_APPROVAL_ERROR_ACTIONS as keys } from '../../base/constants/enumerations';
import { NavigationService } from '../../base/navigation/NavigationService';
import {
  navigateToOrders,
  navigateToTolvenarCard,
  navigateToTolvenarCardPaymentList,
} from '../../base/navigation/navigationActions';
import type { NavigationRecord } from '../../base/navigation/records';
import { clearError } from '../../base/workflows/clearError';
import { dispatch } from '../../base/workflows/dispatch';
import { t } from '../../i18n/translator';
import { showHelpCenter } from '../../services/helpdesk/actions';
import { showToastWithMoreOptions, type ToastRequest } from '../../ui/toast/store/actions';
import type { PreApprovalError } from '../store/records';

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
  if (remedy) NavigationService.dispatch(remedy());
  else dispatch(showHelpCenter());
}

type Failure = PreApprovalError | null;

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

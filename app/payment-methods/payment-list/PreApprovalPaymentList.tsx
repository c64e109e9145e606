/*
 * Opens the payment list with its done button always on.
 */
import { PaymentListScreen } from '../PaymentListScreen';

export const PreApprovalPaymentList = () => <PaymentListScreen showDoneButton />;

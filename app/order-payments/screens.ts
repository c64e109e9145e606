/*
 * Gathers the screens for order payments into one table from route name to component. The names
 * are the ones passed to navigate: "returnDetails", for example, is where ReturnByMail leads.
 * Parameters are declared apart from the table, in the global RouteParameters that the screen
 * files extend. Importing this module also loads the screens' modules and runs their setup, such
 * as the dayjs plugin that useDateChoice.ts needs.
 */
import type { Screens } from '../base/Feature';
import { OrderChangePreferredCard } from './change-method/OrderChangePreferredCard';
import { OrderChangePreferredCardNew } from './change-method/OrderChangePreferredCardNew';
import { CustomPaymentBottomSheet } from './choose-amount/CustomPaymentBottomSheet';
import { OrderInstallmentPayment } from './choose-amount/OrderInstallmentPayment';
import { OrderOptionsBottomSheet } from './options/OrderOptionsBottomSheet';
import { OrderOptionsBottomSheetNew } from './options/OrderOptionsBottomSheetNew';
import { RefundsOrphanOrder } from './orphan-refunds/RefundsOrphanOrder';
import { RefundsOrphanRefund } from './orphan-refunds/RefundsOrphanRefund';
import { RefundsOrphanResult } from './orphan-refunds/RefundsOrphanResult';
import { OrderPayment } from './pay/OrderPayment';
import { OrderPaymentMain } from './pay/OrderPaymentMain';
import { DescribeProblem } from './report-problem/DescribeProblem';
import { MerchantContact } from './report-problem/MerchantContact';
import { ReportFailure, ReportResult } from './report-problem/outcomeScreens';
import { SelectReason } from './report-problem/SelectReason';
import { UploadContainer } from './report-problem/UploadContainer';
import { PaymentRescheduler } from './reschedule/PaymentRescheduler';
import { PaymentReschedulerNew } from './reschedule/PaymentReschedulerNew';
import { PaymentReschedulingHelpWebView } from './reschedule/PaymentReschedulingHelpWebView';
import {
  PaymentReschedulingUnavailable,
  PaymentReschedulingUnavailableNew,
} from './reschedule/refusalScreens';
import { ReturnDetails } from './returns/ReturnDetails';
import { ReturnInStoreConfirmation } from './returns/ReturnInStoreConfirmation';
import { ReturnOrder } from './returns/ReturnOrder';
import { ReturnResult } from './returns/ReturnResult';
import { ReturnByMail, ReturnInStore } from './returns/stepScreens';

/**
 * A key here must match both the name given to navigate and the one in RouteParameters, so
 * renaming it means changing all three; renaming a component touches only its import and its
 * value. The older and redesigned date pickers are separate routes, paymentRescheduler and
 * paymentReschedulerNew, so the caller chooses the look by name. The return screens have one route
 * each and take the look from a parameter or from the flag in the store.
 */
export const screens: Screens = {
  customPaymentBottomSheet: CustomPaymentBottomSheet,
  orderChangePreferredCard: OrderChangePreferredCard,
  orderChangePreferredCardNew: OrderChangePreferredCardNew,
  orderInstallmentPayment: OrderInstallmentPayment,
  orderPayment: OrderPayment,
  orderPaymentMain: OrderPaymentMain,
  orderOptionsBottomSheet: OrderOptionsBottomSheet,
  orderOptionsBottomSheetNew: OrderOptionsBottomSheetNew,
  refundsOrphanOrder: RefundsOrphanOrder,
  refundsOrphanRefund: RefundsOrphanRefund,
  refundsOrphanResult: RefundsOrphanResult,
  describeProblem: DescribeProblem,
  merchantContact: MerchantContact,
  selectReason: SelectReason,
  uploadContainer: UploadContainer,
  reportFailure: ReportFailure,
  reportResult: ReportResult,
  paymentRescheduler: PaymentRescheduler,
  paymentReschedulerNew: PaymentReschedulerNew,
  paymentReschedulingHelpWebView: PaymentReschedulingHelpWebView,
  paymentReschedulingUnavailable: PaymentReschedulingUnavailable,
  paymentReschedulingUnavailableNew: PaymentReschedulingUnavailableNew,
  returnDetails: ReturnDetails,
  returnInStoreConfirmation: ReturnInStoreConfirmation,
  returnOrder: ReturnOrder,
  returnResult: ReturnResult,
  returnByMail: ReturnByMail,
  returnInStore: ReturnInStore,
};

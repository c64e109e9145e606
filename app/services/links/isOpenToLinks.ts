import { promptRoutes } from '../../base/navigation/promptRoutes';
import type { RouteName } from '../../base/navigation/routes';
import { getState } from '../../base/workflows/dispatch';
import { getIsDebugMenuEnabled } from '../flags/store/selectors';

const developerRoutes = ['codepush', 'secretMenu', 'debugFeatureFlags'];
/** They load the page that their parameters name. */
const pageRoutes: RouteName[] = [
  'inAppBrowser',
  'ghostCardBrowser',
  'ghostCardHelpScreen',
  'portalRedirectWebView',
  'addCard3DSWebView',
  'tolvenarCardPPAContainer',
];
/** Whoever gets there by a link finds no way on and none back. */
const deadEnds = [
  'appLoad',
  'splashScreen',
  'onboarding',
  'authAndroidTouchID',
  'registerAddCard',
  'registerAddCardV2',
  ...promptRoutes,
];

/** They show a record that no link can carry. */
const recordRoutes: RouteName[] = [
  'shopModalStack',
  'storeDetailModal',
  'productCollectionModal',
  'inStorePromoTermsModal',
  'orderAmountPendingBottomSheet',
];
/** They go on from what the bank has answered, or say how it ended: a stranger's link would say what isn't so. */
const bankSteps: RouteName[] = [
  'addBankAccount',
  'selectBankAccount',
  'bankAccountSuccessAccountSelect',
  'bankAccountErrorEligibility',
  'bankAccountErrorAddBank',
  'bankAccountErrorAccountSelectGeneric',
  'bankAccountErrorAccountSelectNoAccounts',
];

/** Links act only when somebody is signed in: these would let a stranger's link ask for a secret, or change who it is. */
const signInRoutes: RouteName[] = [
  'launch',
  'launchRoot',
  'login',
  'twoFactorAuthPrompt',
  'twoFactorAuthCheck',
  'pinCodeLogin',
  'pinCodeRegistration',
  'pinCodeEnable',
  'emailRecoveryPrompt',
  'requestPasswordReset',
  'resetPasswordEmailEntry',
  'resetPasswordCheck',
  'resetPassword',
  'register',
  'registerName',
  'registrationContainer',
  'registerAddressSearch',
  'registerAddressManual',
  'registerAddressBottomSheet',
  'registerSkipBottomSheet',
  'verify',
  'termsModal',
  'updateVerificationStep',
];
/** Steps of a purchase in a browser, which hands them what they work on. */
const browserSteps: RouteName[] = [
  'ghostCardPurchaseAmountScreen',
  'ghostCardConfirmCheckout',
  'ghostCardCancelScreen',
  'inAppBrowserBottomSheet',
];
/** They pay or change what their parameters name. */
const orderPaymentRoutes: RouteName[] = [
  'orderPayment',
  'orderPaymentMain',
  'orderInstallmentPayment',
  'customPaymentBottomSheet',
  'orderChangePreferredCard',
  'orderChangePreferredCardNew',
];
/** Steps of the in-store card that follow a check, tell its outcome, or take a routine from who opens them. */
const cardSteps: RouteName[] = [
  'tolvenarCardIncompatible',
  'tolvenarCardTryAgainError',
  'tolvenarCardPINSetup',
  'tolvenarCardAddToWallet',
  'tolvenarCardSMSVerification',
  'tolvenarCardPinNativeContainer',
  'tolvenarCardSetPinWebViewContainer',
  'tolvenarCardChangePinWebViewContainer',
  'tolvenarCardAddCardSuccessModal',
  'tolvenarCardUpgradeContainer',
  'tolvenarCardUpgradeModal',
  'tolvenarCardUpgradeCompletedModal',
];
/** They show, open or lead to what their parameters name. */
const rewardsRoutes: RouteName[] = [
  'loyaltyBenefitDetail',
  'loyaltyOfferBottomSheet',
  'loyaltyOptInBottomSheet',
];
/** Each works on the order or the refund of the screen before it. */
const afterSalesSteps: RouteName[] = [
  'orderOptionsBottomSheet',
  'orderOptionsBottomSheetNew',
  'refundsOrphanOrder',
  'refundsOrphanResult',
  'describeProblem',
  'merchantContact',
  'selectReason',
  'uploadContainer',
  'reportFailure',
  'reportResult',
  'paymentRescheduler',
  'paymentReschedulerNew',
  'paymentReschedulingUnavailable',
  'paymentReschedulingUnavailableNew',
  'returnDetails',
  'returnInStoreConfirmation',
  'returnOrder',
  'returnResult',
  'returnByMail',
  'returnInStore',
];
/** Steps of an identity check: without the workflow they know no status, or send half a profile. */
const identitySteps: RouteName[] = [
  'auIdCheck',
  'idCheckModal',
  'idCheckBiometric',
  'biometricContainer',
  'docTypeContainer',
  'resubmitProfileContainer',
  'resubmitAddressContainer',
  'idCheckVerifyAddress',
  'idCheckSkipBottomSheet',
  'idCheckTermsModal',
];
/** They answer a workflow that waits, or tell how a purchase in a shop ended. */
const inStoreSteps: RouteName[] = [
  'barcodeZoom',
  'qrCodeScanModal',
  'paymentAuthorization',
  'preApprovalRedemptionSuccessModal',
  'preApprovalRedemptionFailureModal',
  'tolvenarCardBottomSheet',
  'tolvenarCardCVV',
  'tolvenarCardLocationScreen',
  'tolvenarCardPreApprovalSuccessModal',
  'cardScan',
  'cardScanResult',
];
/** They change the list, or open the page, that their parameters name. */
const favouritesSteps: RouteName[] = [
  'favoriteProductWishlistDetail',
  'createWishlistBottomSheet',
  'manageWishlistBottomSheet',
  'deleteWishlistBottomSheet',
  'addFavoriteToWishlistBottomSheet',
  'favouritesPlanBudgetBottomSheet',
  'offerBottomSheet',
];
const closedRoutes = new Set<string>([
  ...bankSteps,
  ...favouritesSteps,
  ...identitySteps,
  ...inStoreSteps,
  ...cardSteps,
  ...orderPaymentRoutes,
  ...afterSalesSteps,
  ...browserSteps,
  ...pageRoutes,
  ...rewardsRoutes,
  ...deadEnds,
  ...recordRoutes,
  ...signInRoutes,
]);

/** Whether a link may open the route by its name. Anybody can write a link. */
export const isOpenToLinks = (routeName: string) =>
  !closedRoutes.has(routeName) &&
  (!developerRoutes.includes(routeName) || getIsDebugMenuEnabled(getState()));

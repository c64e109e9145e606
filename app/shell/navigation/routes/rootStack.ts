import type { NavigationHandle, StackOptions, StackTable } from '../../../base/navigation/table';
import {
  animated,
  bottomTransition,
  crossFade,
  crossFadeExceptAndroid,
  defaultTransition,
  slideUp,
} from '../transitions';
import { BankAccountScreens } from './BankAccountScreens';
import { categoriesMenuStack } from './categoriesMenuStack';
import { idCheckBiometricStack } from './idCheckBiometricStack';
import { launchStack } from './launchStack';
import {
  alwaysFadingSheet,
  backTo,
  blackBack,
  fadingSheet,
  noBackTitle,
  noHeader,
  noSwipeBack,
  pushed,
  sheet,
} from './presentations';
import { profileStandaloneStack } from './profileStandaloneStack';
import { TolvenarCardModals } from './TolvenarCardModals';
import { tabs } from './tabs';

const loyaltyPage = <Name extends string>(name: Name) => ({
  name,
  path: name,
  options: defaultTransition,
});

/** The library's own back button would be named after the route beneath: "tabRoot, back". */
const secretMenuHeader = (navigation: NavigationHandle): StackOptions => ({
  ...blackBack(navigation),
  ...noBackTitle,
  headerShown: true,
});

const cardScanHeader = (navigation: NavigationHandle): StackOptions => ({
  ...backTo('POS.card.tolvenarCard.cardScan.label')(navigation),
  headerShown: true,
});

/** The whole app. What follows the tabs opens over them. */
export const rootStack = {
  kind: 'stack',
  defaults: {
    ...animated,
    ...crossFade,
    ...noHeader,
    presentation: 'modal',
  },
  routes: [
    { name: 'appLoad', path: '/appload' },
    { name: 'launch', navigator: launchStack, options: noSwipeBack },
    { name: 'tabRoot', path: 'tabs', navigator: tabs },
    { name: 'onboarding', hasParamInputs: true, options: noSwipeBack },
    { name: 'secretMenu', options: secretMenuHeader },
    { name: 'learnApplePayModal', hasParamInputs: true, options: sheet },
    { name: 'termsWebView', options: crossFadeExceptAndroid },
    { name: 'loyaltyTermsWebView', options: crossFadeExceptAndroid },
    { name: 'privacyWebView' },
    { name: 'crpWebView' },
    { name: 'optOutWebView' },
    { name: 'installmentAgreementWebView' },
    { name: 'paymentReschedulingHelpWebView' },
    { name: 'inStoreTutorialGlobalModal', hasParamInputs: true },
    { name: 'barcodeZoom', hasParamInputs: true },
    { name: 'pinCodeLogin', hasParamInputs: true },
    { name: 'termsModal', hasParamInputs: true, options: fadingSheet },
    { name: 'authAndroidTouchID', hasParamInputs: true },
    { name: 'offerBottomSheet', hasParamInputs: true, options: fadingSheet },
    { name: 'paymentCalculatorModal', hasParamInputs: true, options: fadingSheet },
    { name: 'preApprovalRedemptionSuccessModal', hasParamInputs: true, options: fadingSheet },
    { name: 'preApprovalRedemptionFailureModal', hasParamInputs: true, options: fadingSheet },
    { name: 'idCheckModal' },
    { name: 'idCheckTermsModal', screen: 'termsModal', options: fadingSheet },
    { name: 'idCheckVerifyAddress' },
    { name: 'auIdCheck' },
    { name: 'idCheckVerifyAccountWebView' },
    { name: 'idCheckBiometric', navigator: idCheckBiometricStack },
    { name: 'licenceHelpModal' },
    { name: 'medicareHelpModal' },
    { name: 'qrCodeScanModal', options: slideUp },
    { name: 'qrCodeHelpModal', options: fadingSheet },
    { name: 'availableToSpendModal', hasParamInputs: true, options: fadingSheet },
    { name: 'creditLimitDisclaimerModal', hasParamInputs: true, options: fadingSheet },
    { name: 'creditLimitDisclaimerBottomSheet', hasParamInputs: true, options: fadingSheet },
    { name: 'countrySearch' },
    { name: 'orderOptionsBottomSheet', options: fadingSheet },
    { name: 'customPaymentBottomSheet', options: sheet },
    { name: 'tolvenarCardReturnOrderModal', hasParamInputs: true },
    { name: 'paymentRescheduler', path: 'paymentRescheduler', hasParamInputs: true },
    { name: 'paymentReschedulingUnavailable', path: 'paymentRescheduler', hasParamInputs: true },
    { name: 'inStorePromoTermsModal', hasParamInputs: true, options: sheet },
    { name: 'storeLocationsModal', hasParamInputs: true, options: { ...slideUp, ...noSwipeBack } },
    loyaltyPage('loyaltyAvailableOffers'),
    loyaltyPage('loyaltyActiveOffers'),
    loyaltyPage('loyaltyGiftCards'),
    { ...loyaltyPage('loyaltyBenefitDetail'), hasParamInputs: true },
    { ...loyaltyPage('loyaltyHubTutorialScreen'), hasParamInputs: true },
    { name: 'loyaltyOptInBottomSheet', hasParamInputs: true, options: sheet },
    { name: 'loyaltyOfferBottomSheet', hasParamInputs: true, options: sheet },
    { name: 'loyaltyTierInfoBottomSheet', hasParamInputs: true, options: sheet },
    { name: 'orderOptionsBottomSheetNew', hasParamInputs: true, options: fadingSheet },
    {
      name: 'categoryStoresListModal',
      screen: 'categoryStoresList',
      hasParamInputs: true,
      options: defaultTransition,
    },
    { name: 'createWishlistBottomSheet', hasParamInputs: true, options: sheet },
    { name: 'favouritesPlanBudgetBottomSheet', hasParamInputs: true, options: fadingSheet },
    { name: 'addFavoriteToWishlistBottomSheet', hasParamInputs: true, options: sheet },
    { name: 'manageWishlistBottomSheet', hasParamInputs: true, options: sheet },
    { name: 'deleteWishlistBottomSheet', hasParamInputs: true, options: sheet },
    { name: 'registerAddressBottomSheet', hasParamInputs: true, options: sheet },
    { name: 'registerSkipBottomSheet', hasParamInputs: true, options: alwaysFadingSheet },
    { name: 'idCheckSkipBottomSheet', hasParamInputs: true, options: alwaysFadingSheet },
    { name: 'inAppBrowser', hasParamInputs: true, options: noSwipeBack },
    { name: 'inAppBrowserBottomSheet', hasParamInputs: true, options: sheet },
    { name: 'referral', path: 'referral', hasParamInputs: true },
    { name: 'referralTandC' },
    { name: 'addCard3DSWebView', hasParamInputs: true, options: fadingSheet },
    { name: 'categoriesMenu', navigator: categoriesMenuStack, options: bottomTransition },
    { name: 'selectPaymentMethodBottomSheet', hasParamInputs: true, options: sheet },
    { name: 'ghostCardBrowser', hasParamInputs: true, options: noSwipeBack },
    { name: 'portalRedirectWebView', hasParamInputs: true, options: noSwipeBack },
    { name: 'ghostCardConfirmCheckout', hasParamInputs: true, options: noSwipeBack },
    { name: 'ghostCardHelpScreen', hasParamInputs: true, options: noSwipeBack },
    { name: 'ghostCardCancelScreen', hasParamInputs: true, options: noSwipeBack },
    { name: 'ghostCardPurchaseAmountScreen', hasParamInputs: true, options: noSwipeBack },
    { name: 'orderAmountPendingBottomSheet', hasParamInputs: true, options: fadingSheet },
    { name: 'splashScreen', givesWay: true },
    { name: 'cardScan', options: cardScanHeader },
    { name: 'cardScanResult' },
    {
      name: 'profileStandalone',
      path: 'profileStandalone',
      navigator: profileStandaloneStack,
      options: pushed,
    },
    ...TolvenarCardModals,
    ...BankAccountScreens,
  ],
} as const satisfies StackTable;

/*
 * Ties the route names of the card feature to the components that draw them. The folders behind
 * the imports follow the stages of using the card, such as setup, PIN, payment, return and
 * upgrade, but the table itself is flat and says nothing about the order of the steps. Which
 * screen comes next is decided by the screens and by the actions they dispatch. The tests hand
 * this same table to the app they draw.
 */
import type { Screens } from '../base/Feature';
import { TolvenarCardHowItWorks } from './how-it-works/TolvenarCardHowItWorks';
import { PurchaseDeclineWebView } from './notices/PurchaseDeclineWebView';
import { TolvenarCardAddCardSuccessModal } from './notices/TolvenarCardAddCardSuccessModal';
import { TolvenarCardIncompatible } from './notices/TolvenarCardIncompatible';
import { TolvenarCardTryAgainError } from './notices/TolvenarCardTryAgainError';
import { InStoreCheckoutScreen } from './pay/InStoreCheckoutScreen';
import { TolvenarCardInStoreSwitch } from './pay/TolvenarCardInStoreSwitch';
import { TolvenarCardPPAContainer } from './pay/TolvenarCardPPAContainer';
import { TolvenarCardPinNativeContainer } from './pin/TolvenarCardPinNativeContainer';
import { TolvenarCardPinWebViewContainer } from './pin/TolvenarCardPinWebViewContainer';
import { TolvenarCardReturnOrderModal } from './return/TolvenarCardReturnOrderModal';
import { TolvenarCardSettingsScreen } from './return/TolvenarCardSettingsScreen';
import { TolvenarCardAddToWallet } from './setup/TolvenarCardAddToWallet';
import { TolvenarCardLoading } from './setup/TolvenarCardLoading';
import { TolvenarCardPINSetup } from './setup/TolvenarCardPINSetup';
import { TolvenarCardSMSVerification } from './setup/TolvenarCardSMSVerification';
import { TolvenarCardTutorialContainer } from './tutorial/TolvenarCardTutorialContainer';
import { TolvenarCardRemoveCardModal } from './upgrade/TolvenarCardRemoveCardModal';
import { TolvenarCardUpgradeCompletedModal } from './upgrade/TolvenarCardUpgradeCompletedModal';
import { TolvenarCardUpgradeContainer } from './upgrade/TolvenarCardUpgradeContainer';
import { TolvenarCardUpgradeModal } from './upgrade/TolvenarCardUpgradeModal';

/**
 * The key is the name that navigation uses, and it need not match the component:
 * tolvenarCardInStore draws TolvenarCardInStoreSwitch, and tolvenarCardSetPinWebViewContainer
 * draws TolvenarCardPinWebViewContainer. Case counts as well, with PIN in one key and Pin in
 * another. Route names also travel as plain strings inside actions, as in
 * tolvenarCardSetPin('tolvenarCardAddToWallet'), so a renamed key has to be followed there too.
 */
export const screens: Screens = {
  purchaseDeclineWebView: PurchaseDeclineWebView,
  tolvenarCardAddCardSuccessModal: TolvenarCardAddCardSuccessModal,
  tolvenarCardAddToWallet: TolvenarCardAddToWallet,
  tolvenarCardHowItWorks: TolvenarCardHowItWorks,
  tolvenarCardIncompatible: TolvenarCardIncompatible,
  tolvenarCardInStore: TolvenarCardInStoreSwitch,
  tolvenarCardInStoreCheckout: InStoreCheckoutScreen,
  tolvenarCardLoading: TolvenarCardLoading,
  tolvenarCardPinNativeContainer: TolvenarCardPinNativeContainer,
  tolvenarCardPINSetup: TolvenarCardPINSetup,
  tolvenarCardPPAContainer: TolvenarCardPPAContainer,
  tolvenarCardRemoveCardModal: TolvenarCardRemoveCardModal,
  tolvenarCardReturnOrderModal: TolvenarCardReturnOrderModal,
  tolvenarCardSetPinWebViewContainer: TolvenarCardPinWebViewContainer,
  tolvenarCardSettings: TolvenarCardSettingsScreen,
  tolvenarCardSMSVerification: TolvenarCardSMSVerification,
  tolvenarCardTryAgainError: TolvenarCardTryAgainError,
  tolvenarCardTutorial: TolvenarCardTutorialContainer,
  tolvenarCardUpgradeCompletedModal: TolvenarCardUpgradeCompletedModal,
  tolvenarCardUpgradeContainer: TolvenarCardUpgradeContainer,
  tolvenarCardUpgradeModal: TolvenarCardUpgradeModal,
};

import type {
  NavigationHandle,
  StackOptions,
  StackTable,
  SwitchTable,
} from '../../../base/navigation/table';
import { headerConfig } from '../../../ui/header/header';
import { backTo, blackBack, noBackTitle, noHeader, pushed } from './presentations';

// Such a route hides the tab bar while it is in front.
const withoutTabBar = { tabBarVisible: false };

const addToWalletHeader = (navigation: NavigationHandle): StackOptions => ({
  ...blackBack(navigation),
  ...noBackTitle,
  headerShown: true,
});

/** The steps to a card in the phone's wallet. */
const unavailableStack = {
  kind: 'stack',
  defaults: { ...pushed, ...noHeader },
  routes: [
    { name: 'tolvenarCardTutorial', initialParams: withoutTabBar },
    { name: 'tolvenarCardUpgradeContainer' },
    {
      name: 'tolvenarCardAddToWallet',
      initialParams: withoutTabBar,
      options: addToWalletHeader,
    },
    { name: 'tolvenarCardSMSVerification', initialParams: withoutTabBar },
    { name: 'tolvenarCardPINSetup' },
    { name: 'tolvenarCardSetPinWebViewContainer', hasParamInputs: true },
  ],
} as const satisfies StackTable;

/** Paying with the card. */
const availableStack = {
  kind: 'stack',
  defaults: (navigation) => ({ ...pushed, ...headerConfig(navigation) }),
  routes: [
    { name: 'tolvenarCardInStore', options: noHeader },
    {
      name: 'tolvenarCardPaymentList',
      hasParamInputs: true,
      initialParams: { ...withoutTabBar, showDoneButton: true },
      options: backTo('cards.paymentContainer.backTitle'),
    },
    {
      name: 'tolvenarCardAddNewCard',
      screen: 'addCard',
      options: backTo('cards.paymentList.headerBackTitle'),
    },
    { name: 'tolvenarCardPPAContainer', hasParamInputs: true, options: noHeader },
    { name: 'addCardAddressSearch', initialParams: withoutTabBar, options: blackBack },
    { name: 'addCardAddressManual', hasParamInputs: true },
    { name: 'tolvenarCardHowItWorks', options: noHeader },
    { name: 'tolvenarCardInStoreCheckout', initialParams: withoutTabBar, options: noHeader },
  ],
} as const satisfies StackTable;

/** The card's workflows lead from the loading screen to the one that fits the card's state. */
export const TolvenarCardNavigator = {
  kind: 'switch',
  routes: [
    { name: 'tolvenarCardLoading' },
    { name: 'tolvenarCardTryAgainError' },
    { name: 'tolvenarCardIncompatible' },
    { name: 'tolvenarCardUnavailableStack', navigator: unavailableStack },
    { name: 'tolvenarCardAvailableStack', navigator: availableStack },
  ],
} as const satisfies SwitchTable;

import { problemReports } from './after-sales/problemReports';
import { rescheduling } from './after-sales/rescheduling';
import { returns } from './after-sales/returns';
import { strayRefunds } from './after-sales/strayRefunds';
import type { Family } from './Family';
import { applePay } from './families/applePay';
import { bankAccounts } from './families/bankAccounts';
import { bankChecks } from './families/bankChecks';
import { browserSessions } from './families/browserSessions';
import { cardBrands } from './families/cardBrands';
import { cardIssuer } from './families/cardIssuer';
import { cards } from './families/cards';
import { consumer } from './families/consumer';
import { contactChange } from './families/contactChange';
import { conversions } from './families/conversions';
import { deliveryAddresses } from './families/deliveryAddresses';
import { demoPages } from './families/demoPages';
import { deviceKeys } from './families/deviceKeys';
import { favourites } from './families/favourites';
import { frequentFlyer } from './families/frequentFlyer';
import { identity } from './families/identity';
import { legalPages } from './families/legalPages';
import { login } from './families/login';
import { marketing } from './families/marketing';
import { orderPayments } from './families/orderPayments';
import { orders } from './families/orders';
import { passwordReset } from './families/passwordReset';
import { places } from './families/places';
import { posCard } from './families/posCard';
import { preApprovals } from './families/preApprovals';
import { promotions } from './families/promotions';
import { qrPayments } from './families/qrPayments';
import { referral } from './families/referral';
import { registrations } from './families/registrations';
import { rewards } from './families/rewards';
import { shopFloor } from './families/shopFloor';
import { singleUseCards } from './families/singleUseCards';
import { sites } from './families/sites';
import { spendingLimit } from './families/spendingLimit';
import { storeDirectory } from './families/storeDirectory';
import { twoFactor } from './families/twoFactor';
import { pushOutbox } from './pushOutbox';

/** All that the service answers. A new family of calls is a file and a line here. */
export const families: Family[] = [
  sites,
  login,
  twoFactor,
  passwordReset,
  registrations,
  places,
  consumer,
  contactChange,
  deliveryAddresses,
  browserSessions,
  marketing,
  frequentFlyer,
  referral,
  spendingLimit,
  orders,
  orderPayments,
  rescheduling,
  returns,
  problemReports,
  strayRefunds,
  preApprovals,
  qrPayments,
  promotions,
  shopFloor,
  pushOutbox,
  identity,
  cardBrands,
  cards,
  bankChecks,
  applePay,
  bankAccounts,
  storeDirectory,
  favourites,
  rewards,
  singleUseCards,
  deviceKeys,
  posCard,
  cardIssuer,
  conversions,
  legalPages,
  demoPages,
];

import type { Family } from './Family';
import { browserSessions } from './families/browserSessions';
import { cardBrands } from './families/cardBrands';
import { consumer } from './families/consumer';
import { contactChange } from './families/contactChange';
import { conversions } from './families/conversions';
import { deliveryAddresses } from './families/deliveryAddresses';
import { demoPages } from './families/demoPages';
import { deviceKeys } from './families/deviceKeys';
import { favourites } from './families/favourites';
import { identity } from './families/identity';
import { legalPages } from './families/legalPages';
import { login } from './families/login';
import { marketing } from './families/marketing';
import { orders } from './families/orders';
import { passwordReset } from './families/passwordReset';
import { spendingLimit } from './families/spendingLimit';
import { twoFactor } from './families/twoFactor';

/** All that the service answers. A new family of calls is a file and a line here. */
export const families: Family[] = [
  login,
  twoFactor,
  passwordReset,
  consumer,
  contactChange,
  deliveryAddresses,
  browserSessions,
  marketing,
  spendingLimit,
  orders,
  identity,
  cardBrands,
  favourites,
  deviceKeys,
  conversions,
  legalPages,
  demoPages,
];

import type { Screens } from '../../base/Feature';
import { screens as devtools } from '../../devtools/screens';
import { screens as favourites } from '../../favourites/screens';
import { screens as i18n } from '../../i18n/screens';
import { screens as idCheck } from '../../id-check/screens';
import { screens as instore } from '../../instore/screens';
import { screens as instoreCard } from '../../instore-card/screens';
import { screens as orderPayments } from '../../order-payments/screens';
import { screens as orders } from '../../orders/screens';
import { screens as paymentMethods } from '../../payment-methods/screens';
import { screens as profile } from '../../profile/screens';
import { screens as register } from '../../register/screens';
import { screens as rewards } from '../../rewards/screens';
import { screens as shop } from '../../shop/screens';
import { screens as singleUseCard } from '../../single-use-card/screens';
import { screens as ui } from '../../ui/screens';

/** Every screen that the app doesn't begin with. Only `import()` reaches this file. */
export const laterScreens: Screens = {
  ...devtools,
  ...favourites,
  ...i18n,
  ...idCheck,
  ...instore,
  ...instoreCard,
  ...orderPayments,
  ...orders,
  ...paymentMethods,
  ...profile,
  ...register,
  ...rewards,
  ...shop,
  ...singleUseCard,
  ...ui,
};

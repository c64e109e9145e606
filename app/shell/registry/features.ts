import type { Feature } from '../../base/Feature';
import { feature as favourites } from '../../favourites/feature';
import { feature as idCheck } from '../../id-check/feature';
import { feature as instore } from '../../instore/feature';
import { feature as instoreCard } from '../../instore-card/feature';
import { feature as login } from '../../login/feature';
import { feature as orderPayments } from '../../order-payments/feature';
import { feature as orders } from '../../orders/feature';
import { feature as paymentMethods } from '../../payment-methods/feature';
import { feature as profile } from '../../profile/feature';
import { feature as register } from '../../register/feature';
import { feature as rewards } from '../../rewards/feature';
import { feature as services } from '../../services/feature';
import { feature as shop } from '../../shop/feature';
import { feature as ui } from '../../ui/feature';
import { feature as shell } from './shellFeature';

/** Every folder that brings slices or workflows. */
export const features: Feature[] = [
  favourites,
  idCheck,
  instore,
  instoreCard,
  login,
  orderPayments,
  orders,
  paymentMethods,
  profile,
  register,
  rewards,
  services,
  shell,
  shop,
  ui,
];

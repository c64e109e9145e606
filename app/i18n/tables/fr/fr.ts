import { address } from './address';
import { auth } from './auth';
import { bankAccount } from './bankAccount';
import { cards } from './cards';
import { categories } from './categories';
import { consumer } from './consumer';
import { countryNamesByCode } from './countryNamesByCode';
import { creditLimit } from './creditLimit';
import { defaultError } from './defaultError';
import { emptyList } from './emptyList';
import { errors } from './errors';
import { favorites } from './favorites';
import { helper } from './helper';
import { hiw } from './hiw';
import { idCheck } from './idCheck';
import { launch } from './launch';
import { linkedAccounts } from './linkedAccounts';
import { locations } from './locations';
import { login } from './login';
import { loyalty } from './loyalty';
import { loyaltyV2 } from './loyaltyV2';
import { orderCardInfo } from './orderCardInfo';
import { orders } from './orders';
import { POS } from './POS';
import { participatingStores } from './participatingStores';
import { passwordReset } from './passwordReset';
import { payments } from './payments';
import { preApprovals } from './preApprovals';
import { profile } from './profile';
import { qrCode } from './qrCode';
import { referral } from './referral';
import { register } from './register';
import { search } from './search';
import { settingsContainer } from './settingsContainer';
import { sharedComponents } from './sharedComponents';
import { shop } from './shop';
import { stores } from './stores';
import { tabBar } from './tabBar';

/** French. What it lacks shows in English. */
export const fr = {
  appName: '{{appName}}',
  repayment: 'échéance',
  emptyList,
  errors,
  hiw,
  launch,
  address,
  auth,
  categories,
  linkedAccounts,
  locations,
  orders,
  creditLimit,
  POS,
  payments,
  bankAccount,
  cards,
  consumer,
  orderCardInfo,
  preApprovals,
  qrCode,
  register,
  search,
  settingsContainer,
  sharedComponents,
  idCheck,
  helper,
  profile,
  participatingStores,
  login,
  loyalty,
  loyaltyV2,
  favorites,
  referral,
  shop,
  stores,
  countryNamesByCode,
  passwordReset,
  tabBar,
  defaultError,
};

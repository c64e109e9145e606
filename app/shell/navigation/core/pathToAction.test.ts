import { expect, test } from 'vitest';
import { rootStack } from '../routes/rootStack';
import { pathToAction } from './pathToAction';

test.each([
  ['tabs/orders/orderDetail', ['tabRoot', 'orders', 'orderDetail']],
  ['/tabs/orders/', ['tabRoot', 'orders']],
  ['tabs', ['tabRoot']],
  ['appload', ['appLoad']],
  ['password-reset/request', ['launch', 'requestPasswordReset']],
  ['tabs/profile/settings', ['tabRoot', 'profileTab', 'settings']],
  ['tabs/profile/settings/pin', ['tabRoot', 'profileTab', 'pinCodeEnable']],
  ['tabs/profile/card/address/search', ['tabRoot', 'profileTab', 'addCardAddressSearch']],
  ['tabs/stores/favorites', ['tabRoot', 'stores', 'favorites']],
  ['tabs/tolvenarCard', ['tabRoot', 'walletTab']],
  ['profileStandalone/payments', ['profileStandalone', 'paymentList']],
  ['bankAccount/select', ['selectBankAccount']],
  ['paymentRescheduler', ['paymentRescheduler']],
  ['tabs/orders/nothing', []],
  ['tabs/order', []],
  ['launch/login', []],
  ['', []],
])('%s opens %j', (path, names) => {
  const opened = [];
  for (let action = pathToAction(rootStack, path); action; action = action.action) {
    opened.push(action.routeName);
  }
  expect(opened).toEqual(names);
});

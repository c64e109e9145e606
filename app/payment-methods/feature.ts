/*
 * Gathers the reducers and root sagas of the payment methods for the app to register. The
 * reducers' keys name their slices: completeCardAdd reads `cards` from the state, so renaming one
 * breaks its readers.
 */
import type { Feature } from '../base/Feature';
import { applePayReducer } from './apple-pay/store/reducer';
import { applePayRootSaga } from './apple-pay/workflows/applePayRootSaga';
import { bankAccountReducer } from './bank-accounts/store/reducer';
import { bankAccountRootSaga } from './bank-accounts/workflows/bankAccountRootSaga';
import { paymentMethodNavigationRootSaga } from './bank-accounts/workflows/paymentMethodNavigationRootSaga';
import { cardsReducer } from './store/reducer';
import { cardsRootSaga } from './workflows/cardsRootSaga';

export const feature: Feature = {
  reducers: { cards: cardsReducer, applePay: applePayReducer, bankAccount: bankAccountReducer },
  workflows: {
    cardsRootSaga,
    applePayRootSaga,
    bankAccountRootSaga,
    paymentMethodNavigationRootSaga,
  },
};

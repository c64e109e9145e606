import { PAYMENT_TYPE } from '../base/constants/enumerations';
import { t } from '../i18n/translator';

/** "First payment"; "Payment" for a number that no instalment has. */
export const instalmentName = (instalment: number) =>
  t(`orders.installmentPayment.paymentTextMap.${PAYMENT_TYPE[instalment]}`, {
    defaults: [{ scope: 'orders.installmentPayment.paymentTextMap.payment' }],
  });

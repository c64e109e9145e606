import { t } from '../../i18n/translator';
import { instalmentName } from '../../orders/instalmentName';
import type { OrderRecord, PaymentScheduleRecord } from '../../orders/store/records';

export const instalmentLabel = (
  { installmentOrder }: PaymentScheduleRecord,
  { channel }: OrderRecord,
  countryCode?: string | null,
) =>
  installmentOrder === 1 && countryCode === 'US' && channel === 'IN_STORE_CARD'
    ? t('orders.installmentPayment.downPayment')
    : instalmentName(installmentOrder);

import { useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { type TextOptions, t } from '../../i18n/translator';
import { openOrder } from '../../orders/openOrder';
import { getOrderItemById } from '../../orders/store/selectors';
import { formatMoney } from '../../ui/format/money';
import { TLAlertModal } from '../../ui/modals/TLAlertModal';
import { laterFirstPayment } from '../laterFirstPayment';
import { getLastRepaymentContract } from '../store/selectors';

declare global {
  interface RouteParameters {
    preApprovalRedemptionSuccessModal: { orderId?: string };
  }
}

const text = (name: string, values?: TextOptions) =>
  t(`preApprovals.redemptionSuccessModal.${name}`, values);

export function RedemptionSuccessModal({
  orderId,
  navigation,
}: ScreenProps<'preApprovalRedemptionSuccessModal'>) {
  const order = useSelector(getOrderItemById(orderId));
  const date = laterFirstPayment(useSelector(getLastRepaymentContract));
  const orderAmount = formatMoney(order?.orderAmount);

  function viewOrder() {
    navigation.goBack();
    if (order) openOrder(order.id);
  }

  return (
    <TLAlertModal
      title={text('title')}
      body={text(date ? 'bodyPUF' : 'bodyNPUF', {
        merchantName: text('withMerchantName', { merchantName: order?.merchantInfo?.name }),
        orderAmount: orderAmount ? text('forOrderAmount', { orderAmount }) : '',
        date,
      })}
      ctaTitle={text('ctaTitle')}
      onClosePress={navigation.goBack}
      onCtaPress={viewOrder}
    />
  );
}

/*
 * Draws the top of the order's screen: the store and date, the price beside what remains, and a
 * bar of payments made. While the amount is pending, the label under the price changes and gets a
 * button that explains it. The bar is fed by `paymentsMadeOf`, which turns money into a number of
 * payments. A section about rewards follows if its flag is on and the message isn't "unavailable".
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { getLoyaltyOrderDetailMessageEnabled } from '../../rewards/store/selectors';
import { getGhostCardFinalizedOrderDelayHours } from '../../services/flags/store/selectors';
import { dateUtils } from '../../ui/format/dateUtils';
import { formatMoney } from '../../ui/format/money';
import { TLText } from '../../ui/text/TLText';
import { atoms, palette } from '../../ui/theme/theme';
import { MerchantPrice } from '../MerchantPrice';
import { PendingAmountButton } from '../PendingAmountButton';
import { orderUtils } from '../store/orderUtils';
import type { OrderRecord } from '../store/records';
import { PaymentsMadeBar } from './PaymentsMadeBar';
import { PreorderLabel } from './PreorderLabel';
import { VimroInfoSection } from './VimroInfoSection';

interface Props {
  order: OrderRecord;
  /**
   * Decided by `OrderMainContent` and passed on to the bar; it isn't worked out again from the
   * summary here.
   */
  orderPaid: boolean;
}

/** Where the order was placed, what it costs and how much of it is paid. */
export function OrderMainHeader({ order, orderPaid }: Props) {
  // Comes from a flag and is one of the two things that `isGhostCardPendingOrder` judges by, so
  // the same order may count as pending under one setting and not under another.
  const pendingDelayHours = useSelector(getGhostCardFinalizedOrderDelayHours);
  const hasRewardsMessages = useSelector(getLoyaltyOrderDetailMessageEnabled);

  const { merchantInfo, orderDate, orderSummary, preorder, vimroOrderTabMessage } = order;
  const storeName = merchantInfo?.name;
  // The price after refunds, the same amount that `paymentsMadeOf` divides, so that the figure and
  // the bar agree. If there is no text for it, its line is left out.
  const price = formatMoney(orderSummary?.orderAmountAfterRefund);
  const owed = formatMoney(orderSummary?.owed);
  const isPending = orderUtils.isGhostCardPendingOrder(order, pendingDelayHours);

  return (
    <View style={atoms.ph3}>
      {storeName && (
        <View style={[atoms.flx_row, atoms.flx_wrap, atoms.aic]}>
          <TLText accessibilityRole="header" style={title}>
            {storeName}{' '}
          </TLText>
          {preorder && <PreorderLabel />}
        </View>
      )}
      {orderDate && <TLText style={small}>{dateUtils.formatAsOrderDate(orderDate)}</TLText>}
      <View style={[atoms.flx_row, atoms.jcsb, atoms.mt3, atoms.mb2]}>
        <View style={{ flexShrink: 1 }}>
          {price && <TLText style={title}>{price}</TLText>}
          <View style={[atoms.flx_row, atoms.aic]}>
            <TLText
              style={small}
              I18nId={`orders.orderDetails.${isPending ? 'pendingAmountToPay' : 'amountToPay'}`}
            />
            {isPending && <PendingAmountButton order={order} style={infoButton} />}
          </View>
          <MerchantPrice squareBrackets order={order} style={small} />
        </View>
        <View style={atoms.aife}>
          {owed && <TLText style={title}>{owed}</TLText>}
          <TLText style={small} I18nId="orders.orderDetails.remaining" />
        </View>
      </View>
      <PaymentsMadeBar
        paymentsMade={paymentsMadeOf(order)}
        requiredPayments={4}
        progressBarColor={palette.secondary}
        progressUnderlayColor={palette.accessory3}
        orderPaid={orderPaid}
      />
      {hasRewardsMessages && vimroOrderTabMessage !== 'unavailable' && (
        <VimroInfoSection vimroOrderTabMessage={vimroOrderTabMessage} />
      )}
    </View>
  );
}

/** How many quarters of the price are paid: 2.5 for half of it and half a quarter more. */
function paymentsMadeOf({ orderSummary }: OrderRecord) {
  // With a price of 80 a quarter is 20, so 50 paid gives 2.5 and 20 paid gives 1. The 4 here and
  // the bar's `requiredPayments` belong together: changing one alone makes the bar show a wrong
  // share.
  const quarter = (orderSummary?.orderAmountAfterRefund?.amount ?? 0) / 4;
  // A price that is missing or 0, as after a full refund, gives 0 here instead of a division by
  // zero. The result isn't capped: more paid than the price gives more than 4.
  return quarter ? (orderSummary?.paid?.amount ?? 0) / quarter : 0;
}

const title = [atoms.f3, atoms.b];
const small = [atoms.f7, atoms.gray40];
const infoButton = [atoms.ml1, { width: 20, height: 20 }];

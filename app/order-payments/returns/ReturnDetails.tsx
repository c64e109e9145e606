/*
 * Collects the notice of a return by mail: whether the goods are sent, on which day, and why. Two
 * pickers and a date field feed local state, and whether the date is acceptable is worked out from
 * its text at each render. Sending dispatches a single action, whose loading state then disables
 * the button. The screen itself does not navigate afterwards.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import type { OrderRecord } from '../../orders/store/records';
import { now } from '../../platform/clock';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { useIsLoading } from '../../services/loading/isLoading';
import { TLValidatedDateInput } from '../../ui/dates/TLValidatedDateInput';
import { dateUtils } from '../../ui/format/dateUtils';
import { formatMoney } from '../../ui/format/money';
import { readShortDate } from '../../ui/format/readShortDate';
import { Paragraph } from '../../ui/text/Paragraph';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { DesignButton } from '../after-sales/DesignButton';
import { Page } from '../after-sales/Page';
import { ReturnFormPicker } from '../after-sales/PickerField';
import { FINALISE_ORDER_RETURN_REQUEST, finaliseOrderReturn } from '../store/orderReturnActions';
import type { ReturnReason } from '../store/records';
import type { ReturnParams } from './ReturnParams';
import { useViewedEvent } from './useViewedEvent';

declare global {
  interface RouteParameters {
    returnDetails: ReturnParams;
  }
}

/**
 * One choice in a picker. The selection keeps the whole entry, so its text and its value stay
 * together.
 */
interface Entry<Value> {
  key: number;
  value: Value;
  /** The key of its text. */
  label: string;
}

/**
 * Because the state holds an entry and not a bare boolean, "not yet" differs from no answer: an
 * entry whose value is false is itself truthy and satisfies the button.
 */
const answers: Entry<boolean>[] = [
  { key: 1, value: true, label: 'orders.return.label.yes' },
  { key: 2, value: false, label: 'orders.return.label.notYet' },
];

const reasons: Entry<ReturnReason>[] = [
  { key: 1, value: 'PRODUCT_NOT_AS_DESCRIBED', label: 'orders.return.label.notAsDescribed' },
  { key: 2, value: 'PRODUCT_NEVER_ARRIVED', label: 'orders.return.label.neverArrived' },
  { key: 3, value: 'PRODUCT_WAS_FAULTY', label: 'orders.return.label.wasFaulty' },
  { key: 4, value: 'CHANGE_OF_MIND', label: 'orders.return.label.changedMind' },
  { key: 5, value: 'OTHER', label: 'orders.return.label.other' },
];

/**
 * Texts are translated here, while rendering, and not in the lists above, which are built once
 * when the module loads. The comma in `<Value,>` makes a .tsx file read it as a type parameter and
 * not as a tag.
 */
const pickerItem = <Value,>(entry: Entry<Value>) => ({
  key: entry.key,
  value: entry,
  label: t(entry.label),
});

/** The notice of a return by mail. */
export function ReturnDetails({ order, isOrderRedesignEnabled }: ScreenProps<'returnDetails'>) {
  const dispatch = useDispatch();
  // Sets the order of day and month in the date field and in the purchase date above it: "March
  // 04, 2025" here, "04 March 2025" elsewhere.
  const isMonthFirst = ['US', 'CA'].includes(useSelector(getCountryCode));
  const isSending = useIsLoading(FINALISE_ORDER_RETURN_REQUEST);
  const [isSent, setIsSent] = useState<Entry<boolean>>();
  const [reason, setReason] = useState<Entry<ReturnReason>>();
  const [dateText, setDateText] = useState('');
  useViewedEvent('Order return by mail details', isOrderRedesignEnabled);

  // Half a date is none: it raises no error, and is not sent.
  const date = readShortDate(dateText);
  // Whole days are compared, so a return on the day of purchase passes. Without an order date or a
  // complete return date there is nothing to compare, and the check raises no error.
  const isBeforePurchase = order.orderDate && date?.isBefore(order.orderDate, 'day');
  // Today passes and tomorrow does not.
  const isDateWrong = Boolean(isBeforePurchase || date?.isAfter(now(), 'day'));

  // "Not yet" hides the date field, so its text has to go too. A wrong date left behind would keep
  // the button disabled with no field to correct it in, and a right one would be sent with goods
  // that have not left.
  function answer(entry: Entry<boolean>) {
    setIsSent(entry);
    if (!entry.value) setDateText('');
  }
  function send() {
    // The button is disabled in these cases as well; here the test also tells TypeScript that both
    // entries are set.
    if (!isSent || !reason) return;
    // The date is optional even when the goods are sent: a missing or half-typed one goes out as
    // an empty string.
    const returnDate = date?.format('YYYY-MM-DD') ?? '';
    dispatch(finaliseOrderReturn(order.id, isSent.value, returnDate, reason.value));
  }

  return (
    <Page
      title={t('orders.return.returnDetails.title')}
      footer={
        <DesignButton
          isRedesign={isOrderRedesignEnabled}
          I18nId="orders.return.returnDetails.cta"
          disabled={!isSent || !reason || isDateWrong || isSending}
          loading={isSending}
          onPress={send}
        />
      }
    >
      <Purchase order={order} isMonthFirst={isMonthFirst} />
      <ReturnFormPicker
        items={answers}
        selected={isSent}
        pickerItem={pickerItem}
        placeholder={t('orders.return.returnDetails.itemsSentPlaceholder')}
        onSelected={answer}
      />
      {isSent?.value === false && (
        <Paragraph I18nId="orders.return.returnDetails.itemsSentInfo" style={infoBox} />
      )}
      {isSent?.value && (
        <>
          <Paragraph
            I18nId="orders.return.returnDetails.itemsSentLabel"
            style={[atoms.f6, atoms.modalGray]}
          />
          <TLValidatedDateInput
            accessibilityLabel="returnDate"
            value={dateText}
            error={isDateWrong ? t('orders.return.returnDetails.itemsSentError') : undefined}
            isMonthFirst={isMonthFirst}
            onChange={setDateText}
            onComplete={keepKeyboard}
          />
        </>
      )}
      <ReturnFormPicker
        items={reasons}
        selected={reason}
        pickerItem={pickerItem}
        placeholder={t('orders.return.returnDetails.returnReasonPlaceholder')}
        onSelected={setReason}
      />
    </Page>
  );
}

function Purchase({ order, isMonthFirst }: { order: OrderRecord; isMonthFirst: boolean }) {
  // Each name ends a text key, so `retailer` is labelled by orders.return.returnDetails.retailer
  // and renaming it here means renaming the text. The lines appear in the order written. A shop
  // without a name leaves its label with nothing after it.
  const lines = {
    retailer: order.merchantInfo?.name,
    orderTotal: formatMoney(order.orderAmount),
    orderId: order.id,
    purchaseDate: dateUtils.formatAs(
      order.orderDate,
      isMonthFirst ? 'MMMM DD, YYYY' : 'DD MMMM YYYY',
    ),
  };
  return (
    <View style={atoms.mt3}>
      {Object.entries(lines).map(([name, value]) => (
        <TLText key={name} style={atoms.f5}>
          <TLText I18nId={`orders.return.returnDetails.${name}`} style={atoms.b} /> {value}
        </TLText>
      ))}
    </View>
  );
}

/**
 * Completing the date sets off nothing on this screen; the field gets this empty handler for that
 * moment.
 */
const keepKeyboard = () => {};
const infoBox = [atoms.f6, atoms.pa3, atoms.bg_gray96, atoms.ba, atoms.b__gray90, atoms.br3];

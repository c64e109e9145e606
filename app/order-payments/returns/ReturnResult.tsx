/*
 * Shows how the notice of a return ended, reading the result from the store and only the order's
 * id from the route. useOutcome turns the stored state into one of four outcomes, each a group of
 * texts with optional extras, and the component draws what it gets without knowing the cases. A
 * new ending is therefore added in useOutcome, along with its texts.
 */
import { useDispatch, useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { openOrder } from '../../orders/openOrder';
import { getOrderRedesignV1Enabled } from '../../services/flags/store/selectors';
import { dateUtils } from '../../ui/format/dateUtils';
import { Paragraph } from '../../ui/text/Paragraph';
import { DesignButton } from '../after-sales/DesignButton';
import { Page } from '../after-sales/Page';
import { resetOrderReturnRequest } from '../store/orderReturnActions';
import {
  GIFT_OR_TRAVEL_CARD,
  ORDER_PAID_OFF,
  OVERDUE_PAYMENT,
  UPCOMING_PAYMENT_CLOSE_TO_DUE_DATE,
} from '../store/records';
import {
  getOrderReturnError,
  getOrderReturnErrorCode,
  getOrderReturnErrorMessage,
  getOrderReturnFinalised,
  getReturnNotifyNoUpdatePushDateReason,
  getUpdatedScheduleDueDate,
} from '../store/selectors';
import { HelpLine } from './HelpLine';
import { useViewedEvent } from './useViewedEvent';

declare global {
  interface RouteParameters {
    returnResult: { orderId: string };
  }
}

const PRECONDITION_FAILED = 412;

/**
 * Turns the stored reason into the last part of a text key. Allowing null as a key lets the
 * selector's value be looked up as it is; null or an unlisted reason finds nothing, and the page
 * leaves the paragraph out.
 */
const reasonTexts = new Map<string | null, string>([
  [GIFT_OR_TRAVEL_CARD, 'giftOrTravelCard'],
  [ORDER_PAID_OFF, 'orderPaidOff'],
  [OVERDUE_PAYMENT, 'overduePayment'],
  [UPCOMING_PAYMENT_CLOSE_TO_DUE_DATE, 'upcomingPaymentCloseToDueDate'],
]);

/** How the notice ended. Whatever its button says, it leads back to the order. */
export function ReturnResult({ orderId }: ScreenProps<'returnResult'>) {
  const dispatch = useDispatch();
  const isRedesign = useSelector(getOrderRedesignV1Enabled);
  const outcome = useOutcome();
  useViewedEvent('Returning by mail result', isRedesign);

  function backToOrder() {
    // The stored result is reset before leaving. The id comes from the route, so it is still at
    // hand for the next line.
    dispatch(resetOrderReturnRequest());
    openOrder(orderId);
  }

  // Nothing is drawn while the store reports neither a finalised return nor a failure.
  if (!outcome) return null;
  const { texts, body, reason, offersHelp } = outcome;
  return (
    <Page
      title={t(`${texts}.title`)}
      subtitle={body}
      footer={
        <DesignButton isRedesign={isRedesign} I18nId={`${texts}.cta`} onPress={backToOrder} />
      }
    >
      {reason && <Paragraph I18nId={`${texts}.${reason}`} />}
      {offersHelp && <HelpLine texts={texts} />}
    </Page>
  );
}

interface Outcome {
  /** The group of its texts. */
  texts: string;
  /**
   * Ready to show, unlike `reason`, which is still the end of a text key.
   */
  body: string;
  reason?: string;
  offersHelp?: boolean;
}

function useOutcome(): Outcome | undefined {
  const isFinalised = useSelector(getOrderReturnFinalised);
  const dueDate = useSelector(getUpdatedScheduleDueDate);
  const reason = reasonTexts.get(useSelector(getReturnNotifyNoUpdatePushDateReason));
  const hasFailed = useSelector(getOrderReturnError);
  const status = useSelector(getOrderReturnErrorCode);
  const message = useSelector(getOrderReturnErrorMessage);

  // Success is tested before failure, so a finalised return wins over an error flag. A new due
  // date picks the texts for a moved payment and is put into the description, for example as
  // "March 04, 2025".
  if (isFinalised && dueDate) {
    const texts = 'orders.return.returnSuccess.datePushed';
    const updateScheduleDate = dateUtils.formatAs(dueDate, 'MMMM DD, YYYY');
    return { texts, body: t(`${texts}.description`, { updateScheduleDate }) };
  }
  // Finalised without a new due date: the page gives the reason if the map knows it, and offers
  // help.
  if (isFinalised) {
    const texts = 'orders.return.returnSuccess.dateNotPushed';
    return { texts, body: t(`${texts}.description`), reason, offersHelp: true };
  }
  if (!hasFailed) return undefined;
  // With status 412 the stored message is shown as it is, in place of a translated text, and help
  // is offered. Other failures get the generic text and no help line.
  if (status === PRECONDITION_FAILED) {
    const texts = 'orders.return.returnError.preConditionFailed';
    return { texts, body: message ?? '', offersHelp: true };
  }
  const texts = 'orders.return.returnError.generic';
  return { texts, body: t(`${texts}.text`) };
}

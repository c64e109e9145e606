import type { NoPushReason } from '../server/after-sales/afterSalesControl';
import type { CallName } from '../server/controlClient';
import { localService } from './service';

/** By its words in the panel: what prepares it at the service. */
type Outcomes = Record<string, () => Promise<unknown>>;

const dateRefusals = [
  'payment_overdue',
  'restricted_payments',
  'max_changes_on_order',
  'max_changes_in_duration',
  'too_close_to_due_date',
  'merchant_blacklisted',
  'account_too_new',
  'account_hardship',
];

const refusalsOfDate = (call: CallName): Outcomes => ({
  ...Object.fromEntries(
    dateRefusals.map((reason) => [
      reason.replaceAll('_', ' '),
      () => localService().failNext(call, 422, `change_payment_schedule_${reason}`),
    ]),
  ),
  'an unlisted code': () => localService().failNext(call, 422),
  'no answer': () => localService().hold(call),
});

const keepDate = (reason: NoPushReason | null) => () => localService().keepNextDueDate(reason);
const fail = (call: CallName) => () => localService().failNext(call, 500);

const notice = 'POST consumers/orders/*/notify-return';
const report = 'POST consumers/orders/*/report-problem';

export const afterSalesOutcomes: Record<string, Outcomes> = {
  'Next offer of dates': {
    ...refusalsOfDate('GET consumers/payment-schedules/*/change'),
    'one date only': () => localService().offerOneDate(),
  },
  'Next change of date': refusalsOfDate('POST consumers/payment-schedules/*/change'),
  'Next return notice': {
    'date kept: paid off': keepDate('ORDER_PAID_OFF'),
    'date kept: overdue': keepDate('OVERDUE_PAYMENT'),
    'date kept: too close': keepDate('UPCOMING_PAYMENT_CLOSE_TO_DUE_DATE'),
    'date kept: gift card': keepDate('GIFT_OR_TRAVEL_CARD'),
    'date kept: no reason': keepDate(null),
    'refused with a sentence': () =>
      localService().replyNext(notice, {
        status: 412,
        body: { errorCode: 'precondition_failed', message: 'This store takes no returns by mail.' },
      }),
    fails: fail(notice),
  },
  'Next problem report': {
    fails: fail(report),
    'takes a minute': () => localService().hold(report),
  },
  'Next call about refunds': {
    'the list fails': fail('GET consumers/orphan-refunds'),
    'the orders fail': fail('GET consumers/orphan-refunds/*/orders'),
    'the assignment fails': fail('POST consumers/orphan-refunds'),
  },
};

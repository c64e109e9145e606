import type { Data } from '../Data';
import { preparedReplies } from '../preparedReplies';
import { refuse } from '../refuse';
import { type ChangeRefusal, type PaymentMishap, refusalsAtInit } from './paymentsControl';

const LONGER_THAN_THE_APP_WAITS = 60_000;

/** What the control panel wants to happen next. */
export const mishaps = (): { payment?: PaymentMishap; change?: ChangeRefusal } => ({});

export const refuseAs = (reason: string) =>
  refuse(reason, { not_found: 404 as const, too_many_requests: 429 as const }[reason]);

/** Lets it happen to the payment that is being opened, at once or at its confirm. Gives what it was. */
export function upsetPayment(data: Data, confirmPath: string) {
  const { payment: mishap } = data.get(mishaps);
  data.get(mishaps).payment = undefined;
  if (!mishap || mishap === 'no_address') return mishap;
  if (refusalsAtInit.some((reason) => reason === mishap)) refuseAs(mishap);
  data
    .get(preparedReplies)
    .push({ method: 'POST', path: confirmPath, times: 1, ...replyOf(mishap) });
  return mishap;
}

function replyOf(mishap: PaymentMishap) {
  if (mishap === 'unanswered') return { delay: LONGER_THAN_THE_APP_WAITS };
  if (mishap === 'lost') return { delay: LONGER_THAN_THE_APP_WAITS, status: 504 };
  return mishap === 'server_error' ? { status: 500 } : { status: 422, body: { errorCode: mishap } };
}

export function upsetChange(data: Data) {
  const { change: refusal } = data.get(mishaps);
  data.get(mishaps).change = undefined;
  if (refusal) refuseAs(refusal);
}

import { sumOf } from '../../base/cents';
import { PAYMENT_TYPE } from '../../base/constants/enumerations';
import { t } from '../../i18n/translator';
import type { PaidSchedule } from '../../orders/store/actions';
import type { Money, OrderRecord, PaymentScheduleRecord } from '../../orders/store/records';

interface ChosenInstalment {
  id: string;
  /** What it owes. */
  amount: number;
  installmentOrder?: number;
}

/** One instalment, chosen ones, or an amount of the consumer's own. */
export type PaymentParams = {
  title: string;
  order?: OrderRecord;
  /** With any, a success leads back instead of to the order. */
  backRoute?: string;
} & (
  | { paymentType?: undefined; paymentSchedule: PaymentScheduleRecord }
  | { paymentType: 'INSTALLMENT'; paymentSchedule: readonly ChosenInstalment[]; currency?: string }
  | { paymentType: 'PARTIAL'; paymentSchedule: Money }
);

declare global {
  interface RouteParameters {
    orderPayment: PaymentParams;
    orderPaymentMain: PaymentParams;
  }
}

export const orderIdIn = (params: PaymentParams) =>
  params.order?.id ?? (params.paymentType ? '' : params.paymentSchedule.orderId);

/** With what its instalments owe by now. One that is paid off keeps its amount: it may be this very payment. */
export function withOwed(params: PaymentParams, unpaid: readonly PaymentScheduleRecord[]) {
  const nowOwed = (id: string) => unpaid.find((instalment) => instalment.id === id);
  if (params.paymentType === 'PARTIAL') return params;
  if (!params.paymentType) {
    const { paymentSchedule } = params;
    return { ...params, paymentSchedule: nowOwed(paymentSchedule.id) ?? paymentSchedule };
  }
  const paymentSchedule = params.paymentSchedule.map((chosen) => ({
    ...chosen,
    amount: nowOwed(chosen.id)?.summary.owed.amount ?? chosen.amount,
  }));
  return { ...params, paymentSchedule };
}

export function getPaymentTotal(params: PaymentParams): Money {
  if (params.paymentType === 'PARTIAL') return params.paymentSchedule;
  if (!params.paymentType) return params.paymentSchedule.summary.owed;
  const { paymentSchedule, currency } = params;
  return { amount: sumOf(paymentSchedule.map(({ amount }) => amount)), currency };
}

/** As the payment's request names it. */
export function getPaidSchedule(params: PaymentParams): PaidSchedule {
  if (params.paymentType !== 'INSTALLMENT') return params.paymentSchedule;
  const paymentScheduleIds = params.paymentSchedule.map(({ id }) => id);
  return { ...getPaymentTotal(params), paymentScheduleIds, orderId: orderIdIn(params) };
}

/** The name of a single instalment, else "Total payment". */
export function getPaymentLabel({ paymentSchedule }: PaymentParams) {
  const [first, ...others] = [paymentSchedule].flat() as { installmentOrder?: number }[];
  const name = others.length ? undefined : PAYMENT_TYPE[first?.installmentOrder ?? 0];
  return t(`orders.installmentPayment.paymentTextMap.${name ?? 'TOTAL'}`);
}

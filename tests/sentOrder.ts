import * as orders from '../app/orders/store/actions';

// An order and its instalments as the service sends them.

export const money = (amount: string, currency = 'AUD') => ({ amount, currency });

/** $100, of which the first of four instalments is paid. */
export const sentOrder = ({ id = '7', summary = {}, ...more }: SentOrder = {}) => ({
  id,
  orderDate: '2026-02-27T10:00:00.000Z',
  channel: 'ONLINE',
  merchantInfo: { name: 'Finch & Sons', email: 'hello@finch.example', contactNumber: '025550142' },
  orderAmount: money('100.00'),
  orderSummary: {
    owed: money('75.00'),
    paid: money('25.00'),
    orderAmountAfterRefund: money('100.00'),
    orderAmountAfterPromoDiscount: money('100.00'),
    ...summary,
  },
  orderPayment: {
    method: 'CREDIT_CARD',
    brand: 'VISA',
    truncatedNumber: '1234',
    expiry: '2027-03',
  },
  orderItems: [
    { name: 'Tweed cap', quantity: 1 },
    { name: 'Wool socks', quantity: 3 },
  ],
  ...more,
});
interface SentOrder {
  id?: string;
  /** Fields of `orderSummary`. */
  summary?: object;
  [field: string]: unknown;
}

export const event = (type: string, amount = '25.00', more: object = {}) => ({
  created: '2026-03-01T10:00:00.000Z',
  type,
  amount: money(amount),
  ...more,
});
export const payment = event('CARD_INSTALMENT_PAYMENT', '25.00', {
  description: 'VISA ************1234',
});

interface Instalment {
  dueDate?: string | null;
  owed?: string;
  paid?: string;
  refunded?: string;
  events?: object[];
}
const days = ['2026-03-01', '2026-03-15', '2026-03-29', '2026-04-12'];

export const firstPaid: Instalment[] = [{ owed: '0.00', paid: '25.00', events: [payment] }];
export const unshipped: Instalment[] = days.map(() => ({ dueDate: null }));
export const allPaid: Instalment[] = days.map(() => ({
  owed: '0.00',
  paid: '25.00',
  events: [payment],
}));

/** The reply to the call for an order's instalments. Those that aren't given are still to be paid. */
export const schedulesArrived = (order: ReturnType<typeof sentOrder>, instalments = firstPaid) => ({
  type: orders.ORDER_PAYMENT_SCHEDULES_SUCCESS,
  data: {
    orders: [order],
    paymentSchedules: days.map((day, place) => {
      const {
        owed = '25.00',
        paid = '0.00',
        refunded = '0.00',
        ...more
      } = instalments[place] ?? {};
      return {
        id: `${order.id}-${place}`,
        orderId: order.id,
        installmentOrder: place + 1,
        dueDate: day,
        overdue: false,
        summary: {
          owed: money(owed),
          paid: money(paid),
          owedLateFee: money('0.00'),
          refundedInstallment: money(refunded),
        },
        events: [],
        ...more,
      };
    }),
  },
});

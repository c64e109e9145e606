import { useEffect, useEffectEvent, useRef } from 'react';
import { useSelector } from 'react-redux';
import type { OrderRecord } from '../../orders/store/records';
import { getOrderItemById, getOrderPaymentSchedulesState } from '../../orders/store/selectors';
import type { Instalments } from './ticks';

/** Hands over the order and what it owes each time that its instalments are read anew: it may be paid elsewhere, too. */
export function useNewReading(
  orderId: string | undefined,
  take: (order: OrderRecord, unpaid: Instalments) => void,
) {
  const order = useSelector(getOrderItemById(orderId));
  const { unpaidPaymentSchedule: unpaid } = useSelector(getOrderPaymentSchedulesState(orderId));
  const known = useRef(unpaid);
  const follow = useEffectEvent(take);

  useEffect(() => {
    if (!order || !unpaid || isSame(unpaid, known.current)) return;
    known.current = unpaid;
    follow(order, unpaid);
  }, [order, unpaid]);
}

const isSame = (one: Instalments, other?: Instalments | null) =>
  one.length === other?.length && one.every((each, place) => each === other[place]);

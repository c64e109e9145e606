import { useLayoutEffect, useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { getOrderRedesignV1Enabled } from '../../services/flags/store/selectors';
import { useIsLoading } from '../../services/loading/isLoading';
import { formatMoney } from '../../ui/format/money';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { DesignButton } from '../after-sales/DesignButton';
import { Page } from '../after-sales/Page';
import { RefundsPickerField } from '../after-sales/PickerField';
import * as actions from '../store/orphanedRefundsActions';
import type { OrphanOrderRecord, OrphanRefundRecord } from '../store/records';
import {
  getHasOrders,
  getHasSingleOrder,
  getHaveOrdersFailed,
  getIsAssigningRefund,
  getOrphanedOrders,
} from '../store/selectors';
import { RefundsOrphanSelectedOrder, RefundsOrphanSelectedRefund } from './summaries';
import { TintedPanel } from './TintedPanel';
import { useRefundEvent } from './useRefundEvent';

declare global {
  interface RouteParameters {
    refundsOrphanOrder: { refund: OrphanRefundRecord };
  }
}

const pickerItem = (order: OrphanOrderRecord) => ({
  key: order.id,
  value: order,
  label: t('orders.refunds.orphan.order.picker', {
    name: order.merchantName,
    amount: formatMoney(order.originalAmount),
  }),
});

/** Which order the refund belongs to. */
export function RefundsOrphanOrder({ refund }: ScreenProps<'refundsOrphanOrder'>) {
  const dispatch = useDispatch();
  const orders = useSelector(getOrphanedOrders);
  const hasOrders = useSelector(getHasOrders);
  const isAlone = useSelector(getHasSingleOrder);
  const isLoading = useIsLoading(actions.GET_ORPHANED_ORDERS_REQUEST);
  const isAssigning = useSelector(getIsAssigningRefund);
  const isRedesign = useSelector(getOrderRedesignV1Enabled);
  const logSubmit = useRefundEvent('Pressed - Orphan Refund Submit');
  const [picked, setPicked] = useState<OrphanOrderRecord>();
  // The choice ends with the list that it was made from.
  const order = isAlone ? orders[0] : orders.find((each) => each === picked);

  // Before the first picture, which would show the orders of the refund before.
  useLayoutEffect(() => {
    dispatch(actions.getOrphanedOrders(refund.id));
  }, [dispatch, refund]);

  function submit() {
    if (!order) return;
    // First: the result's screen waits for the answer.
    dispatch(actions.navigateToOrphanedResult(refund.schemeMerchantName));
    dispatch(actions.finaliseOrphanedOrder(order.id, refund.id));
    logSubmit();
  }

  if (isLoading) return <Page isLoading />;
  return (
    <Page
      title={t('orders.refunds.orphan.order.title')}
      subtitle={t('orders.refunds.orphan.order.subtitle')}
      footer={
        hasOrders && (
          <DesignButton
            isRedesign={isRedesign}
            I18nId="orders.refunds.orphan.order.cta"
            disabled={!order || isAssigning}
            onPress={submit}
          />
        )
      }
    >
      <View style={atoms.mt3}>
        <RefundsOrphanSelectedRefund refund={refund} />
      </View>
      {hasOrders ? (
        <RefundsPickerField
          items={orders}
          selected={order}
          pickerItem={pickerItem}
          placeholder={t('orders.refunds.orphan.order.placeholder')}
          onSelected={setPicked}
        />
      ) : (
        <NoOrders />
      )}
      {order && (
        <TintedPanel>
          <RefundsOrphanSelectedOrder order={order} />
        </TintedPanel>
      )}
    </Page>
  );
}

/** Only the service's answer may promise the money back. */
function NoOrders() {
  const hasFailed = useSelector(getHaveOrdersFailed);
  return (
    <TintedPanel>
      <TLText
        I18nId={
          hasFailed ? 'orders.refunds.orphan.error.title' : 'orders.refunds.orphan.order.noResults'
        }
        style={[atoms.f5, atoms.b]}
      />
      {hasFailed && <TLText I18nId="orders.refunds.orphan.error.text" style={atoms.f5} />}
    </TintedPanel>
  );
}

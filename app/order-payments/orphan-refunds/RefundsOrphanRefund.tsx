import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { t } from '../../i18n/translator';
import { getOrderRedesignV1Enabled } from '../../services/flags/store/selectors';
import { useIsLoading } from '../../services/loading/isLoading';
import { formatMoney } from '../../ui/format/money';
import { DesignButton } from '../after-sales/DesignButton';
import { Page } from '../after-sales/Page';
import { RefundsPickerField } from '../after-sales/PickerField';
import {
  GET_ORPHANED_REFUNDS_REQUEST,
  navigateToOrphanedOrders,
} from '../store/orphanedRefundsActions';
import type { OrphanRefundRecord } from '../store/records';
import { getHasSingleRefund, getOrphanedRefunds } from '../store/selectors';
import { RefundsOrphanSelectedRefund } from './summaries';
import { TintedPanel } from './TintedPanel';

const pickerItem = (refund: OrphanRefundRecord) => ({
  key: refund.id,
  value: refund,
  label: t('orders.refunds.orphan.refund.picker', {
    name: refund.schemeMerchantName,
    amount: formatMoney(refund.refundAmount),
  }),
});

/** Which refund is to be matched. */
export function RefundsOrphanRefund() {
  const dispatch = useDispatch();
  const refunds = useSelector(getOrphanedRefunds);
  const isAlone = useSelector(getHasSingleRefund);
  const isLoading = useIsLoading(GET_ORPHANED_REFUNDS_REQUEST);
  const isRedesign = useSelector(getOrderRedesignV1Enabled);
  const [picked, setPicked] = useState<OrphanRefundRecord>();
  // A list of one doesn't open.
  const refund = isAlone ? refunds[0] : refunds.find(({ id }) => id === picked?.id);

  return (
    <Page
      title={t('orders.refunds.orphan.refund.title')}
      subtitle={t('orders.refunds.orphan.refund.subtitle')}
      isLoading={isLoading}
      footer={
        <DesignButton
          isRedesign={isRedesign}
          I18nId="orders.refunds.orphan.refund.cta"
          disabled={!refund}
          onPress={() => refund && dispatch(navigateToOrphanedOrders(refund))}
        />
      }
    >
      <RefundsPickerField
        items={refunds}
        selected={refund}
        pickerItem={pickerItem}
        placeholder={t('orders.refunds.orphan.refund.placeholder')}
        onSelected={setPicked}
      />
      {refund && (
        <TintedPanel>
          <RefundsOrphanSelectedRefund refund={refund} />
        </TintedPanel>
      )}
    </Page>
  );
}

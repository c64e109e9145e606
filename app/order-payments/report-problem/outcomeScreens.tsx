/*
 * Shows how a problem report ended, with one page for a received report and one for a failed one.
 * Both take only the order's id from the route and share a footer button that opens that order by
 * its id instead of going back a step. The failure page adds a hint with a link that dispatches
 * the action for the help center.
 */
import { useDispatch } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { openOrder } from '../../orders/openOrder';
import { showHelpCenter } from '../../services/helpdesk/actions';
import { Paragraph } from '../../ui/text/Paragraph';
import { UnderlinedLink } from '../../ui/text/UnderlinedLink';
import { DesignButton } from '../after-sales/DesignButton';
import { Page } from '../after-sales/Page';

declare global {
  interface RouteParameters {
    reportResult: { orderId: string };
    reportFailure: { orderId: string };
  }
}

export const ReportResult = ({ orderId }: ScreenProps<'reportResult'>) => (
  <Page
    title={t('orders.reportProblem.received')}
    subtitle={t('orders.reportProblem.receivedHint')}
    footer={<BackToOrder I18nId="orders.reportProblem.done" orderId={orderId} />}
  />
);

export function ReportFailure({ orderId }: ScreenProps<'reportFailure'>) {
  const dispatch = useDispatch();
  return (
    <Page
      title={t('orders.reportProblem.failure')}
      footer={<BackToOrder I18nId="orders.reportProblem.back" orderId={orderId} />}
    >
      <Paragraph I18nId="orders.reportProblem.failureHint">
        <UnderlinedLink
          I18nId="orders.reportProblem.failureHint2"
          onPress={() => dispatch(showHelpCenter())}
        />
        {t('orders.reportProblem.failureHint3')}
      </Paragraph>
    </Page>
  );
}

/**
 * Declared below its users, which works because they read it only when they render, after the
 * module has loaded.
 */
const BackToOrder = ({ I18nId, orderId }: { I18nId: string; orderId: string }) => (
  <DesignButton isRedesign I18nId={I18nId} onPress={() => openOrder(orderId)} />
);

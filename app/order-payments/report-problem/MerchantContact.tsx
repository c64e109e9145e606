/*
 * Asks whether the merchant has been contacted before a report goes on. Going on opens the upload
 * of photos with the same order; cancelling returns to the screen before. Either answer is logged
 * as a step of that order.
 */
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import type { OrderRecord } from '../../orders/store/records';
import { UnderlinedLink } from '../../ui/text/UnderlinedLink';
import { atoms } from '../../ui/theme/theme';
import { DesignButton } from '../after-sales/DesignButton';
import { Page } from '../after-sales/Page';
import { logStep } from './logStep';

declare global {
  interface RouteParameters {
    merchantContact: { order: OrderRecord };
  }
}

export function MerchantContact({ order, navigation }: ScreenProps<'merchantContact'>) {
  // The order travels in the route's params, and the next screen needs it to pass on to the
  // description.
  function goOn() {
    navigation.navigate('uploadContainer', { order });
    logStep(order, 'Confirmed contact merchant');
  }
  function cancel() {
    navigation.goBack();
    logStep(order, "Haven't contacted merchant");
  }
  return (
    <Page
      title={t('orders.reportProblem.merchantQuestion')}
      subtitle={t('orders.reportProblem.merchantHint')}
      footer={
        <>
          <DesignButton isRedesign I18nId="orders.reportProblem.continue" onPress={goOn} />
          <UnderlinedLink
            I18nId="orders.reportProblem.cancel"
            style={[atoms.f5, atoms.b, atoms.asc, atoms.pa3]}
            onPress={cancel}
          />
        </>
      }
    />
  );
}

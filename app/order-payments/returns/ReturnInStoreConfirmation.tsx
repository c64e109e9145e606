/*
 * Ends the path of a return in a shop with a confirming text, a help line and a button that opens
 * the order by its id.
 */
import { useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { openOrder } from '../../orders/openOrder';
import { getOrderRedesignV1Enabled } from '../../services/flags/store/selectors';
import { DesignButton } from '../after-sales/DesignButton';
import { Page } from '../after-sales/Page';
import { HelpLine } from './HelpLine';
import type { ReturnParams } from './ReturnParams';

declare global {
  interface RouteParameters {
    returnInStoreConfirmation: ReturnParams;
  }
}

/** The service hears of such a return from the shop: nothing is sent. */
export function ReturnInStoreConfirmation({ order }: ScreenProps<'returnInStoreConfirmation'>) {
  // The look comes from the flag in the store, although the route carries isOrderRedesignEnabled
  // as well. The steps before this one use the route's value, so the two can differ if the flag
  // changes on the way.
  const isRedesign = useSelector(getOrderRedesignV1Enabled);
  return (
    <Page
      title={t('orders.return.returnInStoreSuccess.title')}
      subtitle={t('orders.return.returnInStoreSuccess.description')}
      footer={
        <DesignButton
          isRedesign={isRedesign}
          I18nId="orders.return.returnInStoreSuccess.cta"
          onPress={() => openOrder(order.id)}
        />
      }
    >
      <HelpLine texts="orders.return.returnInStoreSuccess" />
    </Page>
  );
}

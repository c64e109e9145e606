/*
 * Starts a return by settling how the goods go back. The consumer's country and the kind of order
 * decide what is offered: a mail-only country gets a single button, while others get a row for
 * mail and, where shops take the order, one for the shop. The mail path passes its own parameters
 * on to the next screen; the shop path is left to useReturnInStore.
 */
import { useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { orderUtils } from '../../orders/store/orderUtils';
import { useReturnInStore } from '../../orders/useReturnInStore';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { eventName } from '../../services/analytics/eventName';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { Paragraph } from '../../ui/text/Paragraph';
import { atoms } from '../../ui/theme/theme';
import { ChoiceRow } from '../after-sales/ChoiceRow';
import { DesignButton } from '../after-sales/DesignButton';
import { Page } from '../after-sales/Page';
import type { ReturnParams } from './ReturnParams';
import { useViewedEvent } from './useViewedEvent';

declare global {
  interface RouteParameters {
    returnOrder: ReturnParams;
  }
}

const mailOnlyCountries = ['GB', 'CA'];

/** How the goods go back. */
export function ReturnOrder({
  order,
  isOrderRedesignEnabled,
  navigation,
}: ScreenProps<'returnOrder'>) {
  const isMailOnly = mailOnlyCountries.includes(useSelector(getCountryCode));
  const returnInStore = useReturnInStore(order);
  // For a ghost card order both the shop row and the paragraph text2 drop out, leaving the
  // question and the mail row.
  const isTakenInShops = !orderUtils.isGhostCardOrder(order);
  useViewedEvent('Returning an order', isOrderRedesignEnabled);

  // Both layouts use this, so going by mail logs the same event from the button and from the row.
  function returnByMail() {
    navigation.navigate('returnByMail', { order, isOrderRedesignEnabled });
    ProductAnalytics.logEvent(eventName('Order - Returning by mail', isOrderRedesignEnabled));
  }

  const titles = { title: t('orders.return.title'), subtitle: t('orders.return.text1') };
  // This return stands below all the hooks, since React needs them called in the same order at
  // each render. For a consumer in GB it ends here, and isTakenInShops plays no part.
  if (isMailOnly) {
    const button = (
      <DesignButton
        isRedesign={isOrderRedesignEnabled}
        I18nId="orders.return.continue"
        onPress={returnByMail}
      />
    );
    return <Page {...titles} footer={button} />;
  }
  return (
    <Page {...titles}>
      {isTakenInShops && <Paragraph I18nId="orders.return.text2" />}
      <Paragraph I18nId="orders.return.question" style={[atoms.b, atoms.mt4]} />
      <ChoiceRow I18nId="orders.return.returningByMail" onPress={returnByMail} />
      {isTakenInShops && (
        <ChoiceRow I18nId="orders.return.returningInStore" onPress={returnInStore} />
      )}
    </Page>
  );
}

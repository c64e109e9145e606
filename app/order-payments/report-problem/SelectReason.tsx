/*
 * Offers two reasons why the goods never came, and either leads to the question about the
 * merchant. The reason goes into the store, while the order goes along in the route's params.
 */
import { useDispatch } from 'react-redux';
import type { Action } from 'redux';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import type { OrderRecord } from '../../orders/store/records';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { ChoiceRow } from '../after-sales/ChoiceRow';
import { Page } from '../after-sales/Page';
import { merchantCancelled, outOfStock } from '../store/reportProblemActions';

declare global {
  interface RouteParameters {
    selectReason: { order: OrderRecord };
  }
}

/** Why the goods of a single-use-card order never came. */
export function SelectReason({ order, navigation }: ScreenProps<'selectReason'>) {
  const dispatch = useDispatch();
  // Takes a ready action, so both rows share one path: store the reason, move on, log. The event
  // doesn't say which reason was chosen.
  function choose(reason: Action) {
    dispatch(reason);
    navigation.navigate('merchantContact', { order });
    ProductAnalytics.logEvent('Order - Report Problem Single Use Card Continue Button');
  }
  return (
    <Page title={t('orders.reportProblem.why')}>
      <ChoiceRow I18nId="orders.reportProblem.outOfStock" onPress={() => choose(outOfStock())} />
      <ChoiceRow
        I18nId="orders.reportProblem.merchantCancelled"
        onPress={() => choose(merchantCancelled())}
      />
    </Page>
  );
}

import type { NavigationOf } from '../../base/navigation/table';
import { dispatch } from '../../base/workflows/dispatch';
import { checkScannedCard } from '../../payment-methods/store/actions';
import { verificationScanner } from '../../platform/verificationScanner';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { recordError } from '../../services/reporting/errors';

/** A card that is read goes to the service, and the result takes the route's place. False without a scanner that works. */
export async function scanCard(navigation: Pick<NavigationOf, 'replace'>) {
  ProductAnalytics.logEvent('Scan Payment Clicked');
  try {
    if (!(await verificationScanner.isSupported())) return false;
    const { action, payload } = await verificationScanner.scan();
    if (action === 'scanned') {
      dispatch(checkScannedCard(payload ?? {}));
      navigation.replace('cardScanResult');
    }
    return true;
  } catch (error) {
    recordError(error);
    return false;
  }
}

import { useSelector } from 'react-redux';
import { settings } from '../../base/settings';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { atoms } from '../../ui/theme/theme';
import { TLWebView } from '../../ui/webview/TLWebView';

declare global {
  interface RouteParameters {
    /** Not read: one article covers every reason. */
    purchaseDeclineWebView: { reason?: unknown };
  }
}

const purchaseDeclineArticleByCountry = {
  AU: { site: 'help', path: '/hc/en-au/articles/217425986-Why-is-my-order-being-declined-' },
  GB: { site: 'ukHelp', path: '/hc/en-gb/articles/360026691131-Why-is-my-order-being-declined-' },
  NZ: { site: 'help', path: '/hc/en-nz/articles/217425986-Why-is-my-order-being-declined-' },
  US: { site: 'help', path: '/hc/en-us/articles/217425986-Why-is-my-order-being-declined-' },
} as const;

export function PurchaseDeclineWebView() {
  const country = useSelector(getCountryCode) as keyof typeof purchaseDeclineArticleByCountry;
  // Canada has no article of its own.
  const { site, path } =
    purchaseDeclineArticleByCountry[country] ?? purchaseDeclineArticleByCountry.US;
  return (
    <SafeAreaView edges={['bottom']} style={[atoms.flx_i, atoms.bg_white]}>
      <TLWebView
        hideBack
        showClose
        options={[{ name: '', url: settings.legalHosts[site] + path }]}
      />
    </SafeAreaView>
  );
}

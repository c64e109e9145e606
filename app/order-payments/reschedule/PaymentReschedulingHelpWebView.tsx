/*
 * Shows the help page from the settings in a web view with a close button in place of a back
 * button; FaqLink leads here.
 */
import { View } from 'react-native';
import { settings } from '../../base/settings';
import { t } from '../../i18n/translator';
import { atoms } from '../../ui/theme/theme';
import { TLWebView } from '../../ui/webview/TLWebView';

export const PaymentReschedulingHelpWebView = () => (
  <View style={[atoms.flx_i, atoms.bg_white]}>
    <TLWebView
      hideBack
      showClose
      options={[
        { name: t('orders.paymentRescheduleContainer.faq'), url: settings.legalHosts.help },
      ]}
    />
  </View>
);

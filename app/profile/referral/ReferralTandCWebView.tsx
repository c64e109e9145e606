/*
 * Opens the referral terms for the consumer's country in a web view that can be closed but shows
 * no back button.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { settings } from '../../base/settings';
import { atoms } from '../../ui/theme/theme';
import { TLWebView } from '../../ui/webview/TLWebView';
import { getCountryCode } from '../store/consumerSelectors';

/** The terms exist in English alone, also in Canada. */
export function ReferralTandCWebView() {
  const countryCode = useSelector(getCountryCode);
  const site = countryCode === 'GB' ? settings.legalHosts.uk : settings.legalHosts.main;
  // The country goes into the path as it is: 'GB' gives `/en-GB/refer-terms` on the uk host, 'CA'
  // gives `/en-CA/refer-terms` on the main one.
  const url = `${site}/en-${countryCode}/refer-terms`;
  return (
    <View style={[atoms.flx_i, atoms.bg_white]}>
      <TLWebView hideBack showClose options={[{ name: 'Referral T&Cs', url }]} />
    </View>
  );
}

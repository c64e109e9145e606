import { useEffect } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { getLogHardshipPaymentEvent } from '../../../profile/store/consumerFlagSelectors';
import { getCountryCode } from '../../../profile/store/consumerSelectors';
import { ProductAnalytics } from '../../../services/analytics/ProductAnalytics';
import { openLinkingURL } from '../../../shell/links/openLinkingURL';
import { TLButton } from '../../../ui/buttons/TLButton';
import { TLText } from '../../../ui/text/TLText';
import { atoms } from '../../../ui/theme/theme';
import { getPortalPage } from '../shared/getPortalPage';

/** Under a payment arrangement nothing is paid in the app: the portal shows the instalments. */
export function InternalHardshipNotice() {
  const logsEvents = useSelector(getLogHardshipPaymentEvent);
  const country = useSelector(getCountryCode);

  useEffect(() => {
    if (logsEvents) ProductAnalytics.logEvent('Viewed - Hardship Payment');
  }, [logsEvents]);

  function openPortal() {
    if (logsEvents) ProductAnalytics.logEvent('Clicked - Hardship Payment Schedule');
    openLinkingURL({ url: getPortalPage(country) });
  }

  return (
    <View style={[atoms.flx_i, atoms.jcc, atoms.ph4]}>
      <TLText I18nId="orders.internalHardship.contentText1" style={paragraph} />
      <TLText I18nId="orders.internalHardship.contentText2" style={paragraph} />
      <TLButton fullWidth I18nId="orders.internalHardship.buttonText" onPress={openPortal} />
    </View>
  );
}

const paragraph = [atoms.f5, atoms.tc, atoms.mb4];

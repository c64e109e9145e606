import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { getLogHardshipPaymentEvent } from '../../../profile/store/consumerFlagSelectors';
import { getCountryCode } from '../../../profile/store/consumerSelectors';
import { ProductAnalytics } from '../../../services/analytics/ProductAnalytics';
import { openLinkingURL } from '../../../shell/links/openLinkingURL';
import { TLButton } from '../../../ui/buttons/TLButton';
import { TLText } from '../../../ui/text/TLText';
import { rounded } from '../../../ui/theme/rounded';
import { atoms } from '../../../ui/theme/theme';
import { getPortalPage } from './getPortalPage';

/** Under a payment arrangement nothing is paid in the app: the portal shows the instalments. */
export function HardshipNoticeV2() {
  const logsEvents = useSelector(getLogHardshipPaymentEvent);
  const country = useSelector(getCountryCode);

  useEffect(() => {
    if (logsEvents) ProductAnalytics.logEvent('Viewed - Hardship Payment - V2');
  }, [logsEvents]);

  function openPortal() {
    if (logsEvents) ProductAnalytics.logEvent('Clicked - Hardship Payment Schedule - V2');
    openLinkingURL({ url: getPortalPage(country) });
  }

  return (
    <>
      <TLText I18nId="orders.internalHardship.contentText1" style={[atoms.f5, atoms.mb3]} />
      <TLText I18nId="orders.internalHardship.contentText2" style={[atoms.f5, atoms.mb4]} />
      <TLButton
        fullWidth
        I18nId="orders.internalHardship.buttonText"
        style={rounded(16)}
        textStyle={[atoms.f5, atoms.b]}
        onPress={openPortal}
      />
    </>
  );
}

import { useSelector } from 'react-redux';
import { useOpenDocument } from '../../i18n/legal/useOpenDocument';
import { t } from '../../i18n/translator';
import { getRegistrationRedesignV1Enabled } from '../../services/flags/store/selectors';
import { TLText } from '../../ui/text/TLText';
import { UnderlinedLink } from '../../ui/text/UnderlinedLink';
import { atoms } from '../../ui/theme/theme';

const text = (piece: number) => t(`idCheck.auCreditHeader.hardIdFooter${piece}`);

/** What the consumer agrees to by submitting a document. */
export function HardIdFooter() {
  const open = useOpenDocument();
  const look = useSelector(getRegistrationRedesignV1Enabled) ? [atoms.f7, atoms.gray40] : atoms.f8;
  return (
    <TLText style={[look, atoms.mv3]}>
      {text(1)}
      <UnderlinedLink style={look} onPress={() => open('termsWebView')}>
        {text(2)}
      </UnderlinedLink>
      {text(3)}
      <UnderlinedLink style={look} onPress={() => open('privacyWebView')}>
        {text(4)}
      </UnderlinedLink>
      {text(5)}
    </TLText>
  );
}

import { useSelector } from 'react-redux';
import { useNavigation } from '../../base/navigation/useNavigation';
import { t } from '../../i18n/translator';
import { getRegistrationRedesignV1Enabled } from '../../services/flags/store/selectors';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLCloseButton } from '../../ui/iconButtons/TLCloseButton';
import { Paragraph } from '../../ui/text/Paragraph';
import { TLHeader } from '../../ui/text/TLHeader';
import { atoms } from '../../ui/theme/theme';
import { Page } from '../shared/Page';
import { SkipLink } from '../shared/SkipLink';
import { useLeaveIdCheck } from '../shared/useLeaveIdCheck';
import { useShowIdCheckHelp } from '../shared/useShowIdCheckHelp';

const text = (key: string) => t(`idCheck.auCreditHeader.${key}`);

/** The service has given up: a photo of a document goes to the help centre. */
export function AuIdCheckFailed() {
  const navigation = useNavigation();
  const isRedesigned = useSelector(getRegistrationRedesignV1Enabled);
  const { leaveUnverified } = useLeaveIdCheck();
  const showHelp = useShowIdCheckHelp();

  const foot = isRedesigned ? (
    <>
      <TLButton
        I18nId="idCheck.idCheckFailed.submit"
        onPress={() => navigation.navigate('idCheckVerifyAccountWebView')}
      />
      <SkipLink onPress={leaveUnverified} />
    </>
  ) : (
    <>
      <TLButton onPress={showHelp}>{text('submit')}</TLButton>
      <TLButton type="secondary" style={atoms.mt3} onPress={leaveUnverified}>
        {text('later')}
      </TLButton>
    </>
  );
  return (
    <Page foot={foot}>
      <TLCloseButton onPress={leaveUnverified} />
      <TLHeader style={atoms.mt4}>{text('failedHeader')}</TLHeader>
      <Paragraph>{text('failedInstruction')}</Paragraph>
    </Page>
  );
}

import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { t } from '../../i18n/translator';
import { showAlert } from '../../platform/alert';
import { TLTabHeader } from '../../ui/tabs/TLTabHeader';
import { Paragraph } from '../../ui/text/Paragraph';
import { TLBlueLink } from '../../ui/text/TLBlueLink';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { TLHeader } from '../../ui/text/TLHeader';
import { atomSizes, atoms } from '../../ui/theme/theme';
import { Page } from '../shared/Page';
import { useShowIdCheckHelp } from '../shared/useShowIdCheckHelp';
import type { DocumentKind } from '../store/records';
import { getErrorMessage, getIsPosting } from '../store/selectors';
import { BureauHint } from './BureauHint';
import { GovernmentIdForm, type KeptForForms } from './GovernmentIdForm';

interface Props extends KeptForForms {
  tab: DocumentKind;
  onTabChange: (tab: DocumentKind) => void;
  onSkip: () => void;
}

const tabs: DocumentKind[] = ['driverLicence', 'medicare', 'passport'];
const text = (key: string) => t(`idCheck.auCreditHeader.${key}`);

/** A tab for each document, whether the service has it already or not. */
export function ClassicGovernmentIdView({ tab, onTabChange, onSkip, ...kept }: Props) {
  const isPosting = useSelector(getIsPosting);
  const errorMessage = useSelector(getErrorMessage);
  const showHelp = useShowIdCheckHelp();

  const askBeforeSkip = () =>
    showAlert(text('alert.title'), text('alert.message'), [
      { text: text('alert.cancel'), style: 'cancel' },
      { text: text('alert.skip'), onPress: onSkip },
    ]);

  return (
    <Page isLoading={isPosting} foot={<BureauHint />}>
      <View style={[atoms.asfe, atoms.mb2]}>
        <TLBlueLink I18nId="idCheck.biometric.skip" style={atoms.ttu} onPress={askBeforeSkip} />
      </View>
      <TLHeader>{t('idCheck.title')}</TLHeader>
      <Paragraph style={atoms.mb3}>
        {text('hardIdHint1')}
        <TLBlueLink nested style={atoms.f5} onPress={showHelp}>
          {text('hardIdHint2')}
        </TLBlueLink>
        {text('hardIdHint3')}
      </Paragraph>
      {errorMessage ? <TLErrorText>{errorMessage}</TLErrorText> : null}
      <TLTabHeader
        style={fullWidth}
        options={tabs.map((kind) => ({
          name: t(`idCheck.idCheckForm.tabOptions.${kind}`),
          selected: kind === tab,
          onPress: () => onTabChange(kind),
        }))}
      />
      <GovernmentIdForm {...kept} kind={tab} />
    </Page>
  );
}

const fullWidth = { marginLeft: -atomSizes.pa4, marginRight: -atomSizes.pa4 };

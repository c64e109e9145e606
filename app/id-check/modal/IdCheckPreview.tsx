/*
 * Introduces the check before the form is shown, with wording that depends on the country and a
 * link to help. It holds no state: the buttons and links run the callbacks it was given.
 */
import { View } from 'react-native';
import { t } from '../../i18n/translator';
import { TLButton } from '../../ui/buttons/TLButton';
import { Paragraph } from '../../ui/text/Paragraph';
import { TLBlueLink } from '../../ui/text/TLBlueLink';
import { TLHeader } from '../../ui/text/TLHeader';
import { atoms } from '../../ui/theme/theme';
import { SkipLink } from '../shared/SkipLink';

interface Props {
  showSkipLink: boolean;
  /**
   * Becomes part of a translation key: 'NZ' looks up idCheck.idCheckPreview.verification_NZ, and a
   * country without its own entry gets idCheck.idCheckPreview.verification.
   */
  countryCode: string;
  onContinue: () => void;
  /**
   * Reached through the skip link alone, so it can't run from here while showSkipLink is false.
   */
  onClose: () => void;
  showHelp: () => void;
}

const scope = 'idCheck.idCheckPreview';

/** Why the app asks, before it asks. */
export const IdCheckPreview = ({
  showSkipLink,
  countryCode,
  onContinue,
  onClose,
  showHelp,
}: Props) => (
  <View style={[atoms.ph4, atoms.pb4]}>
    <TLHeader>{t('idCheck.title')}</TLHeader>
    <Paragraph testID="idDescription" I18nId={`${scope}.description`} />
    <Paragraph testID="verificationText">
      {t(`${scope}.verification_${countryCode}`, {
        defaults: [{ scope: `${scope}.verification` }],
      })}
    </Paragraph>
    <Paragraph testID="helpText" I18nId={`${scope}.help1`}>
      <TLBlueLink nested I18nId={`${scope}.help2`} style={atoms.f5} onPress={showHelp} />
      {t(`${scope}.help3`)}
    </Paragraph>
    <TLButton I18nId={`${scope}.continue`} style={atoms.mt4} onPress={onContinue} />
    {showSkipLink && <SkipLink onPress={onClose} />}
  </View>
);

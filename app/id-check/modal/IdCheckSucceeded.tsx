/*
 * Thanks the consumer once the check has passed and offers a single button. It neither navigates
 * nor touches the store, so what happens next is up to the onContinue it receives, finishAndGoBack
 * in the case of IdCheckModal.
 */
import { View } from 'react-native';
import { t } from '../../i18n/translator';
import { CheckIcon } from '../../icons/IconIndex';
import { TLButton } from '../../ui/buttons/TLButton';
import { Paragraph } from '../../ui/text/Paragraph';
import { TLHeader } from '../../ui/text/TLHeader';
import { atoms } from '../../ui/theme/theme';

export const IdCheckSucceeded = ({ onContinue }: { onContinue: () => void }) => (
  <View style={[atoms.flx_i, atoms.pa4, atoms.pv5]}>
    <TLHeader>{t('idCheck.idCheckSucceeded.thankyou')}</TLHeader>
    <Paragraph I18nId="idCheck.idCheckSucceeded.verified" />
    <View style={[atoms.flx_i, atoms.aic, atoms.jcc]}>
      <CheckIcon size={150} />
    </View>
    <TLButton I18nId="idCheck.idCheckSucceeded.continue" onPress={onContinue} />
  </View>
);

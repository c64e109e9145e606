import { useState } from 'react';
import { View } from 'react-native';
import { t } from '../../i18n/translator';
import { showAlert } from '../../platform/alert';
import { TLButton } from '../../ui/buttons/TLButton';
import { securityCodeLengthOf } from '../../ui/cards/paymentCardFormat';
import { TLCodeInput } from '../../ui/codes/TLCodeInput';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';

export function PreApprovalCvvEntry({
  brand,
  onSubmit,
}: {
  brand?: string;
  onSubmit: (code: string) => void;
}) {
  const [code, setCode] = useState('');

  function submit() {
    if (code) onSubmit(code);
    else
      showAlert(
        t('preApprovals.cvvEntry.alert.cvvRequired'),
        t('preApprovals.cvvEntry.alert.enterSelectedBelow'),
      );
  }

  return (
    <View style={[atoms.ph3, atoms.pv2]}>
      <TLText style={[atoms.f5, atoms.tc]} I18nId="preApprovals.cvvEntry.pleaseEnterCvv" />
      <TLCodeInput
        autoFocus
        value={code}
        codeLength={securityCodeLengthOf(brand)}
        style={[atoms.asc, atoms.mb3]}
        handleChange={setCode}
      />
      <TLButton
        accessibilityLabel="continue"
        I18nId="preApprovals.cvvEntry.continue"
        onPress={submit}
      />
    </View>
  );
}

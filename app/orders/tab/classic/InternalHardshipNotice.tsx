import { View } from 'react-native';
import { TLButton } from '../../../ui/buttons/TLButton';
import { TLText } from '../../../ui/text/TLText';
import { atoms } from '../../../ui/theme/theme';
import { usePaymentPortal } from '../shared/usePaymentPortal';

/** Under a payment arrangement nothing is paid in the app: the portal shows the instalments. */
export function InternalHardshipNotice() {
  const openPortal = usePaymentPortal('');
  return (
    <View style={[atoms.flx_i, atoms.jcc, atoms.ph4]}>
      <TLText I18nId="orders.internalHardship.contentText1" style={paragraph} />
      <TLText I18nId="orders.internalHardship.contentText2" style={paragraph} />
      <TLButton fullWidth I18nId="orders.internalHardship.buttonText" onPress={openPortal} />
    </View>
  );
}

const paragraph = [atoms.f5, atoms.tc, atoms.mb4];

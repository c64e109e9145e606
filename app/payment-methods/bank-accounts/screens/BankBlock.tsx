/*
 * Shows a bank's logo, name and web address in one row.
 */
import { Image, View } from 'react-native';
import { TLText } from '../../../ui/text/TLText';
import { atoms } from '../../../ui/theme/theme';
import { BANK_LOGO_SIZE, base64ToImg } from '../bankAccountConstants';
import type { BankInstitution } from '../store/records';

/**
 * The outer square is drawn even without a logo, so the texts keep their place. The logo is
 * expected as bare base64 data, which base64ToImg labels as PNG.
 */
export const BankBlock = ({ bank: { name, url, logo } }: { bank: BankInstitution }) => (
  <View style={[atoms.flx_row, atoms.aic, atoms.mb4]}>
    <View style={square}>
      {logo ? <Image source={{ uri: base64ToImg(logo) }} style={square} /> : null}
    </View>
    <View style={[atoms.flx_i, atoms.ml3]}>
      <TLText style={[atoms.f5, atoms.b]}>{name}</TLText>
      <TLText style={[atoms.f6, atoms.gray40]}>{url}</TLText>
    </View>
  </View>
);

const square = { width: BANK_LOGO_SIZE, height: BANK_LOGO_SIZE };

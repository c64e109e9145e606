/*
 * Explains the scanning of a code with a drawing, the logo, a line of text and a button that goes
 * back. The sheet's own close button is switched off, so the button at the foot is the one way out
 * that is drawn here.
 */
import { View } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import type { ScreenProps } from '../../base/navigation/table';
import { TLLogo } from '../../ui/brand/TLLogo';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLModalWrapper } from '../../ui/modals/TLModalWrapper';
import { TLText } from '../../ui/text/TLText';
import { atoms, palette } from '../../ui/theme/theme';
import { QrPicture } from '../QrPicture';

/**
 * The picture is centred by its numbers: 25 + 110 + 25 = 160, so another size needs other offsets.
 * The corners run from 2 to 158, which leaves room for half of their stroke of 3.
 */
export const QrCodeHelpModal = ({ navigation }: ScreenProps) => (
  <TLModalWrapper showCloseButton={false} style={atoms.bg_primary}>
    <View style={[atoms.aic, atoms.pt4]}>
      <Svg width={160} height={160} fill="none">
        <Path
          d="M2 32V14A12 12 0 0 1 14 2h18M128 2h18a12 12 0 0 1 12 12v18M158 128v18a12 12 0 0 1-12 12h-18M32 158H14a12 12 0 0 1-12-12v-18"
          stroke={palette.black}
          strokeWidth={3}
          strokeLinecap="round"
        />
        <QrPicture x={25} y={25} size={110} />
      </Svg>
      <TLLogo style={[atoms.w_60, atoms.mt4]} />
    </View>
    <TLText
      accessibilityRole="header"
      style={[atoms.f5, atoms.tc, atoms.mh4, atoms.mv3]}
      I18nId="qrCode.helpModal.info"
    />
    <TLButton
      type="transparent-dark"
      I18nId="qrCode.helpModal.close"
      style={atoms.ma3}
      onPress={navigation.goBack}
    />
  </TLModalWrapper>
);

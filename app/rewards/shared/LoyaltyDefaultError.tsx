/*
 * Shows an error message beside a refresh button. It holds no state: the caller decides when it
 * appears and what `onPress` asks for again.
 */
import { TouchableOpacity, View } from 'react-native';
import { t } from '../../i18n/translator';
import { AlertText } from '../../ui/text/AlertText';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';

interface Props {
  onPress: () => void;
  /**
   * An empty string counts as missing and gives way to the default text.
   */
  errorMessage?: string;
  /**
   * Changes the ground of the box only; text and button keep their colours.
   */
  onDarkBackground?: boolean;
}

export const LoyaltyDefaultError = ({ onPress, errorMessage, onDarkBackground }: Props) => (
  <View
    style={[box, onDarkBackground ? atoms.bg_whiteTransparent20 : atoms.bg_accessory5Transparent5]}
  >
    <AlertText style={[atoms.flx_i, atoms.f6, atoms.b, atoms.accessory5]}>
      {errorMessage || t('loyaltyV2.defaultError.defaultErrorMessage')}
    </AlertText>
    <TouchableOpacity accessibilityRole="button" style={button} onPress={onPress}>
      <TLText
        I18nId="loyaltyV2.defaultError.refreshButtonText"
        style={[atoms.f6, atoms.b, atoms.white]}
      />
    </TouchableOpacity>
  </View>
);

/**
 * The minimum height lets the box grow with a longer message, which wraps in the space the button
 * leaves.
 */
const box = [atoms.flx_row, atoms.aic, atoms.pa3, atoms.br4, { minHeight: 80 }];
const button = [atoms.bg_accessory5, atoms.br3, atoms.ph3, atoms.pv2, atoms.ml3];

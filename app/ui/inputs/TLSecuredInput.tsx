/*
 * Adds a text button that switches the masking to the underlined, validated field, and a strength
 * meter on request. The caller holds the password, and the masking is the state kept here.
 */
import { useState } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { t } from '../../i18n/translator';
import { TLText } from '../text/TLText';
import { TouchArea } from '../theme/TouchArea';
import { atoms } from '../theme/theme';
import { TLPasswordStrengthMeter } from './TLPasswordStrengthMeter';
import { TLValidatedInput, type TLValidatedInputProps } from './TLValidatedInput';

interface Props extends TLValidatedInputProps {
  /** For a password that is being chosen. */
  showPasswordStrengthMeter?: boolean;
}

/** An underlined field for a password, which "SHOW" makes readable. */
export function TLSecuredInput({ value, showPasswordStrengthMeter = false, ...rest }: Props) {
  const [isMasked, setIsMasked] = useState(true);
  // The button goes when the field is emptied, but `isMasked` stays as it was: after "SHOW" and
  // clearing, the next password is readable from its first letter. `rest` can override
  // `autoComplete` and `secureTextEntry`, but not `value`.
  return (
    <View>
      <TLValidatedInput
        autoComplete={showPasswordStrengthMeter ? 'new-password' : 'current-password'}
        secureTextEntry={isMasked}
        {...rest}
        value={value}
      >
        {value ? (
          <TouchableOpacity accessibilityRole="button" onPress={() => setIsMasked(!isMasked)}>
            <TouchArea hitSlop={10} />
            <TLText style={[atoms.f6, atoms.darkGray]}>
              {t(`sharedComponents.securedInput.${isMasked ? 'show' : 'hide'}`)}
            </TLText>
          </TouchableOpacity>
        ) : null}
      </TLValidatedInput>
      {showPasswordStrengthMeter && <TLPasswordStrengthMeter password={value} />}
    </View>
  );
}

/*
 * Joins the boxed, validated field with an eye button that switches the masking, and puts the
 * strength meter under it. The caller owns the text, which goes to both field and meter; the
 * masking is the one state kept here.
 */
import { useState } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { t } from '../../i18n/translator';
import { PasswordHideIcon, PasswordShowIcon } from '../../icons/IconIndex';
import { TouchArea } from '../theme/TouchArea';
import { atoms } from '../theme/theme';
import { TLPasswordStrengthMeter } from './TLPasswordStrengthMeter';
import { TLValidatedTextInput, type TLValidatedTextInputProps } from './TLValidatedTextInput';

interface Props extends TLValidatedTextInputProps {
  /** For a password that is being chosen. */
  showPasswordStrengthMeter?: boolean;
  registrationRedesignV1Enabled?: boolean;
}

/** A boxed field for a password, which the eye makes readable. */
export function TLPasswordInput({
  value,
  showPasswordStrengthMeter = true,
  registrationRedesignV1Enabled = false,
  style,
  ...rest
}: Props) {
  const [isMasked, setIsMasked] = useState(true);
  // The icon shows the present state and the button's label the action: a masked password has the
  // hide icon and the label for "show".
  const Eye = isMasked ? PasswordHideIcon : PasswordShowIcon;
  // `rest` follows `autoComplete` and `secureTextEntry`, so a caller can override both. The
  // padding of 64 keeps the typed text clear of the eye, unless the caller's style changes it.
  return (
    <View>
      <TLValidatedTextInput
        autoComplete={showPasswordStrengthMeter ? 'new-password' : 'current-password'}
        secureTextEntry={isMasked}
        {...rest}
        value={value}
        style={[{ paddingRight: 64 }, style]}
      >
        <View style={rightEnd}>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={t(`sharedComponents.securedInput.${isMasked ? 'show' : 'hide'}`)}
            onPress={() => setIsMasked(!isMasked)}
          >
            <TouchArea hitSlop={12} />
            <Eye />
          </TouchableOpacity>
        </View>
      </TLValidatedTextInput>
      {showPasswordStrengthMeter && (
        <TLPasswordStrengthMeter
          password={value}
          registrationRedesignV1Enabled={registrationRedesignV1Enabled}
        />
      )}
    </View>
  );
}

const rightEnd = [atoms.absolute, { right: 24 }];

import { StyleSheet } from 'react-native';
import { VERIFICATION_CODE_LENGTH } from '../../base/constants/limits';
import { t } from '../../i18n/translator';
import { Field, type FieldProps } from '../inputs/Field';

interface Props extends FieldProps {
  maxLength: number;
  isVisible?: boolean;
}

/** The text field over a row of cells. It takes the presses and the typing; the cells show what is typed. */
export const CodeField = ({ value = '', maxLength, isVisible = false, style, ...rest }: Props) => (
  <Field
    autoCapitalize="none"
    autoComplete={maxLength === VERIFICATION_CODE_LENGTH ? 'one-time-code' : 'off'}
    keyboardType="numeric"
    accessibilityHint={t('sharedComponents.numericKeypad.entered', {
      entered: value.length,
      all: maxLength,
    })}
    {...rest}
    value={value}
    maxLength={maxLength}
    style={[styles.over, !isVisible && styles.unseen, style]}
  />
);

const styles = StyleSheet.create({
  over: { ...StyleSheet.absoluteFill, zIndex: 999 },
  // An iPhone gives no presses to what is less than a hundredth visible.
  unseen: { opacity: 0.011, color: 'transparent' },
});

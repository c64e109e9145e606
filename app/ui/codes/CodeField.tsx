import { StyleSheet } from 'react-native';
import { VERIFICATION_CODE_LENGTH } from '../../base/constants/limits';
import { t } from '../../i18n/translator';
import { Field, type FieldProps } from '../inputs/Field';

interface Props extends FieldProps {
  value: string;
  maxLength: number;
  isVisible?: boolean;
}

/** The text field over a row of cells. It takes the presses and the typing; the cells show what is typed. */
export const CodeField = ({ isVisible = false, style, ...rest }: Props) => (
  <Field
    autoCapitalize="none"
    autoComplete={rest.maxLength === VERIFICATION_CODE_LENGTH ? 'one-time-code' : 'off'}
    keyboardType="numeric"
    accessibilityHint={t('sharedComponents.numericKeypad.entered', {
      entered: rest.value.length,
      all: rest.maxLength,
    })}
    {...rest}
    style={[styles.over, !isVisible && styles.unseen, style]}
  />
);

const styles = StyleSheet.create({
  over: { ...StyleSheet.absoluteFill, zIndex: 999 },
  // An iPhone gives no presses to what is less than a hundredth visible.
  unseen: { opacity: 0.011, color: 'transparent' },
});

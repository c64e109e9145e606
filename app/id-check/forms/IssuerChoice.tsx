/*
 * Shows a passport's issuing country on a button that looks like a closed picker. The list of
 * countries serves only to turn the code into a name, and choosing is left to onPress.
 */
import { Pressable } from 'react-native';
import { t } from '../../i18n/translator';
import type { PassportCountryOption } from '../store/records';
import { ChoiceFace } from './ChoiceFace';

interface Props {
  isRedesigned?: boolean;
  passportCountries: readonly PassportCountryOption[];
  passportCountryCode: string;
  onPress: () => void;
}

/** The country that issued a passport. It is chosen on a screen of its own. */
export function IssuerChoice({
  isRedesigned,
  passportCountries,
  passportCountryCode,
  onPress,
}: Props) {
  // An empty code, or one that is not in the list, gives undefined, and the greyed placeholder is
  // shown.
  const name = passportCountries.find(({ value }) => value === passportCountryCode)?.label;
  const label = name ?? t('idCheck.passportFormFields.countryOfIssue');
  // With box-only the button itself takes each touch, so the text input inside the redesign's face
  // cannot swallow it.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      style={{ pointerEvents: 'box-only' }}
      onPress={onPress}
    >
      <ChoiceFace isRedesigned={isRedesigned} label={label} isGreyed={!name} />
    </Pressable>
  );
}

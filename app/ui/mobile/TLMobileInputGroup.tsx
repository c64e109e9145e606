/*
 * Draws a country picker, its calling code and a number field in one bordered box, with a note
 * beneath for the error or the hint. The parent owns the country: a pick only calls
 * `onCountryCodeChange`, and flag and code change once a new `countryCode` comes in. The focus is
 * the one state held here, and it feeds both `useBlurWithKeyboard` and the border. The divider
 * after the picker takes width and colour from that same border, so the two change together.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { CountryCode } from '../../base/settings';
import { t } from '../../i18n/translator';
import { ChevronIconThinDown } from '../../icons/IconIndex';
import { boxBorder } from '../inputs/boxBorder';
import { Field, type FieldProps } from '../inputs/Field';
import { FieldNote } from '../inputs/FieldNote';
import { type TextInputTheme, THEMES } from '../inputs/textInputThemes';
import { useBlurWithKeyboard } from '../inputs/useBlurWithKeyboard';
import { PickerIcon } from '../pickers/PickerIcon';
import { TLPicker } from '../pickers/TLPicker';
import { TLText } from '../text/TLText';
import { rounded } from '../theme/rounded';
import { atomSizes, atoms, palette } from '../theme/theme';
import { countryCodeMap } from './countryCodeMap';
import { type CountryChoice, countryItems } from './countryItems';
import { flagIcons } from './flagIcons';
import { hasFlagLetters } from './hasFlagLetters';

/**
 * `onFocus` and `onBlur` are left out because the component needs both to track the focus; a
 * caller learns of the blur through `frontendValidation`.
 */
interface Props extends CountryChoice, Omit<FieldProps, 'onFocus' | 'onBlur'> {
  error?: string | null;
  /**
   * Left out, it follows `error`: a message gives "error", while null, undefined and the empty
   * text give "default". A theme passed in wins even over an error.
   */
  theme?: TextInputTheme;
  /** Each time the field loses the focus. */
  frontendValidation?: () => void;
  /**
   * Comes after `wrapperStyle` on the same outer view, so it wins where both set a property.
   */
  containerStyle?: StyleProp<ViewStyle>;
  wrapperStyle?: StyleProp<ViewStyle>;
  /** At the right end of the box. */
  children?: ReactNode;
}

/** The same as `TLMobileInput`, in one box, for the redesigned screens. */
export function TLMobileInputGroup({
  countryCode,
  enabledCountryCodes,
  onCountryCodeChange,
  error,
  theme = error ? 'error' : 'default',
  frontendValidation,
  editable = true,
  containerStyle,
  wrapperStyle,
  style,
  children,
  ...rest
}: Props) {
  const [isFocused, setIsFocused] = useState(false);
  useBlurWithKeyboard(isFocused);
  // Codes without an entry in `countryCodeMap` drop out here: "AU", "FR", "NZ" give two rows.
  const countries = countryItems(enabledCountryCodes, flagOf);
  // Undefined where `countryCode` has no row; flag, label and calling code then stay blank.
  const chosen = countries.find(({ value }) => value === countryCode);
  const border = boxBorder(theme, isFocused);
  const { themePlaceholderColorActive, themePlaceholderColorInactive } = THEMES[theme];
  // Serves as placeholder and as spoken name, so the field keeps its name once a typed number
  // hides the placeholder.
  const name = t('sharedComponents.mobileInput.placeholderV2');

  return (
    <View style={[wrapperStyle, containerStyle]}>
      <View style={[atoms.flx_row, atoms.aic, rounded(12), border]}>
        <View
          style={{ borderRightWidth: border.borderRightWidth, borderColor: border.borderColor }}
        >
          <TLPicker
            items={countries}
            selectedItem={chosen}
            onItemSelected={({ value }) => onCountryCodeChange?.(value)}
            renderInput={() => (
              <View accessibilityLabel={chosen?.label} style={compartment}>
                <PickerIcon icon={chosen?.icon} style={atoms.f4} />
                {countries.length > 1 && (
                  <ChevronIconThinDown size={12} color={palette.black} style={atoms.ml2} />
                )}
              </View>
            )}
          />
        </View>
        <TLText style={[atoms.f5, atoms.gray40, atoms.ml3, atoms.mr2]}>
          {chosen?.callingCode}
        </TLText>
        <Field
          accessibilityLabel={name}
          autoComplete="tel"
          keyboardType="numeric"
          error={error}
          {...rest}
          editable={editable}
          placeholder={name}
          placeholderTextColor={
            editable ? themePlaceholderColorActive : themePlaceholderColorInactive
          }
          style={[atoms.flx_i, atoms.f5, { height: atomSizes.h3 }, style]}
          onFocus={() => setIsFocused(true)}
          onBlur={() => {
            setIsFocused(false);
            // Nothing comes back from this call; a message shows only when the parent passes a new
            // `error`.
            frontendValidation?.();
          }}
        />
        {children}
      </View>
      <FieldNote error={error} helper={t('sharedComponents.mobileInput.hint')} />
    </View>
  );
}

/**
 * Both lookups go without a check because `countryItems` calls this only for codes that passed its
 * filter.
 */
const flagOf = (countryCode: CountryCode) =>
  hasFlagLetters ? countryCodeMap[countryCode].icon : flagIcons[countryCode];

/**
 * As high as the field, so both line up; the fixed width keeps the number in place whether or not
 * the chevron shows.
 */
const compartment = [atoms.flx_row, atoms.aic, atoms.jcc, { width: 76, height: atomSizes.h3 }];

/*
 * Puts a country picker and a validated number field side by side, with a hint below. The caller
 * owns both values: a picked country goes out through `onCountryCodeChange`, and the number's
 * props pass through `rest` to the field. Only the focus is kept here, so that the line under the
 * picker changes colour together with the field's.
 */
import { type Ref, useState } from 'react';
import { type TextInputProps, View } from 'react-native';
import { t } from '../../i18n/translator';
import { Glyph } from '../../icons/Glyph';
import { THEMES } from '../inputs/inputThemes';
import type { TLInputHandle } from '../inputs/TLInput';
import { TLValidatedInput } from '../inputs/TLValidatedInput';
import { useTextScale } from '../inputs/useTextScale';
import { PickerIcon } from '../pickers/PickerIcon';
import { TLPicker } from '../pickers/TLPicker';
import { TLSmallHintText } from '../text/TLSmallHintText';
import { TLText } from '../text/TLText';
import { atomSizes, atoms, palette } from '../theme/theme';
import { type CountryChoice, countryItems } from './countryItems';
import { flagIcons } from './flagIcons';

interface Props
  extends CountryChoice,
    Pick<TextInputProps, 'value' | 'onChange' | 'onSubmitEditing' | 'testID'> {
  /**
   * Travels in `rest` to the validated field, which gets it unchanged.
   */
  error?: string | null;
  /**
   * Becomes the `ref` of the number field, not of the picker.
   */
  componentRef?: Ref<TLInputHandle>;
}

/** A mobile number, as the consumer types it, beside its country. */
export function TLMobileInput({
  countryCode,
  enabledCountryCodes,
  onCountryCodeChange,
  componentRef,
  ...rest
}: Props) {
  const countries = countryItems(enabledCountryCodes, (code) => flagIcons[code]);
  // Undefined if the country is not among the enabled ones; the picker then shows no flag or
  // calling code.
  const chosen = countries.find(({ value }) => value === countryCode);
  // Set by the number field alone; opening the picker doesn't touch it.
  const [isFocused, setIsFocused] = useState(false);
  const { themeBorderColorActive, themeBorderColorInactive } = THEMES.default;
  // Its line goes on under the field, which leaves room for the label above the number.
  const textScale = useTextScale();
  // Both heights grow with the text scale. Were h2 40 and the scale 1.5, the label would take 48
  // and the number 84, and the box beside the field 48 + 84 + 1 = 133.
  const labelHeight = 0.8 * atomSizes.h2 * textScale;
  const fieldHeight = 1.4 * atomSizes.h2 * textScale;
  // In the number field, `rest` comes first, so the fixed props after it can't be overridden. The
  // chevron shows only with more than one country to pick from.
  return (
    <View>
      <View style={atoms.flx_row}>
        <View
          style={[
            besideField,
            { height: labelHeight + fieldHeight + 1, paddingTop: labelHeight },
            { borderColor: isFocused ? themeBorderColorActive : themeBorderColorInactive },
          ]}
        >
          <TLPicker
            items={countries}
            selectedItem={chosen}
            onItemSelected={({ value }) => onCountryCodeChange?.(value)}
            renderInput={() => (
              <View
                accessibilityLabel={chosen?.label}
                style={[atoms.flx_row, atoms.aic, { height: fieldHeight }]}
              >
                <PickerIcon icon={chosen?.icon} />
                <TLText style={[atoms.f6, atoms.offBlack, atoms.mh1]}>{chosen?.callingCode}</TLText>
                {countries.length > 1 && (
                  <Glyph name="chevron-down" size={10} color={palette.darkGray} />
                )}
              </View>
            )}
          />
        </View>
        <TLValidatedInput
          {...rest}
          ref={componentRef}
          accessibilityLabel="mobile"
          placeholder={t('sharedComponents.mobileInput.placeholder')}
          autoComplete="tel"
          keyboardType="numeric"
          keyboardAppearance="dark"
          returnKeyType="go"
          containerStyle={atoms.flx_i}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
        />
      </View>
      <TLSmallHintText>{t('sharedComponents.mobileInput.hint')}</TLSmallHintText>
    </View>
  );
}

/**
 * The minimum width keeps the number from shifting between short calling codes. The border's
 * colour is left to the render, as it follows the focus.
 */
const besideField = [atoms.mt4, atoms.bb, { minWidth: 90 }];

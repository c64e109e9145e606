/*
 * Presents a state picker as a read-only text input, so that it matches its neighbours. The chosen
 * code is looked up in the country's list to find the label to show, and a pick goes to the owner,
 * whose new `value` then comes back down. The input's measured width decides whether a long label
 * is shortened.
 */
import { type Ref, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { isAndroid } from '../../base/platformHelpers';
import type { CountryCode } from '../../base/settings';
import { t } from '../../i18n/translator';
import { ChevronIconThinDown } from '../../icons/IconIndex';
import { statesByCountry } from '../../payment-methods/statesByCountry';
import { dismissKeyboard } from '../../platform/keyboard';
import {
  TLValidatedTextInput,
  type TLValidatedTextInputProps,
} from '../../ui/inputs/TLValidatedTextInput';
import type { PickerHandle, PickerItem } from '../../ui/pickers/PickerItem';
import { TLPickerNew } from '../../ui/pickers/TLPickerNew';
import { atoms, palette } from '../../ui/theme/theme';

interface Props extends Omit<TLValidatedTextInputProps, 'onChange' | 'ref'> {
  countryCode?: CountryCode | null;
  /** The state's code. */
  value?: string;
  onChange: (item: PickerItem<string>) => void;
  ref?: Ref<PickerHandle>;
}

/** A state from the country's list, shown like the text fields round it. */
export function RegisterStateInput({ countryCode, value, onChange, ref, ...field }: Props) {
  const [width, setWidth] = useState(0);
  // The width is 0 until the first layout, so the field counts as narrow on its first drawing.
  const isNarrow = width < useWindowDimensions().width / 2;
  const items = (countryCode && statesByCountry[countryCode]) || [];
  // No country, a country without a list or an unknown code all end with nothing chosen and an
  // empty label, which leaves room for the placeholder.
  const chosen = items.find((item) => item.value === value);
  // In a narrow Android field a label such as "Australian Capital Territory" becomes "Australian
  // Capit...".
  const label = chosen?.label ?? '';
  // Android would show the end of a label that doesn't fit.
  const shown = isAndroid && isNarrow && label.length > 15 ? `${label.slice(0, 16)}...` : label;

  return (
    <TLPickerNew
      ref={ref}
      items={items}
      selectedItem={chosen}
      containerTitle={t('register.registerAddressBottomSheet.selectState')}
      onFocus={dismissKeyboard}
      onItemSelected={(item) => onChange(item)}
      renderInput={() => (
        <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
          <TLValidatedTextInput
            returnKeyType="next"
            {...field}
            readOnly
            caretHidden
            selection={start}
            style={{ paddingRight: 36 }}
            value={shown}
          >
            <ChevronIconThinDown
              size={12}
              color={palette.black}
              style={[atoms.absolute, atoms.right_2]}
            />
          </TLValidatedTextInput>
        </View>
      )}
    />
  );
}

/**
 * Keeps the selection at the beginning, so a long label is shown from its first letter. One shared
 * object serves all drawings.
 */
const start = { start: 0, end: 0 };

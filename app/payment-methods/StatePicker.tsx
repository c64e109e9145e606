import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Pressable, View } from 'react-native';
import { Glyph } from '../icons/Glyph';
import { FieldNote } from '../ui/inputs/FieldNote';
import { FloatingLabel } from '../ui/inputs/FloatingLabel';
import { THEMES } from '../ui/inputs/inputThemes';
import { useTextScale } from '../ui/inputs/useTextScale';
import type { PickerHandle } from '../ui/pickers/PickerItem';
import { TLPicker } from '../ui/pickers/TLPicker';
import { TLText } from '../ui/text/TLText';
import { atomSizes, atoms, palette } from '../ui/theme/theme';
import { statesByCountry } from './statesByCountry';

interface Props {
  /** The code of the chosen one. */
  state?: string | null;
  countryCode?: string | null;
  placeholder: string;
  onStateSelected: (field: 'state', value: string) => void;
  error?: string;
  ref?: Ref<PickerHandle>;
}

export function StatePicker({
  state,
  countryCode,
  placeholder,
  onStateSelected,
  error = '',
  ref,
}: Props) {
  const picker = useRef<PickerHandle>(null);
  const [isOpen, setIsOpen] = useState(false);
  useImperativeHandle(ref, () => ({ focus: () => picker.current?.focus() }), []);

  const textScale = useTextScale();
  const entries = statesByCountry[countryCode ?? ''] ?? [];
  const chosen = entries.find(({ value }) => value === state);
  const colours = THEMES.default;
  const isRaised = isOpen || Boolean(state);

  const field = (
    <View
      style={[
        atoms.bb,
        { borderColor: isOpen ? colours.themeBorderColorActive : colours.themeBorderColorInactive },
      ]}
    >
      <FloatingLabel
        isRaised={isRaised}
        resting={resting}
        raised={raised}
        color={isOpen ? colours.themePlaceholderColorActive : colours.themePlaceholderColorInactive}
        style={atoms.mt2}
      >
        {placeholder}
      </FloatingLabel>
      <View
        style={[
          atoms.flx_row,
          atoms.aic,
          {
            height: 1.4 * atomSizes.h2 * textScale,
            marginTop: 0.8 * atomSizes.h2 * textScale,
          },
        ]}
      >
        <TLText numberOfLines={1} style={[atoms.flx_i, atoms.f4, atoms.offBlack]}>
          {chosen?.label}
        </TLText>
        <Glyph name="chevron-down" size={15} color={palette.midGray} />
      </View>
    </View>
  );

  return (
    <View style={atoms.mt4}>
      <TLPicker
        ref={picker}
        items={entries}
        selectedItem={chosen}
        renderInput={() => field}
        onItemSelected={({ value }) => onStateSelected('state', value)}
        onFocus={() => setIsOpen(true)}
        onBlur={() => setIsOpen(false)}
      />
      {entries.length <= 1 && (
        // The field of so short a list takes no presses; its label does.
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={placeholder}
          style={[label, { top: (isRaised ? raised.top : resting.top) * textScale }]}
          onPress={() => picker.current?.focus()}
        />
      )}
      <FieldNote error={error} />
    </View>
  );
}

const resting = { top: 1.6 * atomSizes.h1, fontSize: atomSizes.f5 };
const raised = { top: 0, fontSize: atomSizes.f7 };
const label = [atoms.absolute, atoms.mt2, atoms.w_25, atoms.h2];

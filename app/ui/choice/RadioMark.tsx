import { useState } from 'react';
import { View } from 'react-native';
import { CheckIcon } from '../../icons/IconIndex';
import { rounded } from '../theme/rounded';
import { atoms, palette } from '../theme/theme';

export interface RadioMarkProps {
  selected?: boolean;
  /** A disc with a tick in place of a ring with a dot. */
  checked?: boolean;
  disabled?: boolean;
}

/** What a radio button looks like, for rows that are pressed as a whole. */
export function RadioMark({ selected = false, checked = false, disabled = false }: RadioMarkProps) {
  const [size] = useState(checked ? 24 : 22); // lists whose marks change keep their places
  const innerSize = 0.65 * size;
  const isFilled = selected && checked;
  return (
    <View
      style={[
        atoms.ba,
        atoms.aic,
        atoms.jcc,
        rounded(size / 2),
        {
          width: size,
          height: size,
          borderColor: selected ? palette.black : disabled ? palette.gray80 : palette.gray40,
          backgroundColor: isFilled ? palette.black : disabled ? palette.gray90 : 'transparent',
        },
      ]}
    >
      {isFilled && <CheckIcon size={size - 2} color={palette.black} checkColor={palette.white} />}
      {selected && !checked && (
        <View
          style={[atoms.bg_black, rounded(innerSize / 2), { width: innerSize, height: innerSize }]}
        />
      )}
    </View>
  );
}

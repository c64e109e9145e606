import type { ReactNode, Ref } from 'react';
import { type TextInput, View } from 'react-native';
import { FieldNote } from '../inputs/FieldNote';
import {
  TLValidatedTextInput,
  type TLValidatedTextInputProps,
} from '../inputs/TLValidatedTextInput';
import { atoms } from '../theme/theme';
import { type DateFieldsOptions, useDateFields } from './useDateFields';

interface Props
  extends DateFieldsOptions,
    Pick<TLValidatedTextInputProps, 'onBlur' | 'frontendValidation'> {
  /** Turns the fields red and takes the helper's place. */
  error?: string | null;
  helper?: ReactNode;
  testID?: string;
  /** Of the first field. */
  ref?: Ref<TextInput>;
}

/** A date in three boxes. `onComplete` is also told of each date that a day or a month completes. */
export function TLValidatedNewDateInput({
  error,
  helper,
  testID,
  onBlur,
  frontendValidation,
  ref,
  ...date
}: Props) {
  const fields = useDateFields({ ...date, onDate: date.onComplete });
  return (
    <View>
      <View testID={testID} style={[atoms.flx_row, { columnGap: 8 }]}>
        {fields.map(({ part, register, field }, place) => (
          <View key={part} style={part === 'year' ? atoms.flx_2 : atoms.flx_i}>
            <TLValidatedTextInput
              {...field}
              {...(part === 'year' && { onBlur, frontendValidation })}
              ref={place === 0 ? ref : register}
              error={error}
              isNewDateInput
              style={atoms.tl}
            />
          </View>
        ))}
      </View>
      <FieldNote error={error} helper={helper} />
    </View>
  );
}

import { Fragment, type ReactNode, type Ref } from 'react';
import { View } from 'react-native';
import { FieldNote } from '../inputs/FieldNote';
import { spokenHint } from '../inputs/spokenHint';
import type { TLInputHandle } from '../inputs/TLInput';
import { TLValidatedInput, type TLValidatedInputProps } from '../inputs/TLValidatedInput';
import { useTextScale } from '../inputs/useTextScale';
import { TLText } from '../text/TLText';
import { atomSizes, atoms } from '../theme/theme';
import { type DateFieldsOptions, useDateFields } from './useDateFields';

interface Props
  extends Omit<DateFieldsOptions, 'onComplete'>,
    Omit<TLValidatedInputProps, keyof DateFieldsOptions | 'ref'> {
  onComplete?: () => void;
  helper?: ReactNode;
  /** Of the first field. */
  ref?: Ref<TLInputHandle>;
}

/** Enlarged further, the three fields would not fit a small phone. */
const LARGEST = 1.3;

/** A date in underlined fields with slashes between them. What is not about the date goes to each of them. */
export function TLValidatedDateInput({
  value,
  onChange,
  onComplete,
  isMonthFirst,
  hideDay,
  error,
  helper,
  autoFocus,
  ref,
  ...rest
}: Props) {
  const fields = useDateFields({
    value,
    onChange,
    onComplete: onComplete && (() => onComplete()),
    isMonthFirst,
    hideDay,
  });
  const growth = Math.min(useTextScale(), LARGEST);
  return (
    <View>
      <View style={atoms.flx_row}>
        {fields.map(({ part, register, field }, place) => (
          <Fragment key={part}>
            {place > 0 && <TLText style={[atoms.f2, atoms.darkGray, atoms.asfe]}>/</TLText>}
            <View style={{ width: growth * (part === 'year' ? atomSizes.w3 : atomSizes.w4 / 2.5) }}>
              <TLValidatedInput
                {...rest}
                {...field}
                accessibilityHint={spokenHint(field.accessibilityHint, error)}
                ref={place === 0 ? ref : register}
                autoFocus={autoFocus && place === 0}
                hideAnimatedLabel
                maxFontSizeMultiplier={LARGEST}
                style={atoms.tc}
              />
            </View>
          </Fragment>
        ))}
      </View>
      <FieldNote error={error} helper={helper} />
    </View>
  );
}

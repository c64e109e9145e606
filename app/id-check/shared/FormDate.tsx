import { View } from 'react-native';
import { TLValidatedDateInput } from '../../ui/dates/TLValidatedDateInput';
import { TLValidatedNewDateInput } from '../../ui/dates/TLValidatedNewDateInput';
import type { DateFieldsOptions } from '../../ui/dates/useDateFields';
import { TLSmallHintText } from '../../ui/text/TLSmallHintText';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';

interface Props extends Omit<DateFieldsOptions, 'onComplete'> {
  isRedesigned?: boolean;
  caption: string;
  error?: string | null;
  /** Gives way to an error. */
  helper?: string;
  /** A hint, also beside an error. */
  note?: string | null;
  onComplete?: (date?: string) => void;
  onBlur?: () => void;
  ref?: (field: { focus(): void } | null) => void;
  /** Of the boxed date. */
  testID?: string;
  // Of the underlined date.
  accessibilityLabel?: string;
  editable?: boolean;
  onSubmitEditing?: () => void;
}

/** A date under its caption: in boxes in the redesign, underlined elsewhere. */
export function FormDate({
  isRedesigned,
  caption,
  note,
  testID,
  accessibilityLabel,
  editable,
  onSubmitEditing,
  ...date
}: Props) {
  return (
    <View style={isRedesigned ? atoms.mt3 : atoms.mt4}>
      {isRedesigned ? (
        <>
          <TLText style={[atoms.f7, atoms.b, atoms.ttu, { marginBottom: -8 }]}>{caption}</TLText>
          <TLValidatedNewDateInput {...date} testID={testID} />
        </>
      ) : (
        <>
          <TLText style={[atoms.f7, atoms.darkGray, { marginBottom: -24 }]}>{caption}</TLText>
          <TLValidatedDateInput
            {...date}
            accessibilityLabel={accessibilityLabel}
            editable={editable}
            onSubmitEditing={onSubmitEditing}
          />
        </>
      )}
      {note ? <TLSmallHintText>{note}</TLSmallHintText> : null}
    </View>
  );
}

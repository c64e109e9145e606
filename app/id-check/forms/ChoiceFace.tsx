/*
 * Draws a picker's current choice with a chevron, as a boxed input in the redesign and an
 * underlined row elsewhere. It handles no presses, which are left to the control that holds it.
 */
import { View } from 'react-native';
import { ChevronIconThinDown } from '../../icons/IconIndex';
import { TLValidatedTextInput } from '../../ui/inputs/TLValidatedTextInput';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';

interface Props {
  isRedesigned?: boolean;
  /** What is chosen, or what is to be. */
  label: string;
  /**
   * Callers set this while nothing is chosen, so a placeholder does not pass for a choice.
   */
  isGreyed?: boolean;
  testID?: string;
}

/** What a closed picker shows. */
export function ChoiceFace({ isRedesigned, label, isGreyed, testID }: Props) {
  const colour = isGreyed && atoms.darkGray;
  // The input is there for its looks only: it can be neither edited nor focused, so it never
  // brings up the keyboard.
  if (isRedesigned) {
    return (
      <TLValidatedTextInput
        standardPlaceholder
        aria-hidden // the button round it has the name
        editable={false}
        focusable={false}
        value={label}
        testID={testID}
        style={[atoms.pr5, colour]}
      >
        <ChevronIconThinDown size={20} style={[atoms.absolute, atoms.right_2]} />
      </TLValidatedTextInput>
    );
  }
  return (
    <View style={[atoms.flx_row, atoms.aic, atoms.mt4, atoms.pb2, atoms.bb, atoms.b__strokeGray]}>
      <TLText testID={testID} style={[atoms.flx_i, atoms.f4, colour]}>
        {label}
      </TLText>
      <ChevronIconThinDown size={15} />
    </View>
  );
}

/*
 * Closes a document form with the footer and the button that submits it. The redesign disables the
 * button until the required fields are filled; the classic one can be pressed at any time, so gaps
 * are left for the checks behind onPress to find.
 */
import { View } from 'react-native';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { atoms } from '../../ui/theme/theme';
import { HardIdFooter } from '../shared/HardIdFooter';

interface Props {
  isRedesigned: boolean;
  allFieldsFilled: boolean;
  /**
   * Null, undefined or an empty string draws nothing.
   */
  errorMessage?: string | null;
  onPress: () => void;
}

/** The end of an Australian document form. */
export const AgreeAndContinue = ({
  isRedesigned,
  allFieldsFilled,
  errorMessage,
  onPress,
}: Props) => (
  <View style={atoms.mt3}>
    {isRedesigned && errorMessage ? <TLErrorText>{errorMessage}</TLErrorText> : null}
    <HardIdFooter />
    <TLButton
      I18nId={isRedesigned ? 'idCheck.formFields.agreeContinue' : 'idCheck.auCreditHeader.agree'}
      disabled={isRedesigned && !allFieldsFilled}
      onPress={onPress}
    />
  </View>
);

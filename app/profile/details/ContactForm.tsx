/*
 * Draws the form that the e-mail and the mobile screen share: a success text, one field, the error
 * and a button. The typed value belongs to the calling screen and arrives through the input props,
 * whereas progress, outcome and error come from the store. Pressing the button puts the keyboard
 * away and hands over to the caller, which does the sending.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { t } from '../../i18n/translator';
import { dismissKeyboard } from '../../platform/keyboard';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLValidatedInput, type TLValidatedInputProps } from '../../ui/inputs/TLValidatedInput';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import {
  getErrorMessage,
  getIsFetching,
  getIsPosting,
  getUpdateFinished,
} from '../store/consumerSelectors';
import { useFocusOnOpening } from '../useFocusOnOpening';
import { useFreshStart } from '../useFreshStart';

interface Props {
  /** Names its texts and its parts. */
  name: 'updateEmail' | 'updateMobile';
  /**
   * Appears above the field as long as the store reports the update as finished.
   */
  finishedText: string;
  /** What the service holds. */
  stored: string | null;
  /**
   * Spread last over the field, so it can replace the test ID and the return key set there. Its
   * value also decides about the button.
   */
  input: TLValidatedInputProps;
  onSubmit: () => void;
}

/** Takes a new e-mail address or mobile number. Only the service checks it. */
export function ContactForm({ name, finishedText, stored, input, onSubmit }: Props) {
  const isFetching = useSelector(getIsFetching);
  const isPosting = useSelector(getIsPosting);
  const isFinished = useSelector(getUpdateFinished);
  const errorMessage = useSelector(getErrorMessage);
  const field = useFocusOnOpening();
  useFreshStart();

  function submit() {
    dismissKeyboard();
    onSubmit();
  }

  // The button is off while posting, for an empty value and for the stored one. The comparison is
  // exact: with 0491570006 stored, 0491 570 006 counts as a change.
  return (
    <TLLoadingContainer
      scroll
      extraScrollHeight={20} // for the button
      isLoading={isFetching}
      header={t(`consumer.deliveryAddress.${name}.header`)}
      subheader={t(`consumer.deliveryAddress.${name}.subHeader`)}
    >
      <View testID={`${name}Container`}>
        {isFinished && (
          <TLText testID={`${name}_Success`} style={[atoms.f5, atoms.b, atoms.mossGem, atoms.mt3]}>
            {finishedText}
          </TLText>
        )}
        <TLValidatedInput ref={field} testID={`${name}_Input`} returnKeyType="next" {...input} />
        <TLErrorText>{errorMessage}</TLErrorText>
        <TLButton
          testID={`${name}_Submit`}
          I18nId={`consumer.deliveryAddress.${isPosting ? 'verifying' : 'update'}`}
          disabled={isPosting || !input.value || input.value === stored}
          style={atoms.mt3}
          onPress={submit}
        />
      </View>
    </TLLoadingContainer>
  );
}

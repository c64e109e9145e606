/*
 * Collects the legal names, the birth date and the home address and submits them in one
 * `registerStep1` action. Two parts of the store answer: the registration state brings errors
 * about names and birth date, the consumer brings those about the address, other refusals and the
 * posting flag. Each message is led to the field it concerns or to the general line above the
 * legal text.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { clearError } from '../../base/workflows/clearError';
import { t } from '../../i18n/translator';
import { dismissKeyboard } from '../../platform/keyboard';
import { addressErrorCodes } from '../../profile/store/addresses';
import { getConsumer, getCountryCode } from '../../profile/store/consumerSelectors';
import { fieldErrors } from '../../services/errorHelpers';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLValidatedNewDateInput } from '../../ui/dates/TLValidatedNewDateInput';
import { dateUtils } from '../../ui/format/dateUtils';
import { TLValidatedTextInput } from '../../ui/inputs/TLValidatedTextInput';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { isValidDob } from '../checks/dates';
import { autoFilledDetails } from '../forms/autoFilled';
import { ErrorLine } from '../forms/ErrorLine';
import { nameAutofill } from '../nameAutofill';
import { profileErrorFields } from '../profileErrorFields';
import { type ResidentialAddress, ResidentialAddressField } from '../ResidentialAddressField';
import { registerStep1 } from '../store/actions';
import { getRegoState } from '../store/selectors';
import { useFieldOrder } from '../useFieldOrder';
import { RegisterLegalBlurb } from './RegisterLegalBlurb';
import { useCheck } from './useCheck';
import { useNameField } from './useNameField';

const text = (key: string) => t(`register.nameContainer.${key}`);

/** Step 3: legal names, date of birth and residential address. */
export function RegisterDetailsStep() {
  // `known` is the rest of the registration state, whose names and birth date can fill the form
  // when it mounts again.
  const { errorKey = '', errorMessage = '', ...known } = useSelector(getRegoState);
  const consumer = useSelector(getConsumer);
  const countryCode = useSelector(getCountryCode);
  const dispatch = useDispatch();
  // Sorts the message by its key: `invalid_surname` ends up as `errors.surname`, while a key
  // outside the table, such as `no_dob`, is shown at the birth date as `defaultError`.
  const errors = fieldErrors(profileErrorFields, errorKey, errorMessage);
  // Autofilled details win as a whole: when there are some, nothing is mixed in from the store.
  // Otherwise the stored date becomes the text that the input works with, so 7 March 1990 reads
  // '07/03/1990'.
  const initial = autoFilledDetails() ?? { ...known, dob: known.dob?.format('DD/MM/YYYY') };

  const givenNames = useNameField('givenNames', initial.givenNames, errors.givenNames);
  const otherGivenNames = useNameField(
    'otherGivenNames',
    initial.otherGivenNames,
    errors.otherGivenNames,
  );
  // The same name is `lastName` in this form and `surname` in the store, the error table and the
  // autofill table.
  const lastName = useNameField('lastName', initial.surname, errors.surname);
  // Takes its start value from the first render alone. `initial` is built again in later renders,
  // but that doesn't overwrite what was typed.
  const [dob, setDob] = useState(initial.dob ?? '');
  // Holds back the written-out date under the input until the input first reports a complete
  // entry. Later edits don't set it back.
  const [isDateEntered, setIsDateEntered] = useState(false);
  const dobCheck = useCheck(isValidDob, dob);
  // The address starts blank but complete in shape. As long as `text` is empty the button stays
  // disabled, so the blank address can't be submitted.
  const [home, setHome] = useState<ResidentialAddress>({
    address: { line1: '', suburb: '', state: '', postcode: '', countryCode },
    text: '',
    isSearchEntry: true,
  });
  const { place } = useFieldOrder<'givenNames' | 'otherGivenNames' | 'lastName' | 'dob'>();

  // The address is not part of this: the button tests `home.text` separately.
  const isValid = [givenNames, otherGivenNames, lastName, dobCheck].every((each) => each.isValid);
  // Chooses between two places for `consumer.errorMessage`: the address field or the general line,
  // never both.
  const isAddressRefused = addressErrorCodes.includes(consumer.errorKey ?? '');

  function typeDate(date: string) {
    setDob(date);
    // Only the keys about the date are cleared by typing one. With `invalid_surname` in the store,
    // the message at the surname stays.
    if (errorKey === 'no_dob' || errorKey === 'invalid_date') dispatch(clearError());
  }
  function completeDate(date: string) {
    // Checks the argument and not `dob`, which in this closure can still be the value before the
    // last keystroke. An empty date isn't checked.
    if (date) dobCheck.run(date);
    setIsDateEntered(true);
  }
  function submit() {
    dismissKeyboard();
    // Goes before the submit, so that it removes the errors of the last attempt and can't wipe one
    // that this attempt brings.
    dispatch(clearError());
    dispatch(
      registerStep1(
        givenNames.value,
        lastName.value,
        dob,
        otherGivenNames.value,
        false,
        home.address,
      ),
    );
  }

  return (
    <>
      <TLText style={[atoms.f5, atoms.mt3]}>{text('subHeader')}</TLText>
      <TLValidatedTextInput
        {...givenNames.input}
        {...place('givenNames', 'otherGivenNames')}
        autoComplete={nameAutofill.givenNames}
        placeholder={text('givenNamePlaceholder')}
        accessibilityLabel="firstName"
        testID="firstNameInput"
      />
      <TLValidatedTextInput
        {...otherGivenNames.input}
        {...place('otherGivenNames', 'lastName')}
        autoComplete={nameAutofill.otherGivenNames}
        placeholder={text('middleNamePlaceholder')}
        accessibilityLabel="middleName"
        testID="otherGivenNamesInput"
      />
      <TLValidatedTextInput
        {...lastName.input}
        {...place('lastName', 'dob')}
        autoComplete={nameAutofill.surname}
        placeholder={text('surnamePlaceholder')}
        accessibilityLabel="lastName"
        testID="lastNameInput"
      />
      <TLText style={[atoms.f7, atoms.b, atoms.ttu, atoms.mt3]}>{text('DOB')}</TLText>
      <TLValidatedNewDateInput
        {...place('dob')}
        testID="dobInput"
        isMonthFirst={consumer.region === 'NORTH_AMERICA'}
        value={dob}
        error={dobCheck.error ?? errors.defaultError}
        helper={isDateEntered && dateUtils.formatAsPreferredDateByCountry(dob, countryCode)}
        onChange={typeDate}
        onComplete={completeDate}
        frontendValidation={() => dob && dobCheck.run(dob)}
      />
      <ResidentialAddressField
        value={home}
        error={isAddressRefused ? consumer.errorMessage : null}
        onChange={setHome}
      />
      <ErrorLine text={isAddressRefused ? null : consumer.errorMessage} />
      <View style={atoms.mv3}>
        <RegisterLegalBlurb customStyle={[atoms.f7, atoms.gray40]} />
      </View>
      <TLButton
        disabled={!isValid || !home.text || consumer.isPosting}
        loading={consumer.isPosting}
        onPress={submit}
      >
        {text('agreeContinue')}
      </TLButton>
    </>
  );
}

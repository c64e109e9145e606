import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { t } from '../../i18n/translator';
import { getRegion } from '../../profile/store/consumerSelectors';
import { fieldErrors } from '../../services/errorHelpers';
import { TLValidatedDateInput } from '../../ui/dates/TLValidatedDateInput';
import { TLValidatedInput } from '../../ui/inputs/TLValidatedInput';
import { TLOnboardingContainer } from '../../ui/screens/TLOnboardingContainer';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { autoFilledDetails } from '../forms/autoFilled';
import { nameAutofill } from '../nameAutofill';
import { profileErrorFields } from '../profileErrorFields';
import { registerStep1 } from '../store/actions';
import { getRegoState } from '../store/selectors';
import { useFieldOrder } from '../useFieldOrder';
import { RegisterStepFooter } from './RegisterStepFooter';

const empty = { givenNames: '', otherGivenNames: '', surname: '', dob: '' };
type Field = keyof typeof empty;
type Name = Exclude<Field, 'dob'>;

const text = (key: string) => t(`register.nameContainer.${key}`);

/** Step 3: legal names and date of birth. */
export function RegisterName() {
  const { isFetching, errorKey = '', errorMessage = '' } = useSelector(getRegoState);
  const region = useSelector(getRegion);
  const dispatch = useDispatch();
  const [typed, setTyped] = useState(() => autoFilledDetails() ?? empty);
  const { place } = useFieldOrder<Field>();
  const errors = fieldErrors(profileErrorFields, errorKey, errorMessage);

  const type = (field: Field) => (value: string) =>
    setTyped((before) => ({ ...before, [field]: value }));
  const submit = () =>
    dispatch(registerStep1(typed.givenNames, typed.surname, typed.dob, typed.otherGivenNames));
  const name = (field: Name, next: Field, placeholder: string) => ({
    ...place(field, next),
    accessibilityLabel: field,
    placeholder: text(placeholder),
    autoComplete: nameAutofill[field],
    autoCapitalize: 'words' as const,
    value: typed[field],
    error: errors[field],
    onChangeText: type(field),
  });

  return (
    <TLOnboardingContainer header={text('onboardingHeader')} style={atoms.pt0}>
      <TLValidatedInput
        {...name('givenNames', 'otherGivenNames', 'givenNamePlaceholder')}
        autoFocus
      />
      <TLValidatedInput {...name('otherGivenNames', 'surname', 'otherNamesPlaceholder')} />
      <TLValidatedInput {...name('surname', 'dob', 'surnamePlaceholder')} />
      <TLText style={[atoms.f7, atoms.darkGray, atoms.ttu, atoms.mt4, aboveDate]}>
        {text('DOB')}
      </TLText>
      <TLValidatedDateInput
        {...place('dob')}
        accessibilityLabel="dob"
        isMonthFirst={region === 'NORTH_AMERICA'}
        helper={text('errors.underAged')}
        value={typed.dob}
        error={errors.defaultError}
        onChange={type('dob')}
        onSubmitEditing={submit}
      />
      <RegisterStepFooter step={3} isLoading={isFetching} onPress={submit} />
    </TLOnboardingContainer>
  );
}

/** In the room that the date's fields keep for a label. */
const aboveDate = { marginBottom: -24 };

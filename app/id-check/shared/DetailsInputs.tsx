import { useSelector } from 'react-redux';
import { t } from '../../i18n/translator';
import { getRegion } from '../../profile/store/consumerSelectors';
import { nameAutofill } from '../../register/nameAutofill';
import { useFieldChange } from '../../register/useFieldChange';
import { useFieldOrder } from '../../register/useFieldOrder';
import { TLValidatedInput } from '../../ui/inputs/TLValidatedInput';
import type { PersonalDetails } from '../store/records';
import { FormDate } from './FormDate';
import { nameFields } from './nameFields';
import { useProfileErrors } from './useProfileErrors';

interface Props {
  details: PersonalDetails;
  onChange: (details: PersonalDetails) => void;
  autoFocus?: boolean;
  /** The return key in the birth date. */
  onSubmit?: () => void;
}

const text = (key: string) => t(`register.nameContainer.${key}`);
const placeholders = {
  givenNames: 'givenNamePlaceholder',
  otherGivenNames: 'otherNamesPlaceholder',
  surname: 'surnamePlaceholder',
};

/** Legal names and birth date in underlined fields. They are checked when they are sent. */
export function DetailsInputs({ details, onChange, autoFocus = false, onSubmit }: Props) {
  const errors = useProfileErrors();
  const region = useSelector(getRegion);
  const { place } = useFieldOrder<keyof PersonalDetails>();
  const change = useFieldChange(details, onChange);
  return (
    <>
      {nameFields.map(([field, next]) => (
        <TLValidatedInput
          key={field}
          {...place(field, next)}
          autoFocus={autoFocus && field === 'givenNames'}
          autoCapitalize="words"
          autoComplete={nameAutofill[field]}
          accessibilityLabel={field}
          placeholder={text(placeholders[field])}
          value={details[field]}
          error={errors[field]}
          onChangeText={(typed) => change(field, typed)}
        />
      ))}
      <FormDate
        {...place('dob')}
        caption={text('DOB')}
        accessibilityLabel="dob"
        isMonthFirst={region === 'NORTH_AMERICA'}
        value={details.dob}
        error={errors.dob}
        helper={text('errors.underAged')}
        onChange={(dob) => change('dob', dob)}
        onSubmitEditing={onSubmit}
      />
    </>
  );
}

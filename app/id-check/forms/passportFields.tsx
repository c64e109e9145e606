/*
 * Builds the inputs of a passport form as three pieces of JSX: the number, the person and the
 * expiry date. The issuing country's configuration decides which fields appear, how long they may
 * be and which can be edited. Values, messages, focus order and change handlers come from the
 * `DocumentForm` passed in, so nothing is kept here and a layout only has to place the pieces.
 */
import { t } from '../../i18n/translator';
import { FormDate } from '../shared/FormDate';
import { getPassportConfig } from '../shared/getPassportConfig';
import { type NameField, nameFields } from '../shared/nameFields';
import type { PassportCountryOption, PassportIdentity, PersonalDetails } from '../store/records';
import { FormInput } from './FormInput';
import type { DocumentForm } from './useDocumentForm';

/** What both generations of the passport form take. */
export interface PassportProps {
  passportIdentity: PassportIdentity;
  onPassportIdentityChange: (passportIdentity: PassportIdentity) => void;
  passportCountries: readonly PassportCountryOption[];
  /** Empty until the issuing country is chosen. */
  passportCountryCode: string;
  countrySearch: () => void;
  nameFieldsEditable: boolean;
}

/**
 * The country code and the name lock come straight from the form's props; the rest differs by
 * layout. `noteOn` gives extra props for a name or the birth date, and without it those fields get
 * none.
 */
interface Options extends Pick<PassportProps, 'passportCountryCode' | 'nameFieldsEditable'> {
  placeholders: Record<NameField, string>;
  isRedesigned?: boolean;
  noteOn?: (field: keyof PersonalDetails) => object;
}

const labels = {
  givenNames: 'Given names',
  otherGivenNames: 'Other given names',
  surname: 'Surname',
};

/** The three groups of a passport's fields, which each layout puts into an order of its own. */
export function passportFields(
  form: DocumentForm<PassportIdentity>,
  { passportCountryCode, nameFieldsEditable, placeholders, isRedesigned, noteOn }: Options,
) {
  // The code may still be empty here, so the configuration is also asked for before a country is
  // chosen.
  const { maxLength, showExpiryDate, hasMultipleGivenNames, isVerificationEnabled } =
    getPassportConfig(passportCountryCode);

  // The second argument names the field that follows, so the number leads on to the given names.
  const number = (
    <FormInput
      {...form.text('passportNumber', 'givenNames')}
      isRedesigned={isRedesigned}
      placeholder={t('idCheck.passportFormFields.placeholder.passportNumber')}
      accessibilityLabel="Passport number"
      maxLength={maxLength.passportNumber}
    />
  );

  const person = (
    <>
      {nameFields.map(([field, next]) => {
        // Middle names are the exception three times: they vanish when the issuer has no multiple
        // given names, have no length limit, and stay editable without `isVerificationEnabled` as
        // long as `nameFieldsEditable` holds.
        const isMiddle = field === 'otherGivenNames';
        if (isMiddle && !hasMultipleGivenNames) return null;
        return (
          <FormInput
            key={field}
            {...form.text(field, next)}
            {...noteOn?.(field)}
            isRedesigned={isRedesigned}
            placeholder={placeholders[field]}
            accessibilityLabel={labels[field]}
            maxLength={isMiddle ? undefined : maxLength[field]}
            editable={nameFieldsEditable && (isMiddle || isVerificationEnabled)}
          />
        );
      })}
      <FormDate
        {...form.date('dob')}
        {...noteOn?.('dob')}
        isRedesigned={isRedesigned}
        caption={t('idCheck.passportFormFields.dateOfBirth')}
        accessibilityLabel="Date of birth"
        editable={isVerificationEnabled}
      />
    </>
  );

  // This is `false`, not an element, when the issuer has no expiry date; React draws nothing for
  // it. In the redesign the day is hidden.
  const expiry = showExpiryDate && (
    <FormDate
      {...form.date('expiryDate')}
      isRedesigned={isRedesigned}
      caption={t('idCheck.passportFormFields.expiryDate')}
      accessibilityLabel="Passport Expiry Date"
      hideDay={isRedesigned}
    />
  );

  return { number, person, expiry };
}

/*
 * Draws the passport form, which starts with the issuing country and shows the rest once there is
 * one. The country is chosen elsewhere and comes back from the host as passportCountryCode, beside
 * the passport itself. The code affects both which fields are built and how they are checked, so
 * passportFields, useDocumentForm and checkPassport all receive it.
 */
import { useSelector } from 'react-redux';
import { nameAsSent } from '../../register/checks/nameAsSent';
import { getRegistrationRedesignV1Enabled } from '../../services/flags/store/selectors';
import type { PersonalDetails } from '../store/records';
import { AgreeAndContinue } from './AgreeAndContinue';
import { checkPassport } from './checks';
import type { GovernmentIdFormProps, NameSummaryProps } from './GovernmentIdFormProps';
import { IssuerChoice } from './IssuerChoice';
import { NameSummary, personalFields } from './NameSummary';
import { namePlaceholders } from './namePlaceholders';
import { type PassportProps, passportFields } from './passportFields';
import { useClearHints } from './useClearHints';
import { useDocumentForm } from './useDocumentForm';
import { useMismatchNotes } from './useMismatchNotes';

export function PassportFormV2({
  passportIdentity,
  onPassportIdentityChange,
  passportCountries,
  passportCountryCode,
  countrySearch,
  nameFieldsEditable,
  nameFromProfile,
  showName,
  setInEdit,
  errorMessage,
  onSubmit,
}: GovernmentIdFormProps & NameSummaryProps & PassportProps) {
  const isRedesigned = useSelector(getRegistrationRedesignV1Enabled);
  const clearHints = useClearHints({ withError: true });
  // True when the field agrees with the profile once the typed value has gone through nameAsSent.
  const noteOn = useMismatchNotes(
    (field: keyof PersonalDetails) =>
      nameAsSent(passportIdentity[field]) === nameFromProfile[field],
  );
  const form = useDocumentForm({
    document: passportIdentity,
    onChange: onPassportIdentityChange,
    issuer: passportCountryCode,
    checks: () => checkPassport(passportIdentity, passportCountryCode),
    // Opens the inputs when the refused field is one that the classic summary shows only as text.
    onRefused: (field) => personalFields.includes(field) && setInEdit(true),
    onSubmit,
  });

  // The hints are cleared before the search opens, so they are gone when the consumer returns,
  // perhaps with another country.
  function openSearchCountry() {
    clearHints();
    countrySearch();
  }

  // The fields come back as separate pieces because the two layouts put them in a different order.
  const { number, person, expiry } = passportFields(form, {
    passportCountryCode,
    nameFieldsEditable,
    placeholders: namePlaceholders(isRedesigned),
    isRedesigned,
    noteOn,
  });
  // An expiry date is required only when there is a field for it. Otherwise the consumer would
  // face a disabled button with nothing left to fill in.
  const allFieldsFilled =
    form.allFieldsFilled('givenNames', 'surname', 'dob', 'passportNumber') &&
    (!expiry || form.allFieldsFilled('expiryDate'));

  // The expiry date appears once in either layout: right after the number in the redesign, and
  // below the personal details in the classic one.
  return (
    <>
      <IssuerChoice
        isRedesigned={isRedesigned}
        passportCountries={passportCountries}
        passportCountryCode={passportCountryCode}
        onPress={openSearchCountry}
      />
      {passportCountryCode ? (
        <>
          {number}
          {isRedesigned && expiry}
          {showName && !isRedesigned ? (
            <NameSummary details={passportIdentity} onEdit={() => setInEdit(true)} />
          ) : (
            person
          )}
          {!isRedesigned && expiry}
          <AgreeAndContinue
            isRedesigned={isRedesigned}
            allFieldsFilled={allFieldsFilled}
            errorMessage={errorMessage}
            onPress={form.submit}
          />
        </>
      ) : null}
    </>
  );
}

/*
 * Asks for the issuing country first and shows the passport's own fields once there is one. The
 * passport and the country are both held by the caller, and the country is changed through
 * countrySearch, not by typing here.
 */
import { t } from '../../i18n/translator';
import { checkPassport } from '../forms/checks';
import { IssuerChoice } from '../forms/IssuerChoice';
import { type PassportProps, passportFields } from '../forms/passportFields';
import { useDocumentForm } from '../forms/useDocumentForm';
import { VerifyButton } from './VerifyButton';

const placeholder = (field: string) => t(`idCheck.passportFormFields.placeholder.${field}`);

export function PassportFormV1({
  passportIdentity,
  onPassportIdentityChange,
  passportCountries,
  passportCountryCode,
  countrySearch,
  nameFieldsEditable,
  onSubmit,
}: PassportProps & { onSubmit: () => void }) {
  // The issuer is passed beside the document and again to checkPassport, so both must be given the
  // same country.
  const form = useDocumentForm({
    document: passportIdentity,
    onChange: onPassportIdentityChange,
    issuer: passportCountryCode,
    checks: () => checkPassport(passportIdentity, passportCountryCode),
    onSubmit,
  });
  // The pieces are built on each render, even with no country chosen; the condition below decides
  // whether they are drawn.
  const { number, person, expiry } = passportFields(form, {
    passportCountryCode,
    nameFieldsEditable,
    placeholders: {
      givenNames: placeholder('givenNames'),
      otherGivenNames: placeholder('otherGivenNames'),
      surname: placeholder('surname'),
    },
  });
  return (
    <>
      <IssuerChoice
        passportCountries={passportCountries}
        passportCountryCode={passportCountryCode}
        onPress={countrySearch}
      />
      {passportCountryCode ? (
        <>
          {number}
          {person}
          {expiry}
          <VerifyButton I18nId="idCheck.passportFormFields.verify" onPress={form.submit} />
        </>
      ) : null}
    </>
  );
}

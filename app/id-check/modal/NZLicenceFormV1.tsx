/*
 * Collects a New Zealand driver licence and submits it through useDocumentForm. The licence itself
 * belongs to the caller, so each edit leaves through onDriverLicenceChange and returns as a prop.
 */
import { t } from '../../i18n/translator';
import { checkNZLicence } from '../forms/checks';
import { FormInput } from '../forms/FormInput';
import { HelpLink } from '../forms/HelpLink';
import { useDocumentForm } from '../forms/useDocumentForm';
import { FormDate } from '../shared/FormDate';
import { nameFields } from '../shared/nameFields';
import type { DriverLicence } from '../store/records';
import { VerifyButton } from './VerifyButton';

interface Props {
  driverLicence: DriverLicence;
  onDriverLicenceChange: (driverLicence: DriverLicence) => void;
  /**
   * Reaches the inputs made from nameFields; the birth date, licence number and version are not
   * given it.
   */
  nameFieldsEditable: boolean;
  showHelp: (stateCode: string) => void;
  onSubmit: () => void;
}

const text = (key: string) => t(`idCheck.formFields.${key}`);
/**
 * Maps document fields to translation keys, which differ: otherGivenNames shows
 * idCheck.formFields.middleName. A field added to nameFields needs an entry here too, or its
 * placeholder has no key to look up.
 */
const placeholders = {
  givenNames: 'firstName',
  otherGivenNames: 'middleName',
  surname: 'lastName',
};

export function NZLicenceFormV1({
  driverLicence,
  onDriverLicenceChange,
  nameFieldsEditable,
  showHelp,
  onSubmit,
}: Props) {
  const form = useDocumentForm({
    document: driverLicence,
    onChange: onDriverLicenceChange,
    // Rebuilt on each render, so it checks the licence now on show and not the one the form opened
    // with.
    checks: () => checkNZLicence(driverLicence),
    onSubmit,
  });
  return (
    <>
      <HelpLink onPress={() => showHelp('NZ')} />
      {nameFields.map(([field]) => (
        <FormInput
          key={field}
          {...form.text(field)}
          placeholder={text(placeholders[field])}
          accessibilityLabel={field}
          editable={nameFieldsEditable}
        />
      ))}
      <FormDate {...form.date('dob')} caption={text('dob')} accessibilityLabel="dob" />
      <FormInput
        {...form.text('licenceNumber', 'versionNumber')}
        placeholder={text('licenceNumber')}
        accessibilityLabel="licenceNumber"
        maxLength={8}
      />
      <FormInput
        {...form.text('versionNumber')}
        placeholder={text('licenceVersion')}
        accessibilityLabel="versionNumber"
        maxLength={3}
      />
      <VerifyButton onPress={form.submit} />
    </>
  );
}

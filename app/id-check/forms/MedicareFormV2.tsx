/*
 * Joins the shared Medicare fields to the checks, the hints about the profile and the submit
 * button. The host owns the card, and each edit goes back to it through onMedicareIdentityChange.
 * A card without a colour shows neither the remaining fields nor the button.
 */
import { useSelector } from 'react-redux';
import { t } from '../../i18n/translator';
import { nameAsSent } from '../../register/checks/nameAsSent';
import { getRegistrationRedesignV1Enabled } from '../../services/flags/store/selectors';
import { getFullName, getFullNameWithMiddleNameIntial } from '../shared/names';
import type { MedicareIdentity } from '../store/records';
import { AgreeAndContinue } from './AgreeAndContinue';
import { checkMedicare } from './checks';
import type { GovernmentIdFormProps } from './GovernmentIdFormProps';
import { MedicareFields } from './MedicareFields';
import { useClearHints } from './useClearHints';
import { useDocumentForm } from './useDocumentForm';
import { useMismatchNotes } from './useMismatchNotes';

interface Props extends GovernmentIdFormProps {
  medicareIdentity: MedicareIdentity;
  onMedicareIdentityChange: (medicareIdentity: MedicareIdentity) => void;
  showHelp: () => void;
}

export function MedicareFormV2({
  medicareIdentity,
  onMedicareIdentityChange,
  nameFromProfile,
  showHelp,
  errorMessage,
  onSubmit,
}: Props) {
  const isRedesigned = useSelector(getRegistrationRedesignV1Enabled);
  // Opening the colour list calls this, and the service's error is included only in the redesign,
  // where this form is the one to show it.
  const clearHints = useClearHints({ withError: isRedesigned });
  const { givenNames, otherGivenNames, surname, dob } = nameFromProfile;
  // The card has a single name field while the profile has three parts, so the profile's name is
  // written out in two ways and the typed one may match either.
  const spellings = [getFullName, getFullNameWithMiddleNameIntial].map((spell) =>
    spell(givenNames, otherGivenNames, surname),
  );
  // The birth date is compared as it stands, whereas the name goes through nameAsSent first. The
  // spellings do not, so the profile must already hold names in that form.
  const noteOn = useMismatchNotes((field: 'name' | 'dob') =>
    field === 'dob'
      ? medicareIdentity.dob === dob
      : spellings.includes(nameAsSent(medicareIdentity.name)),
  );
  // There is no onRefused here because this form has no read-only summary: by the time the button
  // can be pressed, each field is on the screen as an input.
  const form = useDocumentForm({
    document: medicareIdentity,
    onChange: onMedicareIdentityChange,
    checks: () => checkMedicare(medicareIdentity),
    onSubmit,
  });

  // All five fields are required besides the colour, which must be set before the button appears
  // at all.
  return (
    <>
      <MedicareFields
        form={form}
        colour={medicareIdentity.colour}
        captions={{
          dob: t(
            isRedesigned ? 'idCheck.passportFormFields.dateOfBirth' : 'idCheck.formFields.dob',
          ),
          expiryDate: t('idCheck.auCreditHeader.validTo'),
        }}
        isRedesigned={isRedesigned}
        noteOn={noteOn}
        onOpenColours={clearHints}
        showHelp={showHelp}
      />
      {medicareIdentity.colour ? (
        <AgreeAndContinue
          isRedesigned={isRedesigned}
          allFieldsFilled={form.allFieldsFilled(
            'name',
            'dob',
            'medicareNumber',
            'referenceNumber',
            'expiryDate',
          )}
          errorMessage={errorMessage}
          onPress={form.submit}
        />
      ) : null}
    </>
  );
}

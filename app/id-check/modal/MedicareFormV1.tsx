/*
 * Connects the shared Medicare fields to a document held by the caller: edits go out through
 * onMedicareIdentityChange and come back as props.
 */
import { checkMedicare } from '../forms/checks';
import { MedicareFields } from '../forms/MedicareFields';
import { useDocumentForm } from '../forms/useDocumentForm';
import type { MedicareIdentity } from '../store/records';
import { VerifyButton } from './VerifyButton';

interface Props {
  medicareIdentity: MedicareIdentity;
  onMedicareIdentityChange: (medicareIdentity: MedicareIdentity) => void;
  showHelp: () => void;
  onSubmit: () => void;
}

/** As on the card, in every language. */
const captions = { dob: 'Date of birth', expiryDate: 'Valid to' };

export function MedicareFormV1({
  medicareIdentity,
  onMedicareIdentityChange,
  showHelp,
  onSubmit,
}: Props) {
  const form = useDocumentForm({
    document: medicareIdentity,
    onChange: onMedicareIdentityChange,
    // Closes over this render's card, so the checks read the same values that the fields show.
    checks: () => checkMedicare(medicareIdentity),
    onSubmit,
  });
  // Until a colour is chosen there is no verify button, and so no submitting from it.
  const { colour } = medicareIdentity;
  return (
    <>
      <MedicareFields form={form} colour={colour} captions={captions} showHelp={showHelp} />
      {colour ? <VerifyButton onPress={form.submit} /> : null}
    </>
  );
}

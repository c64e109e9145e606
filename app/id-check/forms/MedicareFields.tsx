/*
 * Lays out the fields of a Medicare card, with all but the colour hidden until a colour is chosen.
 * It holds no values: they are read and changed through the form object, and the caller adds
 * captions, hints and help.
 */
import { t } from '../../i18n/translator';
import { FormDate } from '../shared/FormDate';
import type { MedicareIdentity } from '../store/records';
import { FirstChoice } from './FirstChoice';
import { FormInput } from './FormInput';
import { HelpLink } from './HelpLink';
import type { DocumentForm } from './useDocumentForm';

/**
 * The chosen word is stored as it stands, and the expiry date below compares it with Green letter
 * for letter, so the two must change together.
 */
const colours = ['Green', 'Blue', 'Yellow'];

interface Props {
  form: DocumentForm<MedicareIdentity>;
  colour: string;
  captions: { dob: string; expiryDate: string };
  isRedesigned?: boolean;
  /**
   * Returns props to spread over a field. Without it nothing is spread, and the fields show no
   * hints.
   */
  noteOn?: (field: 'name' | 'dob') => object;
  onOpenColours?: () => void;
  showHelp: () => void;
}

/** The card's colour and, once that is chosen, what is printed on it. */
export function MedicareFields({
  form,
  colour,
  captions,
  isRedesigned,
  noteOn,
  onOpenColours,
  showHelp,
}: Props) {
  // The second argument names the field that follows in the form's order, as in name and then dob.
  const input = (field: keyof MedicareIdentity, next: keyof MedicareIdentity) => ({
    ...form.text(field, next),
    isRedesigned,
    accessibilityLabel: field,
  });
  const date = (field: 'dob' | 'expiryDate') => ({
    ...form.date(field),
    isRedesigned,
    accessibilityLabel: field,
    caption: captions[field],
  });
  // The date of birth is given no next field, so it moves the focus to medicareNumber itself once
  // complete. The hints are spread after the common props and would win over them if both set the
  // same one. Only a green card hides the day of its expiry date.
  return (
    <>
      {colour ? <HelpLink onPress={showHelp} /> : null}
      <FirstChoice
        isRedesigned={isRedesigned}
        choices={colours}
        chosen={colour}
        placeholder={t('idCheck.formFields.cardColour')}
        onOpen={onOpenColours}
        onChoose={(chosen) => form.fieldDidChange('colour', chosen)}
      />
      {colour ? (
        <>
          <FormInput
            {...input('name', 'dob')}
            {...noteOn?.('name')}
            placeholder={t('idCheck.formFields.fullName')}
          />
          <FormDate
            {...date('dob')}
            {...noteOn?.('dob')}
            onComplete={() => form.focus('medicareNumber')}
          />
          <FormInput
            {...input('medicareNumber', 'referenceNumber')}
            placeholder={t('idCheck.formFields.medicareNumber')}
            keyboardType="numeric"
            maxLength={10}
          />
          <FormInput
            {...input('referenceNumber', 'expiryDate')}
            placeholder={t('idCheck.formFields.referenceNumber')}
            keyboardType="numeric"
            maxLength={1}
          />
          <FormDate {...date('expiryDate')} hideDay={colour === 'Green'} />
        </>
      ) : null}
    </>
  );
}

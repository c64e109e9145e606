/*
 * Shows the name and birth date as text with a link for editing them, and names the fields this
 * text stands for. The forms use that list to tell when a refused field may be hidden behind the
 * summary.
 */
import { View } from 'react-native';
import { dateUtils } from '../../ui/format/dateUtils';
import { TLBlueLink } from '../../ui/text/TLBlueLink';
import { atoms } from '../../ui/theme/theme';
import { LabelledValue } from '../shared/LabelledValue';
import { getFullName } from '../shared/names';
import type { PersonalDetails } from '../store/records';

/**
 * Typed as plain strings so that includes accepts the name of any field in a document.
 */
export const personalFields: readonly string[] = [
  'givenNames',
  'otherGivenNames',
  'surname',
  'dob',
];

export function NameSummary({ details, onEdit }: { details: PersonalDetails; onEdit: () => void }) {
  const { givenNames, otherGivenNames, surname, dob } = details;
  // The link is laid over the corner of the first value. It comes earlier in the tree, so without
  // the zIndex the value would be drawn over it.
  return (
    <View style={atoms.mt3}>
      <View style={[atoms.absolute, atoms.top_1, atoms.right_0, { zIndex: 1 }]}>
        <TLBlueLink I18nId="idCheck.auCreditHeader.editShort" onPress={onEdit} />
      </View>
      <LabelledValue
        I18nId="idCheck.auCreditHeader.legalName"
        value={getFullName(givenNames, otherGivenNames, surname)}
      />
      <LabelledValue
        I18nId="register.nameContainer.DOB"
        value={dateUtils.convertShortToTLFormat(dob)}
      />
    </View>
  );
}

import { useState } from 'react';
import { t } from '../../i18n/translator';

/** Hints under fields that were left with something else than the profile has. They never block. */
export function useMismatchNotes<Field extends string>(matchesProfile: (field: Field) => boolean) {
  const [differing, setDiffering] = useState<Partial<Record<Field, boolean>>>({});
  const [left, setLeft] = useState<Field>();

  // Judged when the form is drawn again: a year loses the focus before its last digit has reached the record.
  if (left) {
    setLeft(undefined);
    setDiffering({ ...differing, [left]: !matchesProfile(left) });
  }

  return (field: Field) => ({
    onBlur: () => setLeft(field),
    note: differing[field]
      ? t(`idCheck.auCreditHeader.${field === 'dob' ? 'dob' : 'name'}Mismatch`)
      : null,
  });
}

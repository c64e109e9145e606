import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { clearError } from '../../base/workflows/clearError';
import { dismissKeyboard } from '../../platform/keyboard';
import { getAddress, getFormattedAddress } from '../../profile/store/consumerSelectors';
import type { CheckResult } from '../../register/checks/CheckResult';
import { isValidDob } from '../../register/checks/dates';
import { isValidName } from '../../register/checks/isValidName';
import type { ResidentialAddress } from '../../register/ResidentialAddressField';
import { registerStep1 } from '../../register/store/actions';
import { emptyAddress } from '../shared/emptyAddress';
import { getPersonalDetails } from '../shared/getPersonalDetails';
import type { PersonalDetails } from '../store/records';
import { getIsUpdatingProfile } from '../store/selectors';

type Field = keyof PersonalDetails;

const checks: Record<Field, (typed: string) => CheckResult> = {
  givenNames: (typed) => isValidName(typed, 'givenNames'),
  otherGivenNames: (typed) => isValidName(typed, 'otherGivenNames'),
  surname: (typed) => isValidName(typed, 'lastName'),
  dob: isValidDob,
};

const fields = Object.keys(checks) as Field[];

function refusedIn(stored: PersonalDetails): Partial<Record<Field, CheckResult>> {
  const judged = fields.map((field) => [field, checks[field](stored[field])] as const);
  return Object.fromEntries(judged.filter(([field, { isValid }]) => stored[field] && !isValid));
}

export type ProfileEdit = ReturnType<typeof useProfileEdit>;

/** The screen's own copy of the profile. It is taken once, and outlives the views that show and edit it. */
export function useProfileEdit() {
  const dispatch = useDispatch();
  const stored = useSelector(getPersonalDetails);
  const address = useSelector(getAddress) ?? emptyAddress;
  const text = useSelector(getFormattedAddress) ?? '';
  const isUpdating = useSelector(getIsUpdatingProfile);

  const [editedProfile, setEditedProfile] = useState(stored);
  const [home, setHome] = useState<ResidentialAddress>({ address, text, isSearchEntry: true });
  const [dobCompleted, setDobCompleted] = useState(false);
  // Nothing is said about a field before it has been left, unless what is stored there is refused.
  const [judged, setJudged] = useState(() => refusedIn(stored));
  // Known at once, also of what the phone fills in without a visit to the field.
  const isValid = (field: Field) => checks[field](editedProfile[field]).isValid;

  function submitProfile() {
    if (isUpdating) return;
    const { givenNames, surname, dob, otherGivenNames } = editedProfile;
    dismissKeyboard();
    dispatch(clearError());
    dispatch(registerStep1(givenNames, surname, dob, otherGivenNames, true, home.address));
  }

  return {
    editedProfile,
    setEditedProfile,
    home,
    setHome,
    dobCompleted,
    setDobCompleted,
    isValid: fields.every(isValid),
    faultOf: (field: Field) => (isValid(field) ? undefined : judged[field]?.description),
    check: (field: Field, typed: string) =>
      setJudged((before) => ({ ...before, [field]: checks[field](typed) })),
    isUpdating,
    submitProfile,
  };
}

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
  // Without descriptions: nothing is said about a field before it has been left.
  const [fieldValidity, setFieldValidity] = useState<Record<Field, CheckResult>>(() => ({
    givenNames: { isValid: checks.givenNames(stored.givenNames).isValid },
    otherGivenNames: { isValid: true },
    surname: { isValid: checks.surname(stored.surname).isValid },
    dob: { isValid: checks.dob(stored.dob).isValid },
  }));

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
    fieldValidity,
    check: (field: Field, typed: string) =>
      setFieldValidity((before) => ({ ...before, [field]: checks[field](typed) })),
    isUpdating,
    submitProfile,
  };
}

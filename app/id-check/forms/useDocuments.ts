/*
 * Holds the typed values of a driver licence, a passport and a Medicare card side by side, so
 * switching between them loses nothing. Names and birth date start from the profile, and the
 * chosen document starts as the first one available. Two blocks adjust state during rendering, one
 * when the profile changes and one when the number of available documents does. `send` builds the
 * request for a kind from what is typed at that moment and dispatches it.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { nameAsSent } from '../../register/checks/nameAsSent';
import { getPersonalDetails } from '../shared/getPersonalDetails';
import { verifyLicence, verifyMedicare, verifyPassport } from '../store/actions';
import type {
  DocumentKind,
  DriverLicence,
  MedicareIdentity,
  PassportIdentity,
  PersonalDetails,
} from '../store/records';
import { getAvailableIdentityDocuments, getPassportCountryCode } from '../store/selectors';

/**
 * Cleans the three names in a copy just before sending; what the form shows stays as typed.
 */
const withNamesAsSent = <Document extends PersonalDetails>(document: Document): Document => ({
  ...document,
  givenNames: nameAsSent(document.givenNames),
  otherGivenNames: nameAsSent(document.otherGivenNames),
  surname: nameAsSent(document.surname),
});

export type Documents = ReturnType<typeof useDocuments>;

/**
 * What is typed of the three documents, which of them is chosen, and the way out to the service.
 * `followsProfile`: names and birth date are filled in again when the profile's change, on the Medicare card the date too.
 */
export function useDocuments({ followsProfile }: { followsProfile: boolean }) {
  const dispatch = useDispatch();
  const details = useSelector(getPersonalDetails);
  const available = useSelector(getAvailableIdentityDocuments);
  const countryCode = useSelector(getCountryCode);
  const passportCountryCode = useSelector(getPassportCountryCode);

  const [driverLicence, setDriverLicence] = useState<DriverLicence>({
    ...details,
    licenceNumber: '',
  });
  const [passportIdentity, setPassportIdentity] = useState<PassportIdentity>({
    ...details,
    passportNumber: '',
  });
  const [medicareIdentity, setMedicareIdentity] = useState<MedicareIdentity>({
    colour: '',
    name: '',
    dob: followsProfile ? details.dob : '',
    medicareNumber: '',
    referenceNumber: '',
    expiryDate: '',
  });

  const [filledFrom, setFilledFrom] = useState(details);
  // Setting state while rendering makes React render again at once, before children show stale
  // values. `setFilledFrom` has to be part of it: it makes the condition false next time, where
  // otherwise it would loop. The comparison is by reference.
  if (followsProfile && details !== filledFrom) {
    setFilledFrom(details);
    // `details` is spread last, so it replaces typed names and birth date while the licence number
    // stays.
    setDriverLicence({ ...driverLicence, ...details });
    setPassportIdentity({ ...passportIdentity, ...details });
    // The card has a single `name` field instead of the three of the profile, so it is emptied
    // rather than filled.
    setMedicareIdentity({ ...medicareIdentity, name: '', dob: details.dob });
  }

  // A document that has been verified leaves the list.
  const [selected, select] = useState<DocumentKind | undefined>(available[0]);
  const [count, setCount] = useState(available.length);
  // With two documents, verifying the first takes the length from 2 to 1 and selects the one left.
  // When the list runs empty, the selection is cleared only if `followsProfile` is off; otherwise
  // the last kind stays selected.
  if (available.length !== count) {
    setCount(available.length);
    if (available.length || !followsProfile) select(available[0]);
  }

  const creditPolicyAgree = false;
  const requests = {
    // Functions, so that an action is created only for the kind that is sent.
    driverLicence: () =>
      verifyLicence({ creditPolicyAgree, ...withNamesAsSent(driverLicence) }, countryCode),
    medicare: () => {
      const name = nameAsSent(medicareIdentity.name);
      // `name` comes after the spread so that the cleaned name wins over the typed one.
      return verifyMedicare({ creditPolicyAgree, ...medicareIdentity, name });
    },
    // `countryCode` is the country that issued the passport here, whereas the licence request
    // takes the profile's.
    passport: () =>
      verifyPassport({
        creditPolicyAgree,
        ...withNamesAsSent(passportIdentity),
        countryCode: passportCountryCode,
      }),
  };

  return {
    available,
    selected,
    select,
    // `void` keeps the result of the dispatch from callers.
    send: (kind: DocumentKind) => void dispatch(requests[kind]()),
    licence: { driverLicence, onDriverLicenceChange: setDriverLicence },
    medicare: { medicareIdentity, onMedicareIdentityChange: setMedicareIdentity },
    passport: {
      passportIdentity,
      onPassportIdentityChange: setPassportIdentity,
      passportCountryCode,
    },
  };
}

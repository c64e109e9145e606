/*
 * Checks the personal details from the form, stores them cleaned up and moves the consumer on. The
 * first fault found ends the run with a failure action. Otherwise the success action goes out
 * before a profile request or a change of screen, and the redesign flag picks which of the two
 * generators takes over.
 */
import { put, type SagaGenerator, select, takeLatest } from 'typed-redux-saga';
import { moveNow } from '../../base/navigation/moveNow';
import { plain } from '../../base/navigation/navigationActions';
import { guarded } from '../../base/workflows/guarded';
import { createConsumerProfile, updateConsumerProfile } from '../../profile/store/consumerActions';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { getRegistrationRedesignV1Enabled } from '../../services/flags/store/selectors';
import { readShortDate } from '../../ui/format/readShortDate';
import { faultOfDob } from '../checks/dates';
import { isValidName } from '../checks/isValidName';
import { nameAsSent } from '../checks/nameAsSent';
import {
  REGISTER_STEP_1_FAILURE,
  REGISTER_STEP_1_REQUEST,
  type registerStep1,
  registerStep1Success,
} from '../store/actions';

type Details = ReturnType<typeof registerStep1>;

/** Checks names and date of birth, of a sign-up or of a profile that is corrected, and leads on. */
function* doRegisterStep1(details: Details): SagaGenerator<void> {
  const errorCode = firstFault(details);
  if (errorCode) {
    // The nesting under json carries the code to errorKey in the register state, as
    // registration.test.tsx expects it.
    yield* put({ type: REGISTER_STEP_1_FAILURE, error: { json: { errorCode } } });
    return;
  }
  const { givenNames, surname, otherGivenNames } = details;
  // An empty optional name stops at && and is passed on as it is, without going through
  // nameAsSent.
  yield* put(
    registerStep1Success({
      givenNames: givenNames && nameAsSent(givenNames),
      surname: surname && nameAsSent(surname),
      dob: readShortDate(details.dob ?? '') ?? undefined,
      otherGivenNames: otherGivenNames && nameAsSent(otherGivenNames),
    }),
  );
  const isRedesigned = yield* select(getRegistrationRedesignV1Enabled);
  yield* isRedesigned ? leadOnRedesigned(details) : leadOn(details);
}

/**
 * The order of the checks decides which single fault is shown: 'Ada' with neither surname nor date
 * gives 'no_surname', and 'no_dob' comes up only once the surname is good.
 */
function firstFault({ givenNames, otherGivenNames, surname, dob }: Details) {
  if (!givenNames?.trim()) return 'no_given_names';
  if (!isValidName(givenNames).isValid) return 'invalid_given_names';
  // An empty string is skipped here, but a lone blank is truthy and gets refused.
  if (otherGivenNames && !isValidName(otherGivenNames).isValid) return 'invalid_other_given_names';
  if (!surname?.trim()) return 'no_surname';
  if (!isValidName(surname).isValid) return 'invalid_surname';
  return dob ? faultOfDob(dob) : 'no_dob';
}

function* leadOnRedesigned({ address, isUpdating }: Details): SagaGenerator<void> {
  const isBritish = (yield* select(getCountryCode)) === 'GB';
  if (address && isUpdating) yield* put(updateConsumerProfile(address));
  if (address && !isUpdating) yield* put(createConsumerProfile(address));
  // Without this move the redesign stays on its screen, whichever request went out.
  if (isBritish && isUpdating) moveNow(plain('resubmitAddressContainer'));
}

function* leadOn({ address, isUpdating }: Details): SagaGenerator<void> {
  // An address wins over isUpdating: it is sent as an update even at a first sign-up, and no
  // screen is opened here.
  if (address) yield* put(updateConsumerProfile(address));
  else if (isUpdating) moveNow(plain('resubmitAddressContainer'));
  else moveNow(plain('registerAddressSearch'));
}

export const watchRegisterStep1 = guarded(takeLatest, REGISTER_STEP_1_REQUEST, doRegisterStep1);

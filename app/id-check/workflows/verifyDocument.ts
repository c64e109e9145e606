import { put, select } from 'typed-redux-saga';
import { on } from '../../base/workflows/on';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import {
  doCreateLicenceIdentity,
  doCreateMedicareIdentity,
  doCreatePassportIdentity,
} from '../../services/api/identity';
import { request } from '../../services/requestActions';
import { trackFailureEvent, trackSuccessEvent } from '../events';
import * as idCheck from '../store/actions';
import {
  getCurrentWorkflow,
  getIdStatusType,
  getIsIdFailed,
  getIsIdVerified,
  getSoftIdCheckAvailable,
} from '../store/selectors';
import { refreshConsumerIdentities } from './refreshConsumerIdentities';
import { watchLatest } from './watchLatest';

const licenceAnswers = [idCheck.VERIFY_LICENCE_SUCCESS, idCheck.VERIFY_LICENCE_FAILURE] as const;
const medicareAnswers = [idCheck.VERIFY_MEDICARE_SUCCESS, idCheck.VERIFY_MEDICARE_FAILURE] as const;
const passportAnswers = [idCheck.VERIFY_PASSPORT_SUCCESS, idCheck.VERIFY_PASSPORT_FAILURE] as const;

const verifyLicenceFlow = ({
  driverLicence,
  countryCode,
}: ReturnType<typeof idCheck.verifyLicence>) =>
  request(doCreateLicenceIdentity, licenceAnswers, driverLicence, countryCode);

const verifyMedicareFlow = ({ medicareIdentity }: ReturnType<typeof idCheck.verifyMedicare>) =>
  request(doCreateMedicareIdentity, medicareAnswers, medicareIdentity);

const verifyPassportFlow = ({ passportIdentity }: ReturnType<typeof idCheck.verifyPassport>) =>
  request(doCreatePassportIdentity, passportAnswers, passportIdentity);

function* handleVerifyResponse({
  type,
  data,
  error,
}: {
  type: string;
  data?: { status?: string };
  error?: unknown;
}) {
  const isSuccess = idCheck.ID_SUCCESS_TYPES.includes(type);
  // A sign-out has let the request go and emptied the store: there is nobody to ask for.
  if (!isSuccess && !error && !(yield* select(getIdStatusType))) return;

  const workflow = yield* select(getCurrentWorkflow);
  yield* refreshConsumerIdentities();
  if (!isSuccess) return;
  if (yield* select(getIsIdVerified)) trackSuccessEvent(workflow);
  else if (yield* select(getIsIdFailed)) trackFailureEvent(workflow);

  // New Zealand wants a second proof: the profile, or else another document.
  if (data?.status !== 'VERIFIED' || (yield* select(getCountryCode)) !== 'NZ') return;
  const isProfileUnchecked = yield* select(getSoftIdCheckAvailable);
  yield* put({
    type: isProfileUnchecked
      ? idCheck.VERIFY_CONSUMER_PROFILE_REQUEST
      : idCheck.SOFT_ID_CHECK_UNAVAILABLE,
  });
}

export const watchVerifyLicence = on(idCheck.VERIFY_LICENCE_REQUEST, verifyLicenceFlow);
export const watchVerifyMedicare = on(idCheck.VERIFY_MEDICARE_REQUEST, verifyMedicareFlow);
export const watchVerifyPassport = on(idCheck.VERIFY_PASSPORT_REQUEST, verifyPassportFlow);
export const watchVerifyResponse = watchLatest(
  [...licenceAnswers, ...medicareAnswers, ...passportAnswers],
  handleVerifyResponse,
);

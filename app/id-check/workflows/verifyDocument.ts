import { put, type SagaGenerator, select, take, takeLeading } from 'typed-redux-saga';
import { getIsShowingIdCheckModal } from '../../base/navigation/activeRoute';
import { fromHere } from '../../base/navigation/fromHere';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import {
  doCreateLicenceIdentity,
  doCreateMedicareIdentity,
  doCreatePassportIdentity,
} from '../../services/api/identity';
import { type ChangeRequest, request } from '../../services/requestActions';
import { errand } from '../../services/workflows/errand';
import { trackFailureEvent, trackSuccessEvent } from '../events';
import * as idCheck from '../store/actions';
import type { DocumentKind, IdCheckWorkflow } from '../store/records';
import { getVerificationError } from '../store/reducer';
import {
  getAcceptedIdentityDocuments,
  getCurrentWorkflow,
  getIsIdFailed,
  getIsIdVerified,
  getSoftIdCheckAvailable,
} from '../store/selectors';
import { refreshConsumerIdentities } from './refreshConsumerIdentities';

const licenceAnswers = [idCheck.VERIFY_LICENCE_SUCCESS, idCheck.VERIFY_LICENCE_FAILURE] as const;
const medicareAnswers = [idCheck.VERIFY_MEDICARE_SUCCESS, idCheck.VERIFY_MEDICARE_FAILURE] as const;
const passportAnswers = [idCheck.VERIFY_PASSPORT_SUCCESS, idCheck.VERIFY_PASSPORT_FAILURE] as const;

const verifyLicenceFlow = ({
  driverLicence,
  countryCode,
}: ReturnType<typeof idCheck.verifyLicence>) =>
  verify(
    'driverLicence',
    idCheck.VERIFY_LICENCE_FAILURE,
    request(doCreateLicenceIdentity, licenceAnswers, driverLicence, countryCode),
  );

const verifyMedicareFlow = ({ medicareIdentity }: ReturnType<typeof idCheck.verifyMedicare>) =>
  verify(
    'medicare',
    idCheck.VERIFY_MEDICARE_FAILURE,
    request(doCreateMedicareIdentity, medicareAnswers, medicareIdentity),
  );

const verifyPassportFlow = ({ passportIdentity }: ReturnType<typeof idCheck.verifyPassport>) =>
  verify(
    'passport',
    idCheck.VERIFY_PASSPORT_FAILURE,
    request(doCreatePassportIdentity, passportAnswers, passportIdentity),
  );

function* verify(
  kind: DocumentKind,
  failureType: string,
  document: ChangeRequest,
): SagaGenerator<void> {
  const workflow = yield* select(getCurrentWorkflow);
  const { outcome } = yield* errand(document, {
    readAnew: idCheck.fetchConsumerIdentities,
    failure: (error) => getVerificationError({ type: failureType, error }).errorMessage,
    isMade: (state) => getAcceptedIdentityDocuments(state).includes(kind),
    reply: () => ({ status: 'VERIFIED' }),
    // Its help and its list of countries lie over the check.
    here: { ...fromHere(), isInFront: getIsShowingIdCheckModal },
    onceMade: (_, data) => leadOn(workflow, data?.status === 'VERIFIED'),
  });
  if (outcome === 'refused') yield* refreshConsumerIdentities();
}

function* leadOn(workflow: IdCheckWorkflow | null, isAccepted: boolean): SagaGenerator<void> {
  // A reading that fails is repeated, and leads on once it has come. Until then nobody sends an accepted document again.
  yield* take([
    idCheck.FETCH_CONSUMER_IDENTITIES_SUCCESS,
    ...(isAccepted ? [] : [idCheck.FETCH_CONSUMER_IDENTITIES_FAILURE]),
  ]);
  if (yield* select(getIsIdVerified)) trackSuccessEvent(workflow);
  else if (yield* select(getIsIdFailed)) trackFailureEvent(workflow);

  // New Zealand wants a second proof: the profile, or else another document.
  if (!isAccepted || (yield* select(getCountryCode)) !== 'NZ') return;
  const isProfileUnchecked = yield* select(getSoftIdCheckAvailable);
  yield* put({
    type: isProfileUnchecked
      ? idCheck.VERIFY_CONSUMER_PROFILE_REQUEST
      : idCheck.SOFT_ID_CHECK_UNAVAILABLE,
  });
}

const watch = <Sent extends { type: string }>(
  type: Sent['type'],
  flow: (action: Sent) => Generator,
) => guarded<Sent>(takeLeading, type, untilSignOut(flow));

export const watchVerifyLicence = watch(idCheck.VERIFY_LICENCE_REQUEST, verifyLicenceFlow);
export const watchVerifyMedicare = watch(idCheck.VERIFY_MEDICARE_REQUEST, verifyMedicareFlow);
export const watchVerifyPassport = watch(idCheck.VERIFY_PASSPORT_REQUEST, verifyPassportFlow);

import { put, type SagaGenerator, select, takeLatest } from 'typed-redux-saga';
import { leave } from '../../base/navigation/leave';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { VERIFY_CONSUMER_PROFILE_REQUEST } from '../../id-check/store/actions';
import {
  doUpdateConsumerAddressRequest,
  doUpdateConsumerProfileRequest,
} from '../../services/api/account';
import { request } from '../../services/requestActions';
import { answerTo } from '../../services/workflows/answerTo';
import type { ConsumerAddress } from '../store/addresses';
import * as consumer from '../store/consumerActions';
import { getCountryCode } from '../store/consumerSelectors';
import { consumerRequest, fetchConsumerStep } from './fetchConsumer';
import { isAddressAccepted } from './isAddressAccepted';
import { profileOfSignUp } from './profileOfSignUp';

interface AddressRequest {
  type: string;
  address: ConsumerAddress;
}

/** A refused address also ends the posting that the request began. */
function* passesCheck(address: ConsumerAddress): SagaGenerator<boolean> {
  const isAccepted = yield* isAddressAccepted(address);
  if (!isAccepted) yield* put({ type: consumer.UPDATE_CONSUMER_ADDRESS_VALIDATION_FAILURE });
  return isAccepted;
}

function* storeAddress(address: ConsumerAddress): SagaGenerator<boolean> {
  if (!(yield* passesCheck(address))) return false;
  const answers = [
    consumer.UPDATE_CONSUMER_ADDRESS_SUCCESS,
    consumer.UPDATE_CONSUMER_ADDRESS_FAILURE,
  ] as const;
  const { isSuccess } = yield* answerTo(request(doUpdateConsumerAddressRequest, answers, address));
  return isSuccess;
}

/** Names, birth date and address were corrected: the identity check looks at them again. */
function* updateProfile({ address }: AddressRequest) {
  if (!(yield* passesCheck(address))) return;
  const answers = [consumer.UPDATE_PROFILE_SUCCESS, consumer.UPDATE_PROFILE_FAILURE] as const;
  const profile = yield* profileOfSignUp(address);
  const { isSuccess } = yield* answerTo(request(doUpdateConsumerProfileRequest, answers, profile));
  if (!isSuccess) return;
  const countryCode = yield* select(getCountryCode);
  yield* answerTo(consumerRequest);
  yield* put({ type: VERIFY_CONSUMER_PROFILE_REQUEST, toHard: true });
  if (countryCode === 'GB') leave('idCheckBiometric');
}

function* updateAddress({ address }: AddressRequest) {
  if (!(yield* storeAddress(address))) return;
  leave('updateAddress');
  yield* fetchConsumerStep();
}

/** The identity check did not find the address, and the consumer has looked at it again. */
function* verifyAddress({ address }: AddressRequest) {
  const isStored = yield* storeAddress(address);
  if (!isStored) {
    yield* put({ type: consumer.VERIFY_CONSUMER_ADDRESS_FAILURE });
    return;
  }
  yield* put({ type: consumer.VERIFY_CONSUMER_ADDRESS_SUCCESS });
  yield* put({ type: VERIFY_CONSUMER_PROFILE_REQUEST });
}

const watch = (type: string, workflow: (action: AddressRequest) => Generator) =>
  guarded(takeLatest, type, untilSignOut(workflow));

export const watchConsumerUpdate = watch(consumer.UPDATE_PROFILE_REQUEST, updateProfile);
export const watchConsumerAddressUpdate = watch(
  consumer.UPDATE_CONSUMER_ADDRESS_REQUEST,
  updateAddress,
);
export const watchConsumerAddressVerify = watch(
  consumer.VERIFY_CONSUMER_ADDRESS_REQUEST,
  verifyAddress,
);

import { put, type SagaGenerator, select, take, takeEvery } from 'typed-redux-saga';
import type { Here } from '../../base/navigation/fromHere';
import { leave } from '../../base/navigation/leave';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { VERIFY_CONSUMER_PROFILE_REQUEST } from '../../id-check/store/actions';
import {
  doUpdateConsumerAddressRequest,
  doUpdateConsumerProfileRequest,
} from '../../services/api/account';
import { request } from '../../services/requestActions';
import { errand } from '../../services/workflows/errand';
import type { ConsumerAddress } from '../store/addresses';
import * as consumer from '../store/consumerActions';
import { refusalText } from '../store/consumerErrorFields';
import { getAddress, getCountryCode, getProfile } from '../store/consumerSelectors';
import { isAddressAccepted } from './isAddressAccepted';
import { isSameLine, isSameName } from './isSame';
import { type ProfileOfSignUp, profileOfSignUp } from './profileOfSignUp';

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

const isHeld = (sent: ConsumerAddress) => (state: StoreState) => {
  const held = getAddress(state);
  const lines = ['line1', 'line2', 'suburb', 'state', 'postcode'] as const;
  return lines.every((line) => isSameLine(held?.[line], sent[line]));
};

function* storeAddress(address: ConsumerAddress, onceMade?: (here: Here) => void) {
  const answers = [
    consumer.UPDATE_CONSUMER_ADDRESS_SUCCESS,
    consumer.UPDATE_CONSUMER_ADDRESS_FAILURE,
  ] as const;
  const ended = yield* errand(
    {
      ...request(doUpdateConsumerAddressRequest, answers, address),
      successArgs: { address },
    },
    {
      readAnew: consumer.fetchConsumer,
      failure: refusalText('address', consumer.UPDATE_CONSUMER_ADDRESS_FAILURE),
      isMade: isHeld(address),
      onceMade,
    },
  );
  if (ended.outcome === 'unknown') yield* put({ type: consumer.UPDATE_CONSUMER_ADDRESS_FAILURE }); // looked up in vain
  return ended;
}

const isPersonHeld =
  ({ name, dob }: Pick<ProfileOfSignUp, 'name' | 'dob'>) =>
  (state: StoreState) => {
    const held = getProfile(state);
    const parts = ['givenNames', 'otherGivenNames', 'surname'] as const;
    return (
      held?.dob?.format('YYYY-MM-DD') === dob &&
      parts.every((part) => isSameName(held?.name?.[part], name[part]))
    );
  };

/** Names, birth date and address were corrected: the identity check looks at them again. */
function* updateProfile({ address }: AddressRequest) {
  if (!(yield* passesCheck(address))) return;
  const answers = [consumer.UPDATE_PROFILE_SUCCESS, consumer.UPDATE_PROFILE_FAILURE] as const;
  const profile = yield* profileOfSignUp(address);
  const { outcome, here } = yield* errand(
    { ...request(doUpdateConsumerProfileRequest, answers, profile), successArgs: { address } },
    {
      readAnew: consumer.fetchConsumer,
      failure: refusalText('profile', consumer.CREATE_PROFILE_FAILURE),
      isMade: (state) => isHeld(address)(state) && isPersonHeld(profile)(state),
    },
  );
  if (outcome !== 'done') return;
  // The profile is being read anew, whatever has proved the change.
  yield* take([consumer.FETCH_CONSUMER_SUCCESS, consumer.FETCH_CONSUMER_FAILURE]);
  const hasLeft = !here.isInFront();
  // The result comes to whoever still waits, on the screen beneath.
  if ((yield* select(getCountryCode)) === 'GB') leave('idCheckBiometric');
  yield* put({ type: VERIFY_CONSUMER_PROFILE_REQUEST, toHard: true, hasLeft });
}

function* updateAddress({ address }: AddressRequest) {
  if (!(yield* passesCheck(address))) return;
  yield* storeAddress(address, (here) => here.goBack());
}

/** The identity check did not find the address, and the consumer has looked at it again. */
function* verifyAddress({ address }: AddressRequest) {
  const isStored =
    (yield* passesCheck(address)) && (yield* storeAddress(address)).outcome === 'done';
  if (!isStored) {
    yield* put({ type: consumer.VERIFY_CONSUMER_ADDRESS_FAILURE });
    return;
  }
  yield* put({ type: consumer.VERIFY_CONSUMER_ADDRESS_SUCCESS });
  yield* put({ type: VERIFY_CONSUMER_PROFILE_REQUEST });
}

const watch = (type: string, workflow: (action: AddressRequest) => Generator) =>
  guarded(takeEvery, type, untilSignOut(workflow));

export const watchConsumerUpdate = watch(consumer.UPDATE_PROFILE_REQUEST, updateProfile);
export const watchConsumerAddressUpdate = watch(
  consumer.UPDATE_CONSUMER_ADDRESS_REQUEST,
  updateAddress,
);
export const watchConsumerAddressVerify = watch(
  consumer.VERIFY_CONSUMER_ADDRESS_REQUEST,
  verifyAddress,
);

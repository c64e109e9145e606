import type { Action } from 'redux';
import { put, type SagaGenerator, select, take, takeEvery, takeLeading } from 'typed-redux-saga';
import { fromHere } from '../../base/navigation/fromHere';
import { guarded } from '../../base/workflows/guarded';
import { on } from '../../base/workflows/on';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { t } from '../../i18n/translator';
import { isValidPhoneNumber } from '../../register/checks/contacts';
import { nameAsSent } from '../../register/checks/nameAsSent';
import {
  doCreateConsumerDeliveryAddressRequest,
  doDeleteConsumerDeliveryAddressRequest,
  doFetchConsumerDeliveryAddressRequest,
  doUpdateConsumerDeliveryAddressRequest,
} from '../../services/api/account';
import { request } from '../../services/requestActions';
import { errand } from '../../services/workflows/errand';
import { meanwhile } from '../../services/workflows/readAnew';
import { showToast } from '../../ui/toast/store/actions';
import { type DeliveryAddress, mapToDeliveryAddress } from '../store/addresses';
import * as consumer from '../store/consumerActions';
import { refusalText } from '../store/consumerErrorFields';
import {
  getConsumerDeliveryAddresses,
  getPreferredDeliveryAddress,
} from '../store/consumerSelectors';
import { isSameLine, isSameName, isSameNumber } from './isSame';

const readAnew = consumer.fetchConsumerDeliveryAddresses;

function* createAddress({
  deliveryAddress: { name, phoneNumber, preferred, address },
}: ReturnType<typeof consumer.createNewConsumerDeliveryAddress>): SagaGenerator<void> {
  if (!isValidPhoneNumber(phoneNumber).isValid) {
    yield* put({ type: consumer.VALIDATE_DELIVERY_PHONE_FAILURE });
    return;
  }
  const sent = {
    name: nameAsSent(name.trim()),
    phoneNumber,
    preferred,
    ...mapToDeliveryAddress(address),
  };
  const known = (yield* select(getConsumerDeliveryAddresses)).map(({ id }) => id);
  const getSame = (state: StoreState) =>
    getConsumerDeliveryAddresses(state).filter((each) => isSameAddress(each, sent));
  // Who has left the form may press another address before the answer: the newer choice stays.
  const form = fromHere();
  const waitForAnother = yield* meanwhile(() =>
    take(
      ({ type }: Action<string>) =>
        type === consumer.UPDATE_CONSUMER_DELIVERY_ADDRESS_PREFERRED && !form.isInFront(),
    ),
  );
  const { outcome } = yield* errand(
    request(
      doCreateConsumerDeliveryAddressRequest,
      [
        consumer.CREATE_CONSUMER_DELIVERY_ADDRESS_SUCCESS,
        consumer.CREATE_CONSUMER_DELIVERY_ADDRESS_FAILURE,
      ],
      sent,
    ),
    {
      readAnew,
      failure: refusalText('deliveryAddress', consumer.CREATE_CONSUMER_DELIVERY_ADDRESS_FAILURE),
      isMade: (state) => getSame(state).some(({ id }) => !known.includes(id)),
      *onceMade(here, data) {
        const id = data?.id ?? (yield* select(getSame))[0]?.id;
        if (preferred && id && waitForAnother.isRunning())
          yield* put(consumer.updateConsumerDeliveryPreferred(id));
        here.leadOn('updateDeliveryAddress');
        yield* put(showToast(t('consumer.deliveryAddress.addDeliveryAddress.successToast')));
      },
    },
  );
  if (outcome === 'unknown')
    yield* put({ type: consumer.CREATE_CONSUMER_DELIVERY_ADDRESS_FAILURE }); // looked up in vain
}

function isSameAddress(held: DeliveryAddress, sent: Omit<DeliveryAddress, 'id' | 'preferred'>) {
  const lines = ['address1', 'address2', 'suburb', 'state', 'postcode'] as const;
  return (
    isSameName(held.name, sent.name) &&
    isSameNumber(held.phoneNumber, sent.phoneNumber) &&
    lines.every((line) => isSameLine(held[line], sent[line]))
  );
}

/** A second press on save changes nothing, or the address would be there twice. */
export const watchConsumerCreateDeliveryAddresses = guarded(
  takeLeading,
  consumer.CREATE_CONSUMER_DELIVERY_ADDRESS,
  untilSignOut(createAddress),
);

export const watchConsumerFetchDeliveryAddresses = on(
  consumer.FETCH_CONSUMER_DELIVERY_ADDRESSES,
  () => ({
    ...request(doFetchConsumerDeliveryAddressRequest, [
      consumer.FETCH_CONSUMER_DELIVERY_ADDRESSES_SUCCESS,
      consumer.FETCH_CONSUMER_DELIVERY_ADDRESSES_FAILURE,
    ]),
    givesWay: true,
  }),
);

const preferAddress = ({ id }: ReturnType<typeof consumer.updateConsumerDeliveryPreferred>) =>
  errand(
    {
      ...request(
        doUpdateConsumerDeliveryAddressRequest,
        [
          consumer.UPDATE_CONSUMER_DELIVERY_ADDRESS_PREFERRED_SUCCES,
          consumer.UPDATE_CONSUMER_DELIVERY_ADDRESS_PREFERRED_FAILURE,
        ],
        id,
      ),
      successArgs: { deliveryAddressId: id },
    },
    {
      readAnew,
      failure: refusalText('deliveryAddress'),
      isToldHere: true,
      isMade: (state) => getPreferredDeliveryAddress(state)?.id === id,
    },
  );

const deleteAddress = ({ id }: ReturnType<typeof consumer.deleteConsumerDeliveryAddress>) =>
  errand(
    {
      ...request(
        doDeleteConsumerDeliveryAddressRequest,
        [
          consumer.DELETE_CONSUMER_DELIVERY_ADDRESS_SUCCESS,
          consumer.DELETE_CONSUMER_DELIVERY_ADDRESS_FAILURE,
        ],
        id,
      ),
      successArgs: { deliveryAddressId: id },
    },
    {
      readAnew,
      failure: refusalText('deliveryAddress'),
      isToldHere: true,
      isMade: (state) => !getConsumerDeliveryAddresses(state).some((address) => address.id === id),
    },
  );

export const watchConsumerUpdateDeliveryAddresses = guarded(
  takeEvery,
  consumer.UPDATE_CONSUMER_DELIVERY_ADDRESS_PREFERRED,
  untilSignOut(preferAddress),
);
export const watchConsumerDeleteDeliveryAddresses = guarded(
  takeEvery,
  consumer.DELETE_CONSUMER_DELIVERY_ADDRESS,
  untilSignOut(deleteAddress),
);

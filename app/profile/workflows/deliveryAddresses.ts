import { put, takeLeading } from 'typed-redux-saga';
import { leadOn } from '../../base/navigation/leadOn';
import { guarded } from '../../base/workflows/guarded';
import { on } from '../../base/workflows/on';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { t } from '../../i18n/translator';
import { isValidPhoneNumber } from '../../register/checks/contacts';
import {
  doCreateConsumerDeliveryAddressRequest,
  doDeleteConsumerDeliveryAddressRequest,
  doFetchConsumerDeliveryAddressRequest,
  doUpdateConsumerDeliveryAddressRequest,
} from '../../services/api/account';
import { request } from '../../services/requestActions';
import { answerTo } from '../../services/workflows/answerTo';
import { showToast } from '../../ui/toast/store/actions';
import { mapToDeliveryAddress } from '../store/addresses';
import * as consumer from '../store/consumerActions';

const forms = ['addDeliveryAddress', 'addDeliveryAddressForm'] as const;

function* createAddress({
  deliveryAddress: { name, phoneNumber, preferred, address },
}: ReturnType<typeof consumer.createNewConsumerDeliveryAddress>) {
  if (!isValidPhoneNumber(phoneNumber).isValid) {
    yield* put({ type: consumer.VALIDATE_DELIVERY_PHONE_FAILURE });
    return;
  }
  const { isSuccess, data } = yield* answerTo(
    request(
      doCreateConsumerDeliveryAddressRequest,
      [
        consumer.CREATE_CONSUMER_DELIVERY_ADDRESS_SUCCESS,
        consumer.CREATE_CONSUMER_DELIVERY_ADDRESS_FAILURE,
      ],
      { name, phoneNumber, preferred, ...mapToDeliveryAddress(address) },
    ),
  );
  if (!isSuccess) return;
  if (preferred) yield* put(consumer.updateConsumerDeliveryPreferred(data.id));
  yield* put(consumer.fetchConsumerDeliveryAddresses());
  for (const form of forms) leadOn(form, 'updateDeliveryAddress');
  yield* put(showToast(t('consumer.deliveryAddress.addDeliveryAddress.successToast')));
}

/** A second press on save changes nothing, or the address would be there twice. */
export const watchConsumerCreateDeliveryAddresses = guarded(
  takeLeading,
  consumer.CREATE_CONSUMER_DELIVERY_ADDRESS,
  untilSignOut(createAddress),
);

export const watchConsumerFetchDeliveryAddresses = on(
  consumer.FETCH_CONSUMER_DELIVERY_ADDRESSES,
  () =>
    request(doFetchConsumerDeliveryAddressRequest, [
      consumer.FETCH_CONSUMER_DELIVERY_ADDRESSES_SUCCESS,
      consumer.FETCH_CONSUMER_DELIVERY_ADDRESSES_FAILURE,
    ]),
);

export const watchConsumerUpdateDeliveryAddresses = on(
  consumer.UPDATE_CONSUMER_DELIVERY_ADDRESS_PREFERRED,
  ({ id }: ReturnType<typeof consumer.updateConsumerDeliveryPreferred>) =>
    request(
      doUpdateConsumerDeliveryAddressRequest,
      [
        consumer.UPDATE_CONSUMER_DELIVERY_ADDRESS_PREFERRED_SUCCES,
        consumer.UPDATE_CONSUMER_DELIVERY_ADDRESS_PREFERRED_FAILURE,
      ],
      id,
    ),
);

export const watchConsumerDeleteDeliveryAddresses = on(
  consumer.DELETE_CONSUMER_DELIVERY_ADDRESS,
  ({ id }: ReturnType<typeof consumer.deleteConsumerDeliveryAddress>) =>
    request(
      doDeleteConsumerDeliveryAddressRequest,
      [
        consumer.DELETE_CONSUMER_DELIVERY_ADDRESS_SUCCESS,
        consumer.DELETE_CONSUMER_DELIVERY_ADDRESS_FAILURE,
      ],
      id,
    ),
);

export const watchDeliveryAddressesChanged = on(
  [
    consumer.UPDATE_CONSUMER_DELIVERY_ADDRESS_PREFERRED_SUCCES,
    consumer.DELETE_CONSUMER_DELIVERY_ADDRESS_SUCCESS,
  ],
  consumer.fetchConsumerDeliveryAddresses,
);

/*
 * Turns the actions of the in-store card into analytics events, in two lists of watchers that the
 * root workflow starts. A watcher maps an action, and where needed the state, to the effects that
 * send its events, in the order of the list; an empty list sends nothing. Events made by
 * `cardEvent` go out only while the card's flag asks for them, whereas those of `metricEvent` and
 * `productEvent` do not depend on it. Renaming an event here splits it from what was recorded
 * under the old name.
 */
import { isIOS } from '../../../base/platformHelpers';
import {
  ADD_TOLVENAR_CARD_TO_WALLET_FAILURE,
  ADD_TOLVENAR_CARD_TO_WALLET_REQUEST,
  ADD_TOLVENAR_CARD_TO_WALLET_SUCCESS,
  CHANGE_TOLVENAR_CARD_PIN,
  CREATE_TOLVENAR_CARD_FAILURE,
  CREATE_TOLVENAR_CARD_REQUEST,
  CREATE_TOLVENAR_CARD_SUCCESS,
  GET_TOLVENAR_CARD_ENCRYPTED_APPLEPAY_DATA_FAILURE,
  GET_TOLVENAR_CARD_ENCRYPTED_GOOGLEPAY_DATA_FAILURE,
  GET_TOLVENAR_CARD_FAILURE,
  GET_TOLVENAR_CARD_PIN_TOKEN_FAILURE,
  ID_VERIFICATION_FAILURE,
  SET_TOLVENAR_CARD_PIN,
  SET_TOLVENAR_CARD_PIN_SUCCESS,
  SET_UP_TOLVENAR_CARD_ON_PHONE,
  TOLVENAR_CARD_PIN_SETUP_FAILURE,
  TOLVENAR_CARD_PIN_SETUP_SUCCESS,
  VERIFY_TOLVENAR_CARD_SMS_CODE_FAILURE,
  VERIFY_TOLVENAR_CARD_SMS_CODE_SUCCESS,
} from '../../../instore-card/store/actions';
import { getIsTolvenarCardPINSet, getLastFour } from '../../../instore-card/store/selectors';
import { device } from '../../../platform/device';
import { getCountryCode } from '../../../profile/store/consumerSelectors';
import { cardEvent, metricEvent, outcomeOf, productEvent, trackerEvent } from './funnelEvents';
import { observe } from './observe';

/**
 * Chosen once, when the module is loaded: a test that wants the other wallet has to set the device
 * before importing this.
 */
const wallet = isIOS ? 'Apple Pay' : 'Google Pay';
/**
 * A function, so that each use makes an effect of its own. It serves both a plain request and the
 * set-up on the phone, which logs the click first.
 */
const startAdding = () => cardEvent(`Started Add TL Card To ${wallet}`);
/**
 * The callers give the status, and what else they know: the reason of a failure or the type of
 * device that got the card. A failure to get the encrypted data ends the adding as well, but
 * without a reason.
 */
const finishAdding = (properties: Record<string, unknown>) =>
  cardEvent(`Finished Add TL Card To ${wallet}`, properties);

/** The in-store card gets its PIN and goes into the phone's wallet. */
export const cardFunnel = [
  observe(SET_TOLVENAR_CARD_PIN_SUCCESS, (_, state) =>
    getCountryCode(state) === 'US' ? [cardEvent('Finished Change Card PIN')] : [],
  ),
  observe([SET_TOLVENAR_CARD_PIN, CREATE_TOLVENAR_CARD_REQUEST], () => [
    cardEvent('Pressed - Provisioning Create PIN'),
  ]),
  observe([TOLVENAR_CARD_PIN_SETUP_SUCCESS, TOLVENAR_CARD_PIN_SETUP_FAILURE], ({ type }, state) => [
    cardEvent(
      getIsTolvenarCardPINSet(state)
        ? 'Finished Change Card PIN'
        : 'Finished - Provisioning Set PIN',
      { status: outcomeOf(type) },
    ),
  ]),
  observe(CHANGE_TOLVENAR_CARD_PIN, () => [cardEvent('Started Change Card PIN')]),
  observe(
    [
      GET_TOLVENAR_CARD_ENCRYPTED_APPLEPAY_DATA_FAILURE,
      GET_TOLVENAR_CARD_ENCRYPTED_GOOGLEPAY_DATA_FAILURE,
    ],
    () => [
      metricEvent('metric_pos_card_initiate_add_card_to_wallet', 'failure'),
      finishAdding({ status: 'Failure' }),
      cardEvent('Viewed Add TL Card Decline Popup'),
    ],
  ),
  observe([ADD_TOLVENAR_CARD_TO_WALLET_REQUEST, SET_UP_TOLVENAR_CARD_ON_PHONE], ({ type }) => [
    // Two blanks: reports are filtered by it.
    ...(type === SET_UP_TOLVENAR_CARD_ON_PHONE
      ? [cardEvent('Clicked -  Setup Card on iPhone')]
      : []),
    startAdding(),
  ]),
  observe(
    ADD_TOLVENAR_CARD_TO_WALLET_SUCCESS,
    ({ isCardAddedToWatch }: { isCardAddedToWatch?: boolean }, state) => {
      // Without the flag in the action the card counts as added to the phone.
      const provisioned_device_type = isCardAddedToWatch ? 'Watch' : 'Phone';
      return [
        trackerEvent('card_provision_success', {
          lastFour: getLastFour(state),
          os_name: device.platform,
        }),
        metricEvent('metric_pos_card_add_card_to_wallet_success', 'success'),
        finishAdding({ status: 'Success', provisioned_device_type }),
        cardEvent('Viewed Add TL Card Success Popup', { provisioned_device_type }),
      ];
    },
  ),
  observe(ADD_TOLVENAR_CARD_TO_WALLET_FAILURE, ({ message }: { message?: string }) => [
    metricEvent('metric_pos_card_add_card_to_wallet_failure', 'failure'),
    finishAdding({ status: 'Failure', reason: message }),
    cardEvent('Viewed Add TL Card Decline Popup'),
  ]),
];

/** How the calls behind the card ended. */
export const cardMetrics = [
  observe(ID_VERIFICATION_FAILURE, () => [
    metricEvent('metric_pos_card_initiate_id_verification', 'failure'),
  ]),
  observe(
    [VERIFY_TOLVENAR_CARD_SMS_CODE_FAILURE, VERIFY_TOLVENAR_CARD_SMS_CODE_SUCCESS],
    ({ type }) => {
      // These reports have the outcome in lower case, unlike the card events: a type that ends in
      // FAILURE gives 'failure' here and 'Failure' in the funnel above.
      const status = outcomeOf(type).toLowerCase();
      return [
        metricEvent('metric_pos_card_verify_sms', status),
        productEvent('Tolvenar Card - Verify SMS', { status }),
      ];
    },
  ),
  observe([CREATE_TOLVENAR_CARD_SUCCESS, CREATE_TOLVENAR_CARD_FAILURE], ({ type }) => [
    metricEvent('metric_create_pos_card', outcomeOf(type).toLowerCase()),
  ]),
  observe(GET_TOLVENAR_CARD_PIN_TOKEN_FAILURE, () => [
    metricEvent('metric_pos_card_get_pin_token', 'failure'),
  ]),
  observe(GET_TOLVENAR_CARD_FAILURE, () => [metricEvent('metric_get_pos_card', 'failure')]),
];

/*
 * Feeds actions of the in-store card to the analytics workflows of a simulated Android phone and
 * compares the full list of events, in order. `tellAnalytics` takes the state and flags to start
 * from, then the actions, and gives back what was reported.
 */
import { expect, test } from 'vitest';
import { phonePart } from '../../../platform/phonePart';

phonePart('device').chosen.set('android'); // before the app looks at its phone
/**
 * Static imports run before the other code of a module, and the name of the wallet is fixed when
 * the workflows are loaded. Importing them here, after the choice of the device, is what makes the
 * events say Google Pay.
 */
const { tellAnalytics } = await import('../../../../tests/tellAnalytics');
const { initialState } = await import('../../../profile/store/consumerState');

const flags = { 'tolvenar-card': { logAmplitudeEvent: true } };
const tolvenarCard = { pinSet: true, lastFour: '4321' };
const category = 'Instore';

test('the card goes into the wallet of this phone', () => {
  // Setting up the card starts the adding by itself, so the first action gives two events. The
  // failure then gives three, the second request one and the success four: ten in all.
  const events = tellAnalytics(
    { state: { tolvenarCard }, flags },
    { type: 'SET_UP_TOLVENAR_CARD_ON_PHONE' },
    { type: 'ADD_TOLVENAR_CARD_TO_WALLET_FAILURE', message: 'No NFC' },
    { type: 'ADD_TOLVENAR_CARD_TO_WALLET_REQUEST' },
    { type: 'ADD_TOLVENAR_CARD_TO_WALLET_SUCCESS', tokenId: '1' },
  );
  const provisioned = { category, provisioned_device_type: 'Phone' };
  expect(events).toEqual([
    ['Clicked -  Setup Card on iPhone', { category }],
    ['Started Add TL Card To Google Pay', { category }],
    ['metric_pos_card_add_card_to_wallet_failure', { metric: 'failure' }],
    ['Finished Add TL Card To Google Pay', { category, status: 'Failure', reason: 'No NFC' }],
    ['Viewed Add TL Card Decline Popup', { category }],
    ['Started Add TL Card To Google Pay', { category }],
    ['card_provision_success', { lastFour: '4321', os_name: 'android' }],
    ['metric_pos_card_add_card_to_wallet_success', { metric: 'success' }],
    ['Finished Add TL Card To Google Pay', { ...provisioned, status: 'Success' }],
    ['Viewed Add TL Card Success Popup', provisioned],
  ]);
});

// The length is enough here: the same action gives no event for Australia and one for the United
// States.
test('a changed PIN is an event of its own in the United States only', () => {
  const changed = { type: 'SET_TOLVENAR_CARD_PIN_SUCCESS' };
  const consumerIn = (countryCode: 'AU' | 'US') => ({ consumer: { ...initialState, countryCode } });
  expect(tellAnalytics({ state: consumerIn('AU'), flags }, changed)).toEqual([]);
  expect(tellAnalytics({ state: consumerIn('US'), flags }, changed)).toHaveLength(1);
});

// Whether the state already has a PIN decides the name of the event: with `pinSet` it was changed,
// with an empty state it was set for the first time. The ending of the action type only decides
// the status.
test.each([
  [{ tolvenarCard }, 'SUCCESS', ['Finished Change Card PIN', { category, status: 'Success' }]],
  [{}, 'FAILURE', ['Finished - Provisioning Set PIN', { category, status: 'Failure' }]],
])('%#: a PIN that was typed in the app', (state, outcome, event) => {
  const action = { type: `TOLVENAR_CARD_PIN_SETUP_${outcome}` };
  expect(tellAnalytics({ state, flags }, action)).toEqual([event]);
});

// The flag is on only among the overrides and not in `flags`, so the change of the PIN gives no
// event. The failed SMS code still gives its two, which do not wait for that flag.
test('an override of this phone asks for no events of the card', () => {
  const override = {
    featureFlags: {
      ldClient: null,
      flags: {},
      overrides: {
        'tolvenar-card': {
          logAmplitudeEvent: true,
        },
      },
    },
  };
  const failed = { type: 'VERIFY_TOLVENAR_CARD_SMS_CODE_FAILURE' };
  expect(tellAnalytics({ state: override }, { type: 'CHANGE_TOLVENAR_CARD_PIN' }, failed)).toEqual([
    ['metric_pos_card_verify_sms', { metric: 'failure' }],
    ['Tolvenar Card - Verify SMS', { status: 'failure' }],
  ]);
});

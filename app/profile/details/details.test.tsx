/*
 * Tests the detail screens through the drawn profile app: which rows appear under which flags, the
 * start of the identity check, loading, the subscription error, and the two update flows. Server
 * answers are played by dispatching their actions directly.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, onTestFinished, test, vi } from 'vitest';
import { drawProfile } from '../../../tests/drawProfile';
import {
  FETCH_CONSUMER_IDENTITIES_SUCCESS,
  START_ID_CHECK_FROM_PROFILE,
} from '../../id-check/store/actions';
import * as consumer from '../store/consumerActions';

const boxes = 'profile-screens-redesign-v1';
const flyer = 'qantas-frequent-flyer-enabled';
const linking = 'qantas-frequent-flyer-registration-enabled';
const marketing = 'settings-marketing-redesign';
const member = { qantasFrequentFlyer: { memberId: '1900000042', surname: 'Penrose' } };
const refused = { json: { errorCode: 'consumer_subscription_failure' } };

/**
 * Goes by the test ID that DetailsFrame builds from the title, so it works for both designs.
 */
const hasRow = (title: string) => screen.queryByTestId(`profileRow:${title}`) !== null;

// Each case has a title, the flags that are on, the consumer's record and whether the row appears.
// The subscription row goes away just when the marketing flag meets US or CA. The flyer row needs
// its own flag and, besides, a membership or the linking flag, so linking with a member alone is
// not enough.
test.each([
  ['Name', [], { countryCode: 'US' }, false],
  ['Name', [boxes], { countryCode: 'US' }, true],
  ['Offers and news', [marketing], { countryCode: 'CA' }, false],
  ['Offers and news', [marketing, boxes], { countryCode: 'US' }, false],
  ['Offers and news', [marketing], {}, true],
  ['Offers and news', [], { countryCode: 'US' }, true],
  ['Frequent flyer', [linking], member, false],
  ['Frequent flyer', [flyer], {}, false],
  ['Frequent flyer', [flyer], member, true],
  ['Frequent flyer', [flyer, linking, boxes], {}, true],
])('the row %s with %j for %j: %s', (title, flags, record, isShown) => {
  drawProfile('updateProfile', flags, record);
  // The Email row is checked too, so that a missing row can't be mistaken for a screen still
  // loading.
  expect([hasRow('Email'), hasRow(title)]).toEqual([true, isShown]);
});

test.each([[[]], [[boxes]]])('with %j a name that is not verified starts the check', (flags) => {
  const app = drawProfile('updateProfile', flags);
  app.press(/^Name/);
  expect(app.types()).toContain(START_ID_CHECK_FROM_PROFILE);
});

test.each([[[]], [[boxes]]])(
  'with %j nobody verifies a name whose photo is being checked',
  (flags) => {
    const app = drawProfile('updateProfile', flags);
    // Not verified but submitted makes the identity 'pending': the row stays, without any call to
    // verify.
    const data = { identityCheckStatus: 'NOT_VERIFIED', biometricCheckProgress: 'CHECK_SUBMITTED' };
    app.dispatch({ type: FETCH_CONSUMER_IDENTITIES_SUCCESS, data });
    expect(hasRow('Name')).toBe(true);
    expect(screen.queryByText(/verif/i)).toBeNull();
  },
);

test('without a profile it is fetched, and a failure ends the spinner', async () => {
  const app = drawProfile('updateProfile', [], null);
  expect(hasRow('Email')).toBe(false);
  // The request waits for running interactions, so it isn't there right after drawing.
  await waitFor(() => expect(app.types()).toContain(consumer.FETCH_CONSUMER_REQUEST));
  expect(hasRow('Email')).toBe(false);
  // The profile is still missing afterwards, yet the rows must come.
  app.dispatch({ type: consumer.FETCH_CONSUMER_FAILURE, error: {} });
  await waitFor(() => expect(hasRow('Email')).toBe(true));
});

test('a refused subscription is told for five seconds', () => {
  // Just the timeout functions are replaced; the other clocks run on as usual.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  const app = drawProfile('updateProfile');
  const text = () => screen.queryByText(/couldn’t change your subscription/);
  app.press('Offers and news', 'switch');
  app.dispatch({ type: consumer.TOGGLE_SUBSCRIPTION_FAILURE, error: refused });
  // 4999 ms and then 1 more make 5000, which pins the end to the exact millisecond.
  act(() => vi.advanceTimersByTime(4999));
  expect(text()).not.toBeNull();
  act(() => vi.advanceTimersByTime(1));
  expect(text()).toBeNull();
});

test('after a change the field has the number as it is stored, and takes another', () => {
  const app = drawProfile('updateMobile', [], { mobileNumber: '0491570006' });
  const field = () => screen.getByRole<HTMLInputElement>('textbox', { name: 'mobileNumber' });
  const canUpdate = () => screen.getByRole('button', { name: 'Update' }).ariaDisabled !== 'true';
  // The field starts with the stored number, so there is nothing to update.
  expect(canUpdate()).toBe(false);
  app.type('mobileNumber', '+61491570157');
  app.dispatch(consumer.finishVerification(null, '+61491570157'));
  // The fetched profile has the number as 0491570157, not as typed with +61; the field must follow
  // it, which turns the button off again.
  app.dispatch({ type: consumer.FETCH_CONSUMER_SUCCESS, data: { mobileNumber: '0491570157' } });
  expect([field().value, canUpdate()]).toEqual(['0491570157', false]);
  // The finished update must not pull the field back to the stored number.
  app.type('mobileNumber', '0491');
  expect([field().value, canUpdate()]).toEqual(['0491', true]);
});

test('while a code is sent again, neither a code nor another wish for one goes out', () => {
  const app = drawProfile('updateVerificationStep');
  app.dispatch({ type: consumer.START_UPDATE_EMAIL_SUCCESS, data: { id: '1' } });
  // Forgets the actions so far, so that the final list holds just what the presses and the code
  // cause.
  app.actions.length = 0;
  app.press('Resend SMS', 'link');
  // The link has changed its text by now; pressing it again must add no second action.
  app.press('Sending SMS...', 'link');
  fireEvent.change(screen.getByRole('textbox'), { target: { value: '123456' } });
  expect(app.types()).toEqual([consumer.RESEND_VERIFICATION_CODE]);
});

import { screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { drawProfile } from '../../../tests/drawProfile';
import { phonePart } from '../../platform/phonePart';
import { GET_REFERRAL_LINK_SUCCESS } from '../store/referralActions';

const share = phonePart('share');
const canShare = () =>
  screen.getByRole('button', { name: 'Start sharing' }).ariaDisabled !== 'true';

test('a link opens one sheet, and the button waits until that has closed', async () => {
  const app = drawProfile('referral', [], { countryCode: 'GB' });
  app.press('Start sharing');
  expect(canShare()).toBe(false);
  app.dispatch({ type: GET_REFERRAL_LINK_SUCCESS, data: { referral_link: 'https://a.example' } });
  const sheet = share.shown.get();
  expect(sheet).toMatchObject({ title: expect.stringContaining('£10'), url: 'https://a.example' });

  // The flag changes the amounts while the sheet is open. The page has to show £7.50, yet the
  // sheet must still be the same object: another one would mean that the effect had run again.
  app.turnOn({ 'f2f-dynamic-promo': { friend_promo: 7.5 } });
  screen.getByText('They get £7.50 off');
  expect(share.shown.get()).toBe(sheet);
  expect(canShare()).toBe(false);
  share.cancel();
  // The screen learns of the closing through a promise, so the button is enabled a little later,
  // not within the call.
  await waitFor(() => expect(canShare()).toBe(true));
});

test('a reply without a link is a failure', () => {
  const app = drawProfile('referral');
  app.press('Start sharing');
  // The reply counts as a success by its type but brings no link. The screen must show an error
  // and free the button, as no sheet will open that could do so later.
  app.dispatch({ type: GET_REFERRAL_LINK_SUCCESS, data: {} });
  screen.getByText('Sorry, we couldn’t create your link. Please try again.');
  expect(canShare()).toBe(true);
});

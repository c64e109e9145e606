/*
 * Checks the profile tab in all three designs by drawing it with a set of feature flags and
 * looking at what a user can see and press. `openTab` prepares the app, `buttons` and `isSpinning`
 * read the screen, and the tables vary design, layout and country. Navigation, dispatched actions,
 * analytics and the phone's share and link parts are then read back from the test app.
 */
import { act, cleanup, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { drawProfile } from '../../../tests/drawProfile';
import { sentStatus } from '../../../tests/sentStatus';
import { NavigationService } from '../../base/navigation/NavigationService';
import { SIGN_OUT_REQUEST } from '../../login/store/actions';
import { phonePart } from '../../platform/phonePart';
import { GET_LOYALTY_STATUS_SUCCESS } from '../../rewards/store/actions';
import { updateDeviceContactless } from '../../services/device/store/actions';
import { FETCH_CONSUMER_SESSIONS_REQUEST, fetchConsumer } from '../store/consumerActions';

/**
 * Turns neither redesign on, so the legacy screen is drawn; it lets tables name that design like
 * the others.
 */
const oldest = 'no-redesign';
const v1 = 'profile-redesign-v1';
const v2 = 'profile-redesign-v2';
const newLayout = 'app-ia-v2-enabled';
/**
 * What adds rewards, referral, notifications and the card to the menu; the layout and design flags
 * are kept apart.
 */
const features = [
  'loyalty-program-v2',
  'refer-a-friend',
  'settings-marketing-redesign',
  'tolvenar-card-au',
];

/**
 * Draws the profile with these flags on, and optionally with consumer fields replaced, after which
 * the loyalty status has arrived.
 */
function openTab(flags: string[], consumer?: object) {
  const app = drawProfile('profile', flags, consumer);
  app.dispatch({ type: GET_LOYALTY_STATUS_SUCCESS, data: sentStatus() });
  // The card row needs the flag and a contactless device, so the device is made to match the flag.
  const isDeviceContactlessCompatible = flags.includes('tolvenar-card-au');
  app.dispatch(updateDeviceContactless({ isDeviceContactlessCompatible }));
  return app;
}
/**
 * In document order, which lets one string check both which buttons exist and how they are
 * arranged.
 */
const buttons = () =>
  screen.getAllByRole('button').map((button) => button.ariaLabel ?? button.textContent);
const isSpinning = () => screen.queryByRole('progressbar') !== null;

// With both redesign flags on, the fifth case expects V2. The last one shows the new layout moving
// rewards and referral above the rows and dropping "How it works"; the fourth shows V1 keeping its
// rows under the same layout flag.
test.each([
  [[], 'My details|How it works|Help|Payment methods|Login settings|Log out'],
  [[v1], 'My details|Payment methods|Help|How it works|Login settings|Log out'],
  [
    features,
    'My details|How it works|Tolvenar Card|Vimro Rewards|Help|Payment methods|Login settings|Log out|Invite friends to Tolvenar, get $10',
  ],
  [
    [v1, newLayout, ...features],
    '🎁Invite friends to Tolvenar, get $10|My details|Vimro Rewards|Payment methods|Tolvenar Card|Notifications|Help|How it works|Login settings|Log out',
  ],
  [
    [v1, v2, ...features],
    '250 / 300|Vimro Rewards|My details|Payment methods|Tolvenar Card|Refer a friend, get $10|Notifications|Help|How it works|Login settings|Log out',
  ],
  [
    [v2, newLayout, ...features],
    'Vimro Rewards|250 / 300|Invite|My details|Payment methods|Tolvenar Card|Notifications|Help|Login settings|Log out',
  ],
])('with %j it offers %s', (flags, offered) => {
  // Text content includes the gift emoji although it is hidden from assistive technology, hence
  // its place in the V1 expectation.
  openTab(flags);
  expect(buttons().join('|')).toBe(offered);
});

// Only V1 passes `showDoneButton`; the screens flag sends every design to the new route without
// parameters.
test.each([
  [[oldest, 'profile-screens-redesign-v1'], 'paymentList', { saveOnSelect: true }],
  [[v1], 'paymentList', { saveOnSelect: true, showDoneButton: false }],
  [[v2], 'paymentList', { saveOnSelect: true }],
  [[v1, 'profile-screens-redesign-v1'], 'paymentMethods', undefined],
  [[v2, 'profile-screens-redesign-v1'], 'paymentMethods', undefined],
])('with %j the payment methods are %s', (flags, routeName, params) => {
  const app = openTab(flags);
  app.press('Payment methods');
  expect([app.route().routeName, app.route().params]).toEqual([routeName, params]);
});

// The legacy design opens the rewards without logging this event. V2 tells its row, progress bar
// and title apart by context.
test.each([
  [[oldest], 'Vimro Rewards', []],
  [[v1], 'Vimro Rewards', [{ context: 'Row button' }]],
  [[v2], 'Vimro Rewards', [{ context: 'Row button', isLoyaltyV2: true }]],
  [[v2], '250 / 300', [{ context: 'Progress Bar V2', isLoyaltyV2: true }]],
  [[v2, newLayout], 'Vimro Rewards', [{ context: 'Progress Bar V2 Title', isLoyaltyV2: true }]],
])('with %j "%s" leads to the rewards and tells %j', (flags, name, events) => {
  const app = openTab([...flags, ...features]);
  app.press(name);
  expect(app.route().routeName).toBe('loyalty');
  // Comparing the whole list also proves that one press logs one event, not two.
  expect(app.logged('Loyalty Program - Profile Tab Vimro Button - Pressed')).toEqual(events);
});

// V2 spins in neither case, because its loading needs the loyalty status to be fetching too, and
// here that has already arrived.
test.each([
  [oldest, true, false],
  [v1, true, true],
  [v2, false, false],
])('%s spins while fetching: %s, while signing out: %s', (design, whileFetching, whileLeaving) => {
  const app = openTab([design]);
  app.press('Log out');
  expect(app.types().filter((type) => type === SIGN_OUT_REQUEST)).toHaveLength(1);
  expect(isSpinning()).toBe(whileLeaving);

  // Removes the first app before drawing the second; otherwise a spinner left from signing out
  // could be taken for one caused by fetching.
  cleanup();
  openTab([design]).dispatch(fetchConsumer());
  expect(isSpinning()).toBe(whileFetching);
});

test.each([oldest, v1, v2])('%s keeps clear of the status bar only without a header', (design) => {
  openTab([design]);
  // A function, so that the second check searches the screen as it is after navigating. The 47
  // pixels are the top inset, and the text exists in every design.
  const top = () => screen.getByText('My details').closest('[style*="padding-top: 47px"]');
  expect(top()).not.toBeNull();
  // `act` lets React finish the update before the next check, and `void` keeps the callback from
  // returning anything to it.
  act(() => void NavigationService.navigate('profile', { hasHeader: true }));
  expect(top()).toBeNull();
});

test('who has a single name is called by it', () => {
  // A lone dash stands for the missing given name. It must not show in the name, though the
  // avatar's initials still contain it. `getByText` throws when nothing matches, so the lookups
  // are the real check.
  openTab([v2], { profile: { name: { givenNames: '-', surname: 'penrose' } } });
  expect([screen.getByText('penrose'), screen.getByText('-P')]).toHaveLength(2);
});

// Links appear only for GB, in a redesign, with the features on; each remaining case takes one of
// these away.
test.each([
  ['GB', [v1, ...features], 3],
  ['GB', [v2, ...features], 3],
  ['GB', features, 0],
  ['GB', [v2], 0],
  ['AU', [v2, ...features], 0],
])('in %s with %j the terms have %i links', (countryCode, flags, links) => {
  openTab(flags, { countryCode });
  // The `queryAll` form returns an empty list where `getAll` would throw, which the cases with 0
  // links need.
  expect(screen.queryAllByRole('link')).toHaveLength(links);
});

test('how it works is a page of the British site for the British', async () => {
  openTab([], { countryCode: 'GB' }).press('How it works');
  // Anchored at the end only, so the host may vary while path, locale and query are fixed.
  const page = /\/legal\/uk\/en-GB\/how-it-works\?hide_navigation=true$/;
  // Until a link is opened the last entry is undefined and the match fails, so `waitFor` tries
  // again.
  await waitFor(() => expect(phonePart('links').opened.get().at(-1)).toMatch(page));
});

// The second case has no link for its country: the banner still shows and the share sheet opens,
// with an undefined address.
test.each([
  [oldest, 'NZ', 'https://go.tolvenar.example/tlNZ'],
  [v1, 'CA', undefined],
])('the banner of %s shares the link of %s', async (design, countryCode, url) => {
  const share = phonePart('share');
  const app = openTab([], { countryCode });
  // Keeps the flag's own values, the links by country among them, and overrides only the switches.
  const links = app.getState().featureFlags.flags['social-share-url'];
  app.turnOn({
    [design]: {},
    'social-share-url': { ...links, enabled: true, logAmplitudeEvent: true },
  });
  // Matched by its beginning, because the button's name goes on with the subtitle.
  app.press(/^Love Tolvenar\?/);
  expect(app.types()).toContain(FETCH_CONSUMER_SESSIONS_REQUEST);
  // Checked before cancelling, while the share sheet is still open and `shareApp` is waiting for
  // its outcome.
  expect(share.shown.get()).toEqual({ title: 'Spread the word', message: expect.any(String), url });

  share.cancel();
  // The report follows a promise, so it must be waited for; the id is that of the test consumer.
  await waitFor(() =>
    expect(app.logged('Consumer - Social Share - Cancel')).toEqual([{ id: '7' }]),
  );
  // The metric joins a fixed prefix with the error as text, which is where the `Error:` part comes
  // from.
  expect(app.logged('metric_social_share')[0]).toEqual({
    metric: 'failure_Error: User did not share',
  });
});

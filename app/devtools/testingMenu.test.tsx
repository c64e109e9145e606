import { act, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { drawProfile } from '../../tests/drawProfile';
import { goTo } from '../../tests/goTo';
import * as keys from '../base/constants/storageKeys';
import { updateShowFavoritesBrowserTooltip } from '../favourites/store/actions';
import { phonePart } from '../platform/phonePart';
import { updateShowHubTutorial } from '../rewards/store/actions';
import { setFlagDebugOverrideEnabled } from '../services/flags/store/actions';
import { getGhostCardCopyGroup } from '../services/flags/store/selectors';
import { deepLinkLookup, isDeepLink } from '../services/links/deepLinks';
import { deepLinkTargets } from './deepLinkTargets';

const debug = 'debug-menu-enabled';
const storage = phonePart('storage');
const alerts = phonePart('alert').shown;
const documents = phonePart('documents');
const { starts } = phonePart('appState');
const { errors } = phonePart('reports');

const has = (name: string | RegExp, role = 'button') => screen.queryByRole(role, { name }) !== null;
const told = () => alerts.get().map(({ message }) => message);

beforeEach(() => {
  storage.items.set({ kept: 'yes' });
  storage.isFailing.set(false);
  documents.isFailing.set(false);
  alerts.set([]);
  errors.set([]);
});

test('as shipped, nothing on the phone leads to installing code or wiping the storage', async () => {
  const app = drawProfile('secretMenu');
  expect([has('Code Push'), has(/Clear Storage/), has('Toggle Orvanel')]).toEqual([
    false,
    false,
    true,
  ]);

  app.press('In-App Browser Testing Helpers');
  app.type('URL', 'https://www.tolvenar.example/en-AU/account?screenName=codepush');
  app.press('Open Link');
  await waitFor(() => expect(app.route().routeName).toBe('updateProfile'));

  act(() => void goTo('debugFeatureFlags'));
  app.type('Type FF name to search', 'DEBUG');
  expect([has(/pellix-debug/, 'switch'), has(debug, 'switch')]).toEqual([true, false]);
});

test.each([
  [false, {}, 1],
  [true, { kept: 'yes' }, 0],
])(
  'clearing a storage that fails: %s leaves %j and restarts %i times',
  async (fails, left, restarts) => {
    const before = starts.get();
    storage.isFailing.set(fails);
    drawProfile('secretMenu', [debug]).press('Clear Storage and Restart');
    await waitFor(() => expect(errors.get().length + starts.get() - before).toBe(1));
    expect([storage.items.get(), starts.get() - before]).toEqual([left, restarts]);
  },
);

test('the helpers are out of reach until their section opens, and bring the hints back', () => {
  const app = drawProfile('secretMenu');
  for (const [section, name, role] of [
    ['Favorites', 'Reset & Show browser tooltip', 'button'],
    ['Orders', 'Reset show wiggle', 'button'],
    ['Loyalty', 'Reset V2 Vimro Hub Tutorial', 'button'],
    ['Ghost Card', 'Variant 3', 'checkbox'],
  ] as const) {
    expect(has(name, role)).toBe(false);
    app.press(`${section} Testing Helpers`);
    app.press(name, role);
  }
  expect(storage.items.get()).toMatchObject({
    [keys.HAS_SHOWN_FAVORITES_BROWSER_TOOLTIP]: 'false',
    [keys.SHOULD_SHOW_SLIDER_WIGGLE]: 'true',
  });
  expect(app.actions).toContainEqual(updateShowFavoritesBrowserTooltip(true));
  expect(app.actions).toContainEqual(updateShowHubTutorial(true));
  expect(getGhostCardCopyGroup(app.getState())).toBe(3);
});

test('each internal link has its screen, and no short link is taken for one', () => {
  drawProfile('secretMenu');
  const screenOf = (url: string) => isDeepLink(url) && deepLinkLookup(url)?.name;
  expect(deepLinkTargets.map(({ internal }) => screenOf(internal)).join(' ')).toBe(
    'referral storeDirectory storeDirectory storeDirectory categoryStoresListModal ordersManagement order updateProfile preApproval walletTab loyalty loyalty refundsOrphanRefund favorites loyaltyGiftCards loyaltyAvailableOffers storeLocationsModal',
  );
  expect(deepLinkTargets.filter(({ external }) => isDeepLink(external))).toEqual([]);
});

test('overrides are persisted whole and cleared at once, and a failure is told', async () => {
  const app = drawProfile('debugFeatureFlags');
  app.dispatch(setFlagDebugOverrideEnabled('ghost-card-multivariate-copy', { group: 3 }));
  app.type('Type FF name to search', 'Refer-A');
  app.press('refer-a-friend', 'switch');
  app.press('refer-a-friend', 'switch');
  screen.getByText('| Overridden to false');
  app.press('Persist all overrides');
  expect(JSON.parse(storage.items.get()[keys.FEATURE_FLAG_OVERRIDE_STORAGE_KEY] ?? '')).toEqual({
    'ghost-card-multivariate-copy': { group: 3 },
    'refer-a-friend': false,
  });
  await waitFor(() => expect(told()).toEqual([expect.stringMatching(/^Overrides persisted/)]));

  storage.isFailing.set(true);
  app.press('Clear all overrides');
  expect(app.getState().featureFlags.overrides).toEqual({});
  await waitFor(() => expect(told().at(-1)).toBe('The device storage fails.'));

  storage.isFailing.set(false);
  app.press('Clear all overrides');
  await waitFor(() => expect(told().at(-1)).toBe('Overrides cleared'));
  expect(storage.items.get()).toEqual({ kept: 'yes' });
});

test('the builds follow their collection, the newest first; an error is told once', async () => {
  const app = drawProfile('codepush');
  const listed = () => screen.queryAllByText(/^#/).map(({ textContent }) => textContent);
  await waitFor(() => expect(listed()).toEqual(['#1000', '#101', '#99']));

  const { codepushPullrequests = [] } = documents.collections.get();
  const added = [
    { id: 'main', fields: { pullrequestTitle: 'Top 10' } },
    { id: 'x', fields: { id: 210 } },
  ];
  act(() =>
    documents.collections.set({ codepushPullrequests: [...added, ...codepushPullrequests] }),
  );
  app.type('Search', '10');
  expect(listed()).toEqual(['#1000', '#210', '#101', '#main']);
  expect([has('Active #main'), has('Install #101')]).toEqual([true, true]);

  act(() => documents.isFailing.set(true));
  app.type('Search', '1');
  expect([listed(), told()]).toEqual([[], ['The document store is not available.']]);
});

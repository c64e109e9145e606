import { afterAll, beforeEach, expect, test, vi } from 'vitest';

// The app looks at the kind of phone while it loads.
const phone = await vi.hoisted(async () => {
  const { phonePart } = await import('../../platform/phonePart');
  phonePart('device').chosen.set('android');
  return phonePart;
});
const { startStore } = await import('../../../tests/startStore');
const { POST_AUTH_FINISHED } = await import('../../base/launch/actions');
const { getRoute } = await import('../../base/navigation/activeRoute');
const { NavigationService } = await import('../../base/navigation/NavigationService');
const { resetToTabRoot } = await import('../../base/navigation/navigationActions');
const { openLinkingURL } = await import('../../services/links/openLinkingURL');
const { createCourse } = await import('../navigation/core/createCourse');
const { rootStack } = await import('../navigation/routes/rootStack');
const { deepLinkingRoot } = await import('./deepLinkingRoot');

const { opened } = phone('links');
const screen = () => getRoute(NavigationService.state());
const store = startStore([deepLinkingRoot]);
afterAll(() => store.stop());

beforeEach(() => {
  NavigationService.setTopLevelNavigator({
    ...createCourse(rootStack),
    actionForPath: () => undefined,
  });
  NavigationService.dispatch(resetToTabRoot());
  store.dispatch({ type: POST_AUTH_FINISHED });
  opened.set([]);
});

test.each([
  'https://www.tolvenar.example/fr-CA/order/123',
  'https://portal.dunshale.example/uk/login-email',
])('%s, which the phone would give back, opens in the app', async (url) => {
  phone('hostUrls').send(url);
  await expect.poll(screen).toMatchObject({
    routeName: 'inAppBrowser',
    params: { url, hideBrowserMenuAndControls: true },
  });
  expect(opened.get()).toEqual([]);
});

test('a file, which the web view would not show, is left to the phone', async () => {
  const url = 'https://static.tolvenar.example/terms.pdf';
  openLinkingURL({ url, forceExternalBrowser: true });
  await expect.poll(opened.get).toEqual([url]);
});

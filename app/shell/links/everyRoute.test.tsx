import { readdirSync, readFileSync } from 'node:fs';
import { act, render, screen } from '@testing-library/react';
import { expect, onTestFinished, test, vi } from 'vitest';
import { flagSets } from '../../../phone/flagSets';
import { SEEDED_PASSWORD } from '../../../server/seeds';
import { until } from '../../../tests/appUnderTest';
import { startOwnService } from '../../../tests/startOwnService';
import { getAreTabsOpen } from '../../base/launch/selectors';
import { getCurrentRouteName } from '../../base/navigation/activeRoute';
import { isOpen } from '../../base/navigation/isOpen';
import { NavigationService } from '../../base/navigation/NavigationService';
import { resetToTabRoot } from '../../base/navigation/navigationActions';
import type { NavigatorTable } from '../../base/navigation/table';
import { dispatch, getState } from '../../base/workflows/dispatch';
import { asyncValuesToSetBeforeRunningTest } from '../../devtools/asyncValuesToSetBeforeRunningTest';
import { login, signOut } from '../../login/store/actions';
import { appSettings } from '../../platform/host';
import { phonePart } from '../../platform/phonePart';
import { deepLinkLookup, openDeepLink } from '../../services/links/deepLinks';
import { isOpenToLinks } from '../../services/links/isOpenToLinks';
import { rootStack } from '../navigation/routes/rootStack';
import { setup } from '../setup';

await startOwnService();
const { errors } = phonePart('reports');

const namesIn = ({ routes }: NavigatorTable): string[] =>
  routes.flatMap(({ name, navigator }) => [name, ...(navigator ? namesIn(navigator) : [])]);

/** A text for every parameter that any route declares, also for those that want records or functions. */
function textsForAll() {
  const declared = readdirSync('app', { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.tsx?$/.test(file))
    .map((file) => readFileSync(`app/${file}`, 'utf8'))
    .filter((source) => source.includes('interface RouteParameters {'))
    .flatMap((source) => [...source.matchAll(/\b([a-z]\w*)\??: /g)].map(([, name]) => name));
  return [...new Set(declared)]
    .filter((name) => name !== 'locale' && name !== 'screenName')
    .map((name) => `&${name}=text`)
    .join('');
}

async function signIn() {
  phonePart('storage').items.set(Object.fromEntries(asyncValuesToSetBeforeRunningTest));
  phonePart('flags').values.set(flagSets.everything());
  const Root = setup();
  render(<Root appSettings={appSettings()} />);
  await screen.findByText('Create New Account');
  act(() => void dispatch(login('regular@example.com', SEEDED_PASSWORD)));
  await expect.poll(() => getAreTabsOpen(getState())).toBe(true);
  // The app's own store runs on after this file: its session must not.
  onTestFinished(async () => {
    dispatch(signOut());
    await until(() => expect(isOpen('launch')).toBe(true));
  });
}

/** What the screens in front can be left by; those that they cover are hidden. */
const canPress = () =>
  [...document.querySelectorAll('[role=button],[role=tab],[role=link],button')].some(
    (element) =>
      !element.closest('[aria-hidden=true]') && element.getAttribute('aria-disabled') !== 'true',
  );

const linkTo = (name: string, query = '') =>
  `https://www.tolvenar.example/en-AU?screenName=${name}${query}`;

test('whatever route a link names is refused, or drawn without a failure and with a way out', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  await signIn();
  const faults: string[] = [];
  const queries = { 'no parameters': '', texts: textsForAll() };
  for (const name of new Set(namesIn(rootStack))) {
    if (!isOpenToLinks(name)) {
      if (deepLinkLookup(linkTo(name))?.name === name) faults.push(`${name} is closed, but opens`);
      continue;
    }
    for (const [what, query] of Object.entries(queries)) {
      act(() => void NavigationService.dispatch(resetToTabRoot()));
      errors.set([]);
      await act(async () => openDeepLink(linkTo(name, query)));
      const fatal = errors
        .get()
        .filter(({ isFatal, message }) => isFatal || /TypeError/.test(message));
      faults.push(...fatal.map(({ message }) => `${name} with ${what}: ${message}`));
      if (!isOpen('tabRoot') || !canPress())
        faults.push(
          `${name} with ${what}: no way from ${getCurrentRouteName(NavigationService.state())}`,
        );
    }
  }
  vi.restoreAllMocks();
  expect(faults).toEqual([]);
});

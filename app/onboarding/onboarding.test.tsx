/*
 * Draws the app with the onboarding screens, sends navigation records to it and imitates swipes
 * with DOM events. What the app reports is read back from the `reports` phone part, which the
 * tests share, so `open` and `swipeTo` empty it before they act. The test of the regions needs no
 * app: it sets the region and renders two pages by themselves.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import type { ComponentType } from 'react';
import { expect, test } from 'vitest';
import { drawApp } from '../../tests/drawApp';
import { NavigationService } from '../base/navigation/NavigationService';
import { navigate, showOnboardingModel } from '../base/navigation/navigationActions';
import type { NavigationRecord } from '../base/navigation/records';
import { type CountryCode, type Region, setSettings, settings } from '../base/settings';
import { phonePart } from '../platform/phonePart';
import { requestContext } from '../services/request/requestContext';
import { MerchantsPage } from './pages/MerchantsPage';
import { PhotosPage } from './pages/PhotosPage';
import { screens } from './screens';

const { events } = phonePart('reports');
const { press: backButton } = phonePart('back');
const width = phonePart('device').device().width;

const goTo = (record: NavigationRecord) => act(() => void NavigationService.dispatch(record));

/**
 * The country is set before the app is drawn, so that the first drawing already finds it.
 */
function open(countryCode: CountryCode = 'AU') {
  events.set([]);
  requestContext.setCountryCode(countryCode);
  const app = drawApp(screens);
  goTo(showOnboardingModel());
  return app;
}

const pager = () => screen.getByTestId('tutorialSteps');
const logged = () => events.get().map(({ name }) => name);

/** A finger moves the pager; the browser's own snapping is not here. */
async function swipeTo(page: number) {
  // Emptied first, so that only an event of this swipe can end the wait below; a swipe that
  // reports nothing fails there.
  events.set([]);
  fireEvent.pointerDown(pager());
  pager().scrollLeft = page * width;
  fireEvent.scroll(pager());
  fireEvent(window, new MouseEvent('touchend'));
  await waitFor(() => expect(logged()).not.toEqual([]));
}

test('each page is counted where a swipe ends, also past the last one', async () => {
  open();
  expect(logged()).toEqual(['Viewed Onboarding Screen']);
  // Places count in page widths from 0, names from 1. So 3.2, a bit past the fourth page, is still
  // #4, and -0.2 is still #1.
  for (const [place, name] of [
    [1, 'Viewed Onboarding Image #2'],
    [3.2, 'Viewed Onboarding Image #4'],
    [-0.2, 'Viewed Onboarding Image #1'],
  ] as const) {
    await swipeTo(place);
    expect(logged()).toEqual([name]);
  }
});

test.each<[Region, string[], string[]]>([
  [
    'OCEANIA',
    ['fable', 'AURELE', 'Hi-Finch', 'linden', 'otter', 'Pinery', 'Lark'],
    ['otter', 'rascal', 'Hi-Finch', 'BARN 9'],
  ],
  [
    'NORTH_AMERICA',
    ['VELONORTH', 'AURELE', 'otter', 'Harbour& Home', 'Petal', 'IBIS'],
    ['VELONORTH', 'Marigold', 'IBIS', 'RedFerry'],
  ],
  [
    'EUROPE',
    ['AURELE', 'Brisk& Boot', 'Moss& Mint', 'heel& hill', 'Lumenne', 'hi-fern', 'GYMOTTER'],
    ['Brisk& Boot', 'Moss& Mint', 'linden'],
  ],
])('a build for %s shows its own shops', (region, merchants, sellers) => {
  // The pages read the region while they render, so it has to be set before `names` is called.
  setSettings({ ...settings, defaultRegion: region });
  const names = (Page: ComponentType) => {
    const { container, unmount } = render(<Page />);
    // An empty text becomes an empty list, which drops hearts, photos and drawn logos. The lines
    // of a name join without a space: `Harbour` and `& Home` give `Harbour& Home`.
    const lettered = [...container.querySelectorAll('svg')].flatMap((svg) => svg.textContent || []);
    unmount();
    return lettered;
  };
  expect(names(MerchantsPage)).toEqual(merchants);
  expect(names(PhotosPage)).toEqual(sellers);
});

test('British terms show on the outer pages only, and keep their room', async () => {
  open('GB');
  const terms = () => screen.getByText(/^18\+, UK residents only/).parentElement as HTMLElement;
  const isOpen = () => terms().style.opacity === '1' && !terms().hasAttribute('disabled');
  const seen = [];
  for (const page of [0, 1, 2, 3]) {
    // The app opens on page 0, so no swipe is needed to get there.
    if (page) await swipeTo(page);
    seen.push(isOpen());
  }
  expect(seen).toEqual([true, false, false, true]);
});

test('the back button does nothing here, and its usual work on what lies on top', () => {
  open();
  expect(backButton.send()).toBe(true);
  goTo(navigate('termsWebView'));
  expect(backButton.send()).toBe(false);
});

test('who comes back from the login finds the first page', async () => {
  const app = open();
  await swipeTo(2);
  fireEvent.click(screen.getByLabelText('existing account'));
  expect(app.route().routeName).toBe('login');
  expect(logged().at(-1)).toBe('Tapped "log in"');
  goTo(showOnboardingModel());
  // The swipe had left the pager at two page widths, so 0 means that it starts anew.
  expect(pager().scrollLeft).toBe(0);
});

/*
 * Checks the terms modal in both of its uses, by the pages on the stack, the tracked events and
 * the dispatched actions. Each test starts with `openTerms`, which builds a new store and
 * navigator, and then reads the outcome through the functions it returns.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { expect, test, vi } from 'vitest';
import { startStore } from '../../../tests/startStore';
import type { RouteParams } from '../../base/navigation/records';
import { TERMS_APPROVED } from '../../profile/store/consumerActions';
import { EventTracker } from '../../services/analytics/EventTracker';
import { createNavigator } from '../../shell/navigation/core/createNavigator';
import { TLTermsModal } from './TLTermsModal';

/**
 * `params` picks the use: with `onContinue` the modal acts as in the identity check, without it as
 * in the sign-up.
 */
function openTerms(params?: RouteParams) {
  // The spy may still hold calls from an earlier test, so they are dropped before this one counts
  // its own.
  const tracked = vi.spyOn(EventTracker, 'trackEvent').mockClear();
  const store = startStore([]);
  const screens = { home: () => null, terms: TLTermsModal, privacyWebView: () => <>Privacy</> };
  // Follows the order of the keys, so `home` is the first route and lies beneath the modal.
  const routes = Object.keys(screens).map((name) => ({ name }));
  const { Navigation, navigator } = createNavigator({ kind: 'stack', routes }, screens);
  // Done before the render, so the modal is already on top when the screen first appears.
  navigator.dispatch({ type: 'Navigation/NAVIGATE', routeName: 'terms', params });
  render(
    <Provider store={store}>
      <Navigation />
    </Provider>,
  );
  return {
    press: (role: string, name: string) => fireEvent.click(screen.getByRole(role, { name })),
    goBack: () => act(() => navigator.dispatch({ type: 'Navigation/BACK' })),
    // A function, like its neighbours, because the tests read the stack again after each step.
    pages: () => navigator.state().routes.map(({ routeName }) => routeName),
    events: () => tracked.mock.calls.map(([name]) => name),
    types: store.types,
  };
}

test('in the sign-up the modal tells that the terms are approved, and stays', () => {
  const { press, pages, events, types } = openTerms();
  press('button', 'Agree and continue');
  expect(events()).toEqual(['reg_terms_accepted', 'gtag_reg_terms_accepted']);
  expect([types(), pages()]).toEqual([[TERMS_APPROVED], ['home', 'terms']]);
});

test('in the identity check the first press goes on, and the modal closes', () => {
  const onContinue = vi.fn();
  const { pages, events, types } = openTerms({ onContinue });
  screen.getByRole('heading', { name: 'Terms of Service' });
  // Kept in a variable because the first press closes the modal, after which a new search might
  // not find the button.
  const agree = screen.getByRole('button', { name: 'Agree and continue' });
  fireEvent.click(agree);
  // Stands for a quick double tap: `hasContinued` has to swallow it, or `onContinue` would run
  // twice.
  fireEvent.click(agree);
  expect(onContinue).toHaveBeenCalledTimes(1);
  expect([events(), types(), pages()]).toEqual([['id_check_terms_accepted'], [], ['home']]);
});

test('a legal document opens over the modal; who disagrees goes back', () => {
  const { press, goBack, pages, events } = openTerms();
  press('link', 'Privacy Policy');
  expect(pages()).toEqual(['home', 'terms', 'privacyWebView']);
  // Takes away the document only; the modal is on top again for the next press.
  goBack();
  press('link', 'Disagree and close');
  // Disagreeing goes back without tracking an event.
  expect([pages(), events()]).toEqual([['home'], []]);
});

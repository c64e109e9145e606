/*
 * Opens legal documents as screens in a small stack, and checks the page that is shown and the way
 * back. `open` builds a store for the country, goes to the document's route and renders it.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { expect, test } from 'vitest';
import { startStore } from '../../../tests/startStore';
import type { CountryCode } from '../../base/settings';
import { SET_REGION_DATA } from '../../profile/store/consumerActions';
import { createNavigator } from '../../shell/navigation/core/createNavigator';
import { legalScreens } from './legalScreens';

function open(routeName: keyof typeof legalScreens, countryCode: CountryCode) {
  const store = startStore([]);
  // The screens take their country from the state, so it has to be there before they render.
  store.dispatch({ type: SET_REGION_DATA, countryCode });
  // `home` comes first, so the stack starts there and closing a document has somewhere to return
  // to.
  const screens = { home: () => null, ...legalScreens };
  const routes = Object.keys(screens).map((name) => ({ name }));
  const { Navigation, navigator } = createNavigator({ kind: 'stack', routes }, screens);
  navigator.dispatch({ type: 'Navigation/NAVIGATE', routeName });
  render(
    <Provider store={store}>
      <Navigation />
    </Provider>,
  );
  // `page` is read once, at opening; `place` is a function because closing changes the stack.
  return {
    page: document.querySelector('iframe')?.src,
    close: () => fireEvent.click(screen.getByRole('button', { name: 'Close button' })),
    place: () => navigator.state().routes.map((route) => route.routeName),
  };
}

test('a document opens in the app, and closes again', () => {
  const { page, close, place } = open('termsWebView', 'NZ');
  screen.getByRole('heading', { name: 'TERMS OF SERVICE' });
  expect(page).toMatch('/legal/main/en-NZ/terms-of-service?hide_navigation=true');
  close();
  expect(place()).toEqual(['home']);
});

test('a document that the country lacks leaves a notice and a way back', () => {
  const { page, close, place } = open('crpWebView', 'NZ');
  screen.getByText("Sorry, we couldn't process your request");
  // Without an address no frame is drawn, only the notice.
  expect(page).toBeUndefined();
  close();
  expect(place()).toEqual(['home']);
});

test('an iPhone shows a PDF file', () => {
  // The same route as in the Android test, but here the file's address goes to the web view.
  const { page } = open('installmentAgreementWebView', 'US');
  expect(page).toMatch('/consumer/Tolvenar_Payment_Authorization.pdf');
});

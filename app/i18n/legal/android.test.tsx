/*
 * Checks that Android offers a PDF document as a link and opens it outside the app.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { expect, test } from 'vitest';
import { phone } from '../../../phone/phone';

phone.device.chosen.set('android'); // before the app looks at its phone
/**
 * These are awaited imports because static ones would run before the line above, however low they
 * stood.
 */
const { startStore } = await import('../../../tests/startStore');
const { SET_REGION_DATA } = await import('../../profile/store/consumerActions');
const { createNavigator } = await import('../../shell/navigation/core/createNavigator');
const { legalScreens } = await import('./legalScreens');

test('a PDF file opens outside, for the web view would stay empty', async () => {
  const store = startStore([]);
  // The US is the country whose instalment agreement is a PDF file.
  store.dispatch({ type: SET_REGION_DATA, countryCode: 'US' });
  const routes = [{ name: 'installmentAgreementWebView' }];
  const { Navigation } = createNavigator({ kind: 'stack', routes }, legalScreens);
  render(
    <Provider store={store}>
      <Navigation />
    </Provider>,
  );
  // The web view gets an empty address here, so no frame is drawn.
  expect(document.querySelector('iframe')).toBeNull();
  const file = screen.getByRole('link', { name: 'Payment Authorization Terms' });
  await act(async () => fireEvent.click(file));
  expect(phone.links.opened.get()).toEqual([
    expect.stringContaining('/consumer/Tolvenar_Payment_Authorization.pdf'),
  ]);
});

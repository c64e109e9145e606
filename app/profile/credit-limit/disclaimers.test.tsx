import { fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { expect, test } from 'vitest';
import { startStore } from '../../../tests/startStore';
import { ZENDESK_SHOW_HELP_CENTER } from '../../services/helpdesk/actions';
import { createNavigator } from '../../shell/navigation/core/createNavigator';
import { setRegionData } from '../store/consumerActions';
import { CreditLimitDisclaimerBottomSheet } from './CreditLimitDisclaimerBottomSheet';
import { CreditLimitDisclaimerModal } from './CreditLimitDisclaimerModal';

test.each([
  ['sheet', 'AU', 'Available to spend', 'Get help'],
  ['sheet', 'US', 'Pre-approved to spend', 'Get help'],
  ['modal', 'AU', 'Available to spend', null],
  ['modal', 'US', 'Pre-approved to spend', 'Help Center'],
] as const)('%s in %s: "%s", link %s', (name, countryCode, title, link) => {
  const store = startStore([]);
  store.dispatch(setRegionData('OCEANIA', countryCode));
  const screens = {
    home: () => null,
    sheet: CreditLimitDisclaimerBottomSheet,
    modal: CreditLimitDisclaimerModal,
  };
  const routes = Object.keys(screens).map((route) => ({ name: route }));
  const { Navigation, navigator } = createNavigator({ kind: 'stack', routes }, screens);
  navigator.dispatch({ type: 'Navigation/NAVIGATE', routeName: name });
  render(
    <Provider store={store}>
      <Navigation />
    </Provider>,
  );
  expect(screen.getByText(title)).toBeTruthy();
  const links = screen.queryAllByRole('link');
  expect(links.map(({ textContent }) => textContent)).toEqual(link ? [link] : []);
  for (const each of links) fireEvent.click(each);
  expect(store.types().includes(ZENDESK_SHOW_HELP_CENTER)).toBe(link !== null);
  fireEvent.click(screen.getByRole('button', { name: 'Close button' }));
  expect(navigator.state().routes).toHaveLength(1);
});

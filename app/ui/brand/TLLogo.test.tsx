/*
 * Checks that the logo's accessible name follows the region in the store, first from the settings
 * and then from dispatched region data. `getByRole` throws when nothing matches, so each lookup is
 * itself the check.
 */
import { act, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { test } from 'vitest';
import { startStore } from '../../../tests/startStore';
import { phonePart } from '../../platform/phonePart';
import { setRegionData } from '../../profile/store/consumerActions';
import { TLLogo } from './TLLogo';

test.each([
  ['EUROPE', 'Dunshale'],
  ['OCEANIA', 'Tolvenar'],
  ['NORTH_AMERICA', 'Tolvenar'],
] as const)('the word mark is that of the country, at first that of %s', (defaultRegion, name) => {
  const store = startStore([], { settings: { ...phonePart('host').appSettings(), defaultRegion } });
  render(
    <Provider store={store}>
      <TLLogo />
    </Provider>,
  );
  screen.getByRole('img', { name });
  act(() => store.dispatch(setRegionData('EUROPE', 'GB')));
  screen.getByRole('img', { name: 'Dunshale' });
  // Leaving Europe again shows that the name changes in both directions.
  act(() => store.dispatch(setRegionData('NORTH_AMERICA', 'CA')));
  screen.getByRole('img', { name: 'Tolvenar' });
});

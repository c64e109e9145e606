/*
 * Tests the host together with the view inside it, on a real store and navigator, by setting the
 * current snack bar directly.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { expect, test } from 'vitest';
import { startStore } from '../../../tests/startStore';
import { createNavigator } from '../../shell/navigation/core/createNavigator';
import { SnackBarHost } from './SnackBarHost';
import { queueSnackBar, setCurrentSnackBar } from './store/actions';

test('a host shows its own channel; the link opens its page, then does its action', () => {
  const store = startStore([]);
  const screens = {
    shop: () => <SnackBarHost channel="favorites" />,
    favorites: ({ id }: { id: string }) => <>List {id}</>,
  };
  const routes = [{ name: 'shop' }, { name: 'favorites', hasParamInputs: true }];
  const { Navigation, navigator } = createNavigator({ kind: 'stack', routes }, screens);
  render(
    <Provider store={store}>
      <Navigation />
    </Provider>,
  );

  const seen: string[] = [];
  const config = {
    message: 'Saved',
    ctaText: 'Add to list',
    navigationAction: { routeName: 'favorites' as const, params: { id: '7' } },
    // Records the route on top at the moment of the call. 'favorites' therefore proves that the
    // navigation came first; the other way round it would be 'shop'.
    ctaAction: () => seen.push(navigator.state().routes.at(-1)?.routeName ?? ''),
  };
  const show = (channel: string) =>
    act(() => {
      // No saga runs in this store, so nothing would take a queued action. queueSnackBar serves
      // only to fill in the config's defaults.
      const { snackBarConfig } = queueSnackBar({ ...config, channel });
      store.dispatch(setCurrentSnackBar(snackBarConfig));
    });

  // The store now holds a snack bar, but for a channel other than the host's.
  show('wishlist');
  expect(screen.queryByRole('alert')).toBeNull();
  show('favorites');
  fireEvent.click(screen.getByRole('button', { name: 'Add to list' }));
  screen.getByText('List 7');
  expect(seen).toEqual(['favorites']);
});

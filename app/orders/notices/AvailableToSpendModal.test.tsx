import { act, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { expect, test } from 'vitest';
import { startStore } from '../../../tests/startStore';
import { createNavigator } from '../../shell/navigation/core/createNavigator';
import { showAvailableToSpendModal } from '../../shell/navigation/navigationActions';
import { rootStack } from '../../shell/navigation/routes/rootStack';
import { AvailableToSpendModal } from './AvailableToSpendModal';

test('the amount to spend is worked out first', () => {
  const store = startStore([]);
  const { Navigation, navigator } = createNavigator(rootStack, {
    availableToSpendModal: AvailableToSpendModal,
  });
  render(
    <Provider store={store}>
      <Navigation />
    </Provider>,
  );
  const happens = (type: string) => act(() => void store.dispatch({ type }));

  happens('INITIATE_CREATE_PRE_APPROVAL_SUMMARY_FLOW');
  act(() => void navigator.dispatch(showAvailableToSpendModal()));
  screen.getByLabelText('appLoadingIndicator');
  expect(screen.queryByText(/^\$/)).toBeNull();
  happens('CREATE_PRE_APPROVAL_SUMMARY_FLOW_COMPLETED');
  expect(screen.getByText(/^\$/).textContent).toBe('$0.00');
});

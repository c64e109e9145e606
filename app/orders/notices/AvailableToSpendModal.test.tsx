import { act, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { drawApp } from '../../../tests/drawApp';
import { NavigationService } from '../../base/navigation/NavigationService';
import { showAvailableToSpendModal } from '../../base/navigation/navigationActions';
import { AvailableToSpendModal } from './AvailableToSpendModal';

test('the amount to spend is worked out first', () => {
  const app = drawApp({ availableToSpendModal: AvailableToSpendModal });
  app.dispatch({ type: 'INITIATE_CREATE_PRE_APPROVAL_SUMMARY_FLOW' });
  act(() => NavigationService.dispatch(showAvailableToSpendModal()));
  screen.getByLabelText('appLoadingIndicator');
  expect(screen.queryByText(/^\$/)).toBeNull();
  app.dispatch({ type: 'CREATE_PRE_APPROVAL_SUMMARY_FLOW_COMPLETED' });
  expect(screen.getByText(/^\$/).textContent).toBe('$0.00');
});

/*
 * Follows the modal from waiting through a refusal to an amount, by dispatching the actions of the
 * flow by hand. At each stage it checks whether a text that begins with a dollar sign is there,
 * since a zero shown too early would look like a real answer.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { drawApp } from '../../../tests/drawApp';
import { NavigationService } from '../../base/navigation/NavigationService';
import { showAvailableToSpendModal } from '../../base/navigation/navigationActions';
import {
  CREATE_PRE_APPROVAL_SUMMARY_FAILURE,
  CREATE_PRE_APPROVAL_SUMMARY_SUCCESS,
} from '../../instore/store/actions';
import { AvailableToSpendModal } from './AvailableToSpendModal';

test('the amount to spend is worked out first, and no zero but the reason when that fails', () => {
  const app = drawApp({ availableToSpendModal: AvailableToSpendModal });
  // Started before the modal opens, so that the first drawing already finds the flow running and
  // shows the spinner.
  app.dispatch({ type: 'INITIATE_CREATE_PRE_APPROVAL_SUMMARY_FLOW' });
  act(() => NavigationService.dispatch(showAvailableToSpendModal()));
  screen.getByLabelText('appLoadingIndicator');
  expect(screen.queryByText(/^\$/)).toBeNull();
  const error = { json: { errorCode: 'overdue_payments' } };
  app.dispatch({ type: CREATE_PRE_APPROVAL_SUMMARY_FAILURE, error });
  // The failure supplies the reason; this action ends the loading, without which the spinner would
  // hide it.
  app.dispatch({ type: 'CREATE_PRE_APPROVAL_SUMMARY_FLOW_COMPLETED' });
  screen.getByText(/^You have one or more payments overdue/);
  expect(screen.queryByText(/^\$/)).toBeNull();
  fireEvent.click(screen.getByText('Try again'));
  expect(app.types()).toContain('INITIATE_GET_PRE_APPROVAL_SUMMARY_FLOW');
  // A zero that the service did send is a real amount and has to be shown, unlike the missing one
  // above.
  const amount = { amount: '0.00', currency: 'AUD' };
  app.dispatch({ type: CREATE_PRE_APPROVAL_SUMMARY_SUCCESS, data: { amount } });
  expect(screen.getByText(/^\$/).textContent).toBe('$0.00');
});

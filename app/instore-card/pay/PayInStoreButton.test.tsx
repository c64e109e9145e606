/*
 * Presses the pay button in a drawn app and checks what it asks for. The first test feeds the
 * store by hand and looks at the last action; the second runs the real workflows against a service
 * of its own, made to fail in three ways. Both mark the card as added to the watch before they
 * open the screen.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, onTestFinished, test } from 'vitest';
import { accessTokenOf } from '../../../tests/accessTokenOf';
import { drawApp } from '../../../tests/drawApp';
import { goTo } from '../../../tests/goTo';
import { startOwnService } from '../../../tests/startOwnService';
import { feature as inStore } from '../../instore/feature';
import * as instore from '../../instore/store/actions';
import { feature as paymentMethods } from '../../payment-methods/feature';
import { FETCH_CONSUMER_SUCCESS } from '../../profile/store/consumerActions';
import { apiRequestRootSaga } from '../../services/workflows/requests';
import { screens } from '../screens';
import { updateTolvenarCardAddedToWatch } from '../store/actions';

const service = await startOwnService();

test('a barcode that is still valid does not pass for the card on the watch', () => {
  const app = drawApp(screens);
  app.dispatch(updateTolvenarCardAddedToWatch(true));
  act(() => void goTo('tolvenarCardInStore'));
  app.dispatch({ type: 'LIST_CARDS_SUCCESS', data: [{ token: 'visa', allowed: true }] });
  // The preferred card is unknown, yet the press is expected to use CREDIT_CARD, on the strength
  // of the one allowed card in the list.
  app.dispatch({ type: 'GET_PREFERRED_CARD_FAILURE' });
  // Active, but with a barcode. The button must not take this for an active card, or the press
  // could end in the toast or the wallet instead of a new pre-approval.
  const preApproval = { id: 'p1', status: 'ACTIVATED', barCode: { code: '1234' } };
  app.dispatch({ type: instore.GET_CURRENT_PRE_APPROVAL_SUCCESS, data: [preApproval] });
  app.dispatch(instore.getPreApprovalSummaryFlowCompleted());

  fireEvent.click(screen.getByRole('button', { name: /^Pay in-store/ }));
  expect(app.actions.at(-1)).toMatchObject(instore.createPreApproval('CREDIT_CARD', 'CARD'));
});

const SUMMARY = 'POST consumers/pre-approval-summary';

// Each row holds the end of the test's name, the way to make the summary fail, and whether the
// button must then stay disabled.
test.each([
  ['is lost', () => service.drop(SUMMARY), false],
  ['is answered with 503', () => service.failNext(SUMMARY, 503), false],
  ['is refused', () => service.failNext(SUMMARY, 422, 'overdue_payments'), true],
])(
  'when the amount to spend %s, only a refusal keeps from paying',
  async (_, provoke, isRefused) => {
    // Has to come before the app is drawn and the screen opened, or the summary could be fetched
    // before the failure is set up.
    await provoke();
    const app = drawApp(screens, [
      apiRequestRootSaga,
      ...Object.values(inStore.workflows ?? {}),
      ...Object.values(paymentMethods.workflows ?? {}),
    ]);
    onTestFinished(app.stop);
    app.dispatch(await accessTokenOf('us@example.com'));
    const consumer = { id: '1', countryCode: 'US', profileConfirmed: true };
    app.dispatch({ type: FETCH_CONSUMER_SUCCESS, data: consumer });
    app.dispatch(updateTolvenarCardAddedToWatch(true));
    act(() => void goTo('tolvenarCardInStore'));
    // Expected in all three cases, so the flow has to complete after a failure too.
    await app.seen(instore.CREATE_PRE_APPROVAL_SUMMARY_FLOW_COMPLETED);

    const button = await screen.findByRole('button', { name: /^Pay in-store/ });
    // An enabled button has no aria-disabled attribute at all, hence null and not 'false'.
    await waitFor(() =>
      expect(button.getAttribute('aria-disabled')).toBe(isRefused ? 'true' : null),
    );
    // The other two cases go on to prove that the press really creates a pre-approval.
    if (isRefused) return;
    fireEvent.click(button);
    await app.seen(instore.CREATE_PRE_APPROVAL_SUCCESS);
  },
);

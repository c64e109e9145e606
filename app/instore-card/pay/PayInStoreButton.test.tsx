import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { drawApp } from '../../../tests/drawApp';
import { goTo } from '../../../tests/goTo';
import * as instore from '../../instore/store/actions';
import { screens } from '../screens';
import { updateTolvenarCardAddedToWatch } from '../store/actions';

test('a barcode that is still valid does not pass for the card on the watch', () => {
  const app = drawApp(screens);
  app.dispatch(updateTolvenarCardAddedToWatch(true));
  act(() => void goTo('tolvenarCardInStore'));
  app.dispatch({ type: 'LIST_CARDS_SUCCESS', data: [{ token: 'visa', allowed: true }] });
  app.dispatch({ type: 'GET_PREFERRED_CARD_FAILURE' });
  const preApproval = { id: 'p1', status: 'ACTIVATED', barCode: { code: '1234' } };
  app.dispatch({ type: instore.GET_CURRENT_PRE_APPROVAL_SUCCESS, data: [preApproval] });
  app.dispatch(instore.getPreApprovalSummaryFlowCompleted());

  fireEvent.click(screen.getByRole('button', { name: /^Pay in-store/ }));
  expect(app.actions.at(-1)).toMatchObject(instore.createPreApproval('CREDIT_CARD', 'CARD'));
});

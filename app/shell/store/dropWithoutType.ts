import type { Middleware } from 'redux';
import { logMessage } from '../../services/reporting/errors';

/** Neither the reducers nor the workflows that wait for certain types could take it. */
export const dropWithoutType: Middleware = () => (next) => (action) => {
  const { type } = action as { type?: unknown };
  if (typeof type === 'string' && type) return next(action);
  logMessage('An action without a type was dropped');
  return action;
};

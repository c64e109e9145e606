import type { CallStep } from '../services/typed/createFetch';
import { hold, isHolding } from './mock/heldCalls';

/** While the mock-scenario tool is on, a call never leaves the phone: a person picks its reply. */
export const orvanelDebug = (): CallStep => (request, next) =>
  isHolding() ? hold(request.call) : next(request);

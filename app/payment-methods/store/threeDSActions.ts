import type { ThreeDSContinuation, ThreeDSOrigin, ThreeDSWorkflow } from './records';

export const THREEDS_INIT_REQUEST = 'THREEDS_INIT_REQUEST';
export const THREEDS_INIT_REQUEST_SUCCESS = 'THREEDS_INIT_REQUEST_SUCCESS';
export const THREEDS_INIT_REQUEST_FAILURE = 'THREEDS_INIT_REQUEST_FAILURE';
export const THREEDS_FINALISE_REQUEST = 'THREEDS_FINALISE_REQUEST';
export const THREEDS_FINALISE_REQUEST_SUCCESS = 'THREEDS_FINALISE_REQUEST_SUCCESS';
export const THREEDS_FINALISE_REQUEST_FAILURE = 'THREEDS_FINALISE_REQUEST_FAILURE';
export const THREEDS_USER_CANCEL = 'THREEDS_USER_CANCEL';

export const threeDSInit = (
  traceId: string,
  originPath: ThreeDSOrigin,
  saveCard: boolean,
  workflow: ThreeDSWorkflow,
) => ({ type: THREEDS_INIT_REQUEST, traceId, originPath, saveCard, workflow }) as const;
export const threeDSFinalise = (traceId: string, threeDSId: string, workflow: ThreeDSWorkflow) =>
  ({ type: THREEDS_FINALISE_REQUEST, traceId, threeDSId, workflow }) as const;
export const threeDSUserCancel = () => ({ type: THREEDS_USER_CANCEL }) as const;

/** Tells the flow that started the check that the bank's challenge has ended. */
export const userCompleted3DS = (
  origin: ThreeDSOrigin,
  { traceId, originalAction, callback, backRoute, workflow }: ThreeDSContinuation,
) =>
  ({
    type: `${origin}_USER_COMPLETE_3DS`,
    traceId,
    originalAction,
    callback,
    backRoute,
    workflow,
  }) as const;
/** Tells it that the consumer gave up. */
export const userCancelled3DS = (origin: ThreeDSOrigin) =>
  ({ type: `${origin}_USER_CANCEL_3DS` }) as const;

/*
 * Builds one send function from a list of steps, folded from the right so that the last step wraps
 * sendRequest. The first step sees the request first and the response last.
 */
import type { OutgoingRequest } from '../request/requestMiddlewares';
import { sendRequest } from '../request/sendRequest';
import type { CallDefinition } from './createCall';

export interface CallRequest extends OutgoingRequest {
  call: CallDefinition;
}
export type Send = (request: CallRequest) => Promise<Response>;
/**
 * A step has to call next for the request to go on.
 */
export type CallStep = (request: CallRequest, next: Send) => Promise<Response>;

/** Sends requests through the steps, the first step first. */
export const createFetch = (...steps: CallStep[]): Send =>
  steps.reduceRight<Send>(
    (next, step) => (request) => step(request, next),
    ({ url, options }) => sendRequest(url, options),
  );

import { errorReporter } from '../../platform/errorReporter';
import { UnknownScenario } from '../../services/typed/callErrors';

type Call = 'config' | 'analyze' | 'create' | 'confirm' | 'cancel';

/** Of the reply only its two codes go along: a body may hold a card. */
export function reportCallFailure(call: Call, error: unknown) {
  const { name, message, status, differences, data, json } = Object(error);
  const { errorCode, errorId } = Object(data ?? json);
  const told = JSON.stringify({ name, message, status, errorCode, errorId, differences });
  errorReporter.captureException(new Error(`Ghost card ${call} error: ${told}`));
}

/** For calls whose known refusals and lost connections are everyday matters; else `reportCallFailure`. */
export function reportUnknownReply(call: Call, error: unknown) {
  if (error instanceof UnknownScenario) reportCallFailure(call, error);
}

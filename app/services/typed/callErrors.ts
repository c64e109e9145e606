import type { CallDefinition } from './createCall';
import type { Scenario } from './createScenario';

/** The service refused in a way that the call describes. */
export class KnownError extends Error {
  override name = 'KnownError';
  readonly status: number;

  constructor(
    readonly scenario: Scenario,
    /** The reply's body. */
    // biome-ignore lint/suspicious/noExplicitAny: each scenario has a body of its own
    readonly data: any,
  ) {
    super(scenario.name);
    this.status = scenario.response.status;
  }
}

/** A reply that none of the call's scenarios describes. It is reported, so it holds nothing of the body. */
export class UnknownScenario extends Error {
  override name = 'UnknownScenario';

  constructor(
    call: CallDefinition,
    readonly status: number,
    /** Where the body is other than the scenario of that status says. */
    readonly differences: readonly string[],
  ) {
    super(`${call.name}: unknown reply with status ${status}`);
  }
}

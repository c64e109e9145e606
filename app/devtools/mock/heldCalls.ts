import { useSyncExternalStore } from 'react';
import type { CallDefinition } from '../../services/typed/createCall';
import type { Scenario } from '../../services/typed/createScenario';

/** A call that waits until somebody picks its reply. */
interface HeldCall {
  id: number;
  name: string;
  options: { name: string; error: boolean; selected: () => void }[];
}

interface State {
  mode: 'OFF' | 'INAPP';
  /** In the order in which they came. */
  pending: readonly HeldCall[];
}

let state: State = { mode: 'OFF', pending: [] };
let calls = 0;
const listeners = new Set<() => void>();

function change(next: Partial<State>) {
  state = { ...state, ...next };
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

export const useHeldCalls = () => useSyncExternalStore(subscribe, () => state);
export const isHolding = () => state.mode === 'INAPP';

/** Switches the tool on or off. What it holds stays held. */
export const toggleInAppDebug = () => change({ mode: isHolding() ? 'OFF' : 'INAPP' });

export const hold = ({ name, scenarios }: CallDefinition) =>
  new Promise<Response>((answer) => {
    const id = ++calls;
    const options = scenarios.map((scenario) => ({
      name: scenario.name,
      error: scenario.error,
      selected() {
        change({ pending: state.pending.filter((call) => call.id !== id) });
        answer(sampleReply(scenario));
      },
    }));
    change({ pending: [...state.pending, { id, name, options }] });
  });

function sampleReply({ response: { body, headers, status } }: Scenario) {
  if (body === undefined) return new Response(null, { status, headers });
  return new Response(JSON.stringify(body), {
    status,
    headers: { ...headers, 'Content-Type': 'application/json' },
  });
}

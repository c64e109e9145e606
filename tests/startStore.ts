import { type Action, applyMiddleware, createStore, type Middleware } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { type AppSettings, setSettings } from '../app/base/settings';
import { connectStore } from '../app/base/workflows/dispatch';
import { appSettings } from '../app/platform/host';
import { dropWithoutType } from '../app/shell/store/dropWithoutType';
import { rootReducer } from '../app/shell/store/rootReducer';
import { QUEUE_TOAST, type ToastRequest } from '../app/ui/toast/store/actions';

type Recorded = Action<string> & Record<string, unknown>;

/** The real store with only the workflows under test. It records every action that goes through. */
export function startStore(
  workflows: (() => Generator)[],
  { settings = appSettings() }: { settings?: AppSettings } = {},
) {
  setSettings(settings);
  const actions: Recorded[] = [];
  const waiting = new Map<string, (action: Recorded) => void>();
  const record: Middleware = () => (next) => (action) => {
    const result = next(action);
    actions.push(action as Recorded);
    const { type } = action as Recorded;
    // The workflows that wait for the action go first.
    setImmediate(() => {
      waiting.get(type)?.(action as Recorded);
      waiting.delete(type);
    });
    return result;
  };
  const runner = createSagaMiddleware();
  const store = createStore(
    rootReducer,
    undefined,
    applyMiddleware(dropWithoutType, runner, record),
  );
  connectStore(store);
  const tasks = workflows.map((workflow) => runner.run(workflow));
  return {
    ...store,
    actions,
    toasts: () => actions.filter(({ type }) => type === QUEUE_TOAST) as unknown as ToastRequest[],
    types: () => actions.map(({ type }) => type),
    /** The next action of this type, or the first one if there has been one. */
    seen: async (type: string): Promise<Recorded> =>
      actions.find((action) => action.type === type) ??
      new Promise((resolve) => waiting.set(type, resolve)),
    stop: () => {
      for (const task of tasks) task.cancel();
    },
  };
}

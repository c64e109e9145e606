import { combineReducers, type Reducer } from 'redux';
import { SIGNED_OUT } from '../../login/store/actions';
import { features } from '../registry/features';
import { REQUEST_STATUS_NAMESPACE, requestStatusReducer } from './requestStatus';

const slices: Record<string, Reducer> = Object.assign(
  {},
  ...features.map((feature) => feature.reducers),
);

const combined = combineReducers({
  ...slices,
  [REQUEST_STATUS_NAMESPACE]: requestStatusReducer,
}) as unknown as Reducer<StoreState>;

/** What belongs to the phone and not to the consumer stays when the consumer signs out. */
const keptAtSignOut: Record<string, readonly string[]> = {
  auth: ['touchIDEnabledFor', 'pinCodeEnabledFor', 'deviceLoginFailed'],
  launch: ['errorMessage'],
  device: [
    'connection',
    'isOffline',
    'isDeviceContactlessCompatible',
    'isAndroidDeviceContactlessEnabled',
    'isGooglePayEnabled',
  ],
};

type Slices = Record<string, Record<string, unknown>>;

function afterSignOut(state: StoreState): StoreState {
  const before = state as unknown as Slices;
  const initial = combined(undefined, { type: '@@tolvenar/SIGNED_OUT' }) as unknown as Slices;
  const kept = Object.entries(keptAtSignOut).map(([slice, fields]) => [
    slice,
    {
      ...initial[slice],
      ...Object.fromEntries(fields.map((field) => [field, before[slice]?.[field]])),
    },
  ]);
  return Object.fromEntries(kept) as unknown as StoreState;
}

export const rootReducer: Reducer<StoreState> = (state, action) => {
  // What was read before stands on the screen, or why it could not be: both stay until the answer comes.
  if (state && action.isRepeat) return state;
  return combined(state && SIGNED_OUT.includes(action.type) ? afterSignOut(state) : state, action);
};

import { expect, test, vi } from 'vitest';
import { IsLoading } from './isLoading';
import { loadingReducer } from './reducer';

test.each([
  [['auth/LOGIN_REQUEST'], { 'auth/LOGIN': 'PENDING' }],
  [['auth/LOGIN_REQUEST', 'auth/LOGIN_SUCCESS'], { 'auth/LOGIN': 'SUCCESS' }],
  [['auth/LOGIN_REQUEST', 'auth/LOGIN_ERROR'], { 'auth/LOGIN': 'PENDING' }],
  [['INITIATE_FLOW', 'FLOW_COMPLETED'], { FLOW: 'COMPLETED' }],
  [['CONTINUE_FLOW'], { FLOW: 'PENDING' }],
  [['RESET_TAB'], {}],
])('%j', (types, expected) => {
  expect(types.reduce((state, type) => loadingReducer(state, { type }), {})).toEqual(expected);
});

test('a type with both markers is kept under what stands between them, with a warning', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const loading = loadingReducer({}, { type: 'INITIATE_FLOW_REQUEST' });
  expect(loading).toEqual({ FLOW: 'PENDING' });
  expect(warn).toHaveBeenCalledOnce();
  expect(IsLoading({ loading } as StoreState, 'CONTINUE_FLOW')).toBe(true);
});

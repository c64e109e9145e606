import { act, render, screen } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { goTo } from '../../tests/goTo';
import { geolocation } from '../platform/geolocation';
import { appSettings, hostState } from '../platform/host';
import { phonePart } from '../platform/phonePart';
import { loadRest } from './registry/loadRest';
import { setup } from './setup';

await loadRest();

const { actions } = phonePart('reports');
const { leaveApp, openApp } = phonePart('appState');

beforeEach(() => {
  const Root = setup();
  render(<Root appSettings={appSettings()} />);
});

test('the app starts with the ring', () => {
  expect(screen.getByLabelText('appLoadingIndicator')).toBeTruthy();
});

test('the store hears only of records that lead to another screen', () => {
  const open = (params?: object) => act(() => goTo('login', params));
  actions.set([]);
  open();
  open({ email: 'au@example.com' });
  expect(actions.get().filter((type) => type === 'Navigation/NAVIGATE')).toHaveLength(1);
});

test('an iPhone that goes home tells of it once', () => {
  actions.set([]);
  act(leaveApp);
  act(openApp);
  expect(actions.get().filter((type) => /GROUND$/.test(type))).toEqual([
    'device/APP_DID_ENTER_BACKGROUND',
    'device/APP_DID_ENTER_FOREGROUND',
  ]);
});

test('an iPhone’s own question over the app counts as no leaving, until its owner does leave', () => {
  const { permission } = phonePart('geolocation');
  permission.set('not asked yet');
  actions.set([]);
  const moves = () => actions.get().filter((type) => /GROUND$/.test(type));
  act(() => geolocation.requestAuthorization());
  expect([hostState(), moves()]).toEqual(['inactive', []]);
  act(leaveApp);
  expect(moves()).toEqual(['device/APP_DID_ENTER_BACKGROUND']);
  act(openApp);
  act(() => permission.set('allowed'));
  expect(hostState()).toBe('active');
});

import { act, fireEvent, render, screen } from '@testing-library/react';
import { Button } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { afterEach, expect, test, vi } from 'vitest';
import { initialState } from '../login/store/reducer';
import { phonePart } from '../platform/phonePart';
import { mobileApiProxyClient } from '../services/typed/mobileApiProxyClient';
import { registrationsClient } from '../services/typed/registrationsClient';
import { EnvironmentRibbon } from './EnvironmentRibbon';
import { toggleInAppDebug } from './mock/heldCalls';
import { mountInStore } from './mountInStore';
import { OrvanelDebugUI } from './OrvanelDebugUI';

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
const isShown = (text: string) => screen.queryByText(text) !== null;

const fetch = vi.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response());
afterEach(() => expect(fetch).not.toHaveBeenCalled());

test('held calls wait for the reply that a person picks for each', async () => {
  render(<OrvanelDebugUI />);
  expect(isShown('Orvanel')).toBe(false);
  act(toggleInAppDebug);
  const wishlists = mobileApiProxyClient.getFavoriteProductLists({ locale: 'en-AU' });
  const answered = vi.fn();
  const account = registrationsClient.registrations({} as never).then(answered, answered);
  await screen.findByText('registrations');

  press('Error Response - Unauthorized');
  await expect(wishlists).rejects.toMatchObject({ status: 401, data: { error: 'Unauthorized' } });
  expect(isShown('Get Favourite Product Wishlists')).toBe(false);

  act(toggleInAppDebug);
  expect(isShown('registrations')).toBe(false);
  act(toggleInAppDebug);
  expect(answered).not.toHaveBeenCalled();
  press('Success Response');
  await account;
  expect(answered).toHaveBeenCalledWith({ data: { id: '6789', countryCode: 'NZ' } });
  act(toggleInAppDebug);
});

test('the list moves out of the way', () => {
  act(toggleInAppDebug);
  render(<OrvanelDebugUI />);
  const badge = screen.getByRole('button', { name: 'Orvanel In App' });
  const place = () => badge.parentElement?.style;
  expect(place()).toMatchObject({ left: '10px', right: '' });
  fireEvent.click(badge);
  expect(place()).toMatchObject({ left: '', right: '10px' });
  act(toggleInAppDebug);
});

test.each([
  ['com.example.tolvenar', null],
  ['com.example.tolvenar.staging', 'Staging'],
  ['com.example.qa.Staging', 'Qa.staging'],
  ['com.example.tolvenar.sandbox.debug', 'Sandbox.debug'],
])('the ribbon of %s says %s', (bundleId, text) => {
  const { facts } = phonePart('deviceFacts');
  const before = facts.get();
  facts.set({ ...before, bundleId });
  const { container } = render(<EnvironmentRibbon />);
  expect(container.textContent || null).toBe(text);
  facts.set(before);
});

const signOut = { type: 'auth/SIGN_OUT_REQUEST' };
function SignOut({ label }: { label: string }) {
  const dispatch = useDispatch();
  const email = useSelector(({ auth }: StoreState) => auth.userEmail);
  return <Button title={`${label} ${email}`} onPress={() => dispatch(signOut)} />;
}

test('a component mounted alone reads the given state, and what it dispatches is kept', () => {
  const state = { auth: { ...initialState, userEmail: 'Kim' } };
  const { element, store } = mountInStore(SignOut, { label: 'Sign out' }, state);
  render(element);
  press('Sign out Kim');
  expect(store.actions).toEqual([signOut]);
});

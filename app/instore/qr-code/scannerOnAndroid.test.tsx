/*
 * Plays a refusal of the camera on a simulated Android phone, then a change of mind in the
 * settings, and expects the open modal to follow it.
 */
import { act, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import type { Phone } from '../../../phone/phone';
import { drawApp } from '../../../tests/drawApp';
import { goTo } from '../../../tests/goTo';
import { phonePart } from '../../platform/phonePart';
import { screens } from '../screens';

// `vi.hoisted` runs before the imports, so modules that look at the platform while loading already
// find Android.
vi.hoisted(() => (globalThis as { phone?: Phone }).phone?.device.chosen.set('android'));

test('who allows the camera in the phone’s settings finds it on when they come back', async () => {
  const { leaveApp, openApp } = phonePart('appState');
  const { shown, press } = phonePart('alert');
  drawApp(screens);
  act(() => void goTo('qrCodeScanModal'));
  await waitFor(() => expect(shown.get()).toHaveLength(1));
  const refusal = shown.get()[0]?.buttons?.find(({ text }) => text === 'Don’t allow');
  if (refusal) act(() => press(refusal));
  await screen.findByText(/^Camera access is required/);

  act(leaveApp);
  // Changed while the app is away: it is the return that makes the modal check again.
  phonePart('cameraPermission').answer.set('allowed');
  act(openApp);
  await screen.findByTestId('cameraPreview');
  expect(screen.queryByText(/^Camera access is required/)).toBeNull();
});

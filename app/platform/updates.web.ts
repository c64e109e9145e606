/*
 * Plays over-the-air updates with the simulated phone, which holds the running label and does the
 * installing and restarting. Without a label no update runs, and `withUpdates` gives the component
 * back as it is, fetching nothing at start.
 */
import type { ComponentType } from 'react';
import { phonePart } from './phonePart';
import type { RunningUpdate, UpdateStatus } from './updates';

export async function runningUpdate(): Promise<RunningUpdate | null> {
  const { label, deploymentKey } = phonePart('updates');
  if (!label.get()) return null;
  return { label: label.get(), deploymentKey: deploymentKey.get() || undefined };
}

export const installUpdate = (deploymentKey: string, onStatus: (status: UpdateStatus) => void) =>
  phonePart('updates').install(deploymentKey, onStatus);

export const restartApp = () => phonePart('appState').restartApp();

export const withUpdates = <Props extends object>(Root: ComponentType<Props>) => Root;

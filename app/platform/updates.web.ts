import type { ComponentType } from 'react';
import { phonePart } from './phonePart';
import type { RunningUpdate } from './updates';

export async function runningUpdate(): Promise<RunningUpdate | null> {
  const label = phonePart('updates').label.get();
  return label ? { label } : null;
}

export const withUpdates = <Props extends object>(Root: ComponentType<Props>) => Root;

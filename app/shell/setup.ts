import type { ComponentType } from 'react';
import { AppRoot } from './AppRoot';
import type { AppSettings } from './settings';

/** Runs once when the host asks for the app, and gives it the root component. */
export function setup(): ComponentType<{ appSettings: AppSettings }> {
  return AppRoot;
}

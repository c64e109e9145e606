/*
 * Writes the chosen bar style into the simulated phone's status bar state.
 */
import { phonePart } from './phonePart';
import type { StatusBarContent } from './statusBarContent';

export const setStatusBarContent = (content: StatusBarContent) =>
  phonePart('statusBar').content.set(content);

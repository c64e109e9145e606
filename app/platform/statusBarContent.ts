import { StatusBar } from 'react-native';

export type StatusBarContent = 'dark-content' | 'light-content';

/** Colour of the clock and the signs beside it. */
export const setStatusBarContent = (content: StatusBarContent) =>
  StatusBar.setBarStyle(content, true);

/*
 * Takes the app's state, its closing and its settings from the simulated phone.
 */
import type { HostState } from './host';
import { phonePart } from './phonePart';
import { untilRestart } from './untilRestart';

const { state } = phonePart('appState');

export const hostState = (): HostState => state.get();

/**
 * The listener gets the state as read at the moment of the change.
 */
export const onHostStateChange = (listener: (state: HostState) => void) =>
  untilRestart(state.subscribe(() => listener(state.get())));

export const closeApp = () => phonePart('appState').closeApp();

export const appSettings = () => phonePart('host').appSettings();

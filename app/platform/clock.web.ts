/*
 * Reads the simulated phone's clock, but steady time from the browser.
 */
import { phonePart } from './phonePart';

export const now = (): number => phonePart('clock').now();

export const steadyNow = (): number => performance.now();

/*
 * Keeps the copied text in the simulated phone, replacing the one before.
 */
import { phonePart } from './phonePart';

export const copy = (text: string) => phonePart('clipboard').copied.set(text);

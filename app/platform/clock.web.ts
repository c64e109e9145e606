import { phonePart } from './phonePart';

export const now = (): number => Date.now() + phonePart('clock').ahead.get();

import { phonePart } from './phonePart';

export const vibrate = () => phonePart('vibration').shake();

import type { AlertButton } from './alert';
import { phonePart } from './phonePart';

export const showAlert = (
  title: string,
  message?: string,
  buttons: AlertButton[] = [{ text: 'OK' }],
) => phonePart('alert').show({ title, message, buttons });

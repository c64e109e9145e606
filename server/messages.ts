import type { Data } from './Data';

/** An SMS or e-mail that a real service would have sent. */
export interface Message {
  at: string;
  by: 'SMS' | 'EMAIL';
  to: string;
  text: string;
}

export const messages = (): Message[] => [];

export function sendCode(
  data: Data,
  { by, to, code, locale = 'en' }: Omit<Message, 'at' | 'text'> & { code: string; locale?: string },
) {
  const text = locale.startsWith('fr') ? `Votre code est ${code}.` : `Your code is ${code}.`;
  data.get(messages).push({ at: new Date().toISOString(), by, to, text });
}

import { type TextOptions, t } from './translator';

const entities: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

const escapeMarkup = (value: string) => value.replace(/[&<>"']/g, (sign) => entities[sign] ?? sign);

/**
 * A text for `TLHtmlText`: its own tags count, while a shop's name or another value stays plain text.
 * Every other component takes texts of `t`.
 */
export function tMarkup(key: string, options: TextOptions = {}): string {
  const escaped: TextOptions = {};
  for (const [name, value] of Object.entries(options)) {
    // The default is a text with tags of its own.
    const isPlain = typeof value === 'string' && name !== 'defaultValue';
    escaped[name] = isPlain ? escapeMarkup(value) : value;
  }
  return t(key, escaped);
}

import type { TextProps } from 'react-native';
import { phonePart } from '../../app/platform/phonePart';

// On phones the toolkit enlarges every text as their owner wishes. In the browser it calls these two for that.

type Style = Readonly<Record<string, unknown>>;

const sizes = ['fontSize', 'lineHeight', 'font'];
const enlarge = (value: unknown) =>
  typeof value === 'string' ? value.replace(/^[\d.]+px/, 'calc($& * var(--text-size))') : value;

/** Has a text's style count in the phone's text size. */
export function enlarged(style: Style): Style {
  if (phonePart('device').textSize.get() === '1') return style;
  const own = sizes.filter((name) => style[name] !== undefined);
  return { ...style, ...Object.fromEntries(own.map((name) => [name, enlarge(style[name])])) };
}

/** What a text says about its own size, and with it about the texts inside. */
export function textSizeOf({ allowFontScaling, maxFontSizeMultiplier }: TextProps) {
  const size = phonePart('device').textSize.get();
  if (size === '1') return undefined;
  if (allowFontScaling === false) return { '--text-size': '1' };
  if (maxFontSizeMultiplier)
    return { '--text-size': `${Math.min(Number(size), maxFontSizeMultiplier)}` };
  return undefined;
}

/*
 * Shrinks a text after each layout, one pixel at a time, until its content fits its box or the
 * next step would pass the smallest scale.
 */
import type { TextProps } from 'react-native';
import { laidOutElement } from './laidOutElement';

/**
 * Each layout starts again from the full size, which the computed style no longer tells once a
 * text has shrunk. Being weak, the map doesn't keep removed elements alive.
 */
const fullSizes = new WeakMap<Element, number>();

function shrink(element: HTMLElement, minimumFontScale: number) {
  const full = fullSizes.get(element) ?? Number.parseFloat(getComputedStyle(element).fontSize);
  fullSizes.set(element, full);
  for (let size = full; size >= full * minimumFontScale; size--) {
    element.style.fontSize = `${size}px`;
    // Letters may reach a little below their line.
    if (element.scrollHeight - element.clientHeight < size / 2) return;
  }
}

export const inLines = (numberOfLines: number, minimumFontScale: number): TextProps => ({
  numberOfLines: numberOfLines || undefined,
  adjustsFontSizeToFit: true,
  onLayout: (event) => shrink(laidOutElement(event) as HTMLElement, minimumFontScale),
});

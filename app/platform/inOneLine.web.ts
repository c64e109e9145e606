/*
 * Makes a text smaller after layout, by half a pixel at a time, until it fits the width of its
 * element or reaches the smallest size.
 */
import type { LayoutChangeEvent, TextProps } from 'react-native';
import { laidOutElement } from './laidOutElement';

const SMALLEST = 8;

function shrink(event: LayoutChangeEvent) {
  const element = laidOutElement(event) as HTMLElement;
  // A range measures the letters themselves, also where the element is narrower and cuts them off.
  const text = document.createRange();
  text.selectNodeContents(element);
  // To the fraction: one that is missing already costs the last letters.
  const lacksRoom = () =>
    text.getBoundingClientRect().width - element.getBoundingClientRect().width > 0.01;
  let size = Number.parseFloat(getComputedStyle(element).fontSize);
  // Asked before the first step, so a text that fits gets no font size of its own.
  while (lacksRoom() && size > SMALLEST) {
    size -= 0.5;
    element.style.fontSize = `${size}px`;
  }
}

export const inOneLine: TextProps = {
  numberOfLines: 1,
  adjustsFontSizeToFit: true,
  onLayout: shrink,
};

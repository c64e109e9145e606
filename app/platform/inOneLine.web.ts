import type { LayoutChangeEvent, TextProps } from 'react-native';
import { laidOutElement } from './laidOutElement';

const SMALLEST = 8;

function shrink(event: LayoutChangeEvent) {
  const element = laidOutElement(event) as HTMLElement;
  let size = Number.parseFloat(getComputedStyle(element).fontSize);
  while (element.scrollWidth > element.clientWidth && size > SMALLEST) {
    size -= 0.5;
    element.style.fontSize = `${size}px`;
  }
}

export const inOneLine: TextProps = {
  numberOfLines: 1,
  adjustsFontSizeToFit: true,
  onLayout: shrink,
};

/*
 * Feeds the shrinking made-up widths for the element and its text, and checks the font size that
 * one layout leaves behind.
 */
import { render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, onTestFinished, test, vi } from 'vitest';
import { layOut } from '../../tests/layOut';
import { inOneLine } from './inOneLine';

/** The browser's own size for texts. */
const usual = 14;

// At 10 of width per pixel the text starts 140 wide. 139.6 costs one step of half a pixel, 120
// fits at exactly 12px, and 20 would take 2px but stops at 8px.
test.each([
  [400, ''],
  [139.6, '13.5px'],
  [120, '12px'],
  [20, '8px'],
])('a text gets as small as %f points ask for', (room, size) => {
  render(<Text {...inOneLine}>Harbour Books Ltd</Text>);
  const text = screen.getByText('Harbour Books Ltd');
  const box = (width: number) => new DOMRect(0, 0, width, usual);
  vi.spyOn(text, 'getBoundingClientRect').mockReturnValue(box(room));
  // The text's width follows the font size, so that each step shows its effect; until the first
  // one the style is empty and the usual size counts.
  vi.spyOn(document, 'createRange').mockReturnValue({
    selectNodeContents() {},
    getBoundingClientRect: () => box(10 * (Number.parseFloat(text.style.fontSize) || usual)),
  } as unknown as Range);
  onTestFinished(() => void vi.restoreAllMocks());
  layOut(text, {});
  expect(text.style.fontSize).toBe(size);
});

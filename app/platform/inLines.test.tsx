/*
 * Lays one element out three times with made-up heights, to see its font size follow the room both
 * down and up.
 */
import { render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test } from 'vitest';
import { layOut } from '../../tests/layOut';
import { inLines } from './inLines';

test('a text shrinks until its lines fit, no further than its smallest scale, and grows again', () => {
  render(<Text {...inLines(3, 0.65)} testID="text" />);
  const text = screen.getByTestId('text');
  const scrollHeight = { get: () => 100 * Number.parseFloat(text.style.fontSize) };
  Object.defineProperties(text, { scrollHeight });
  const sizeIn = (value: number) => {
    Object.defineProperty(text, 'clientHeight', { value, configurable: true });
    layOut(text, {});
    return text.style.fontSize;
  };
  // The text is 100 high per pixel of font size. 1200 fits at 12px; 100 never fits and ends at
  // 10px, since 9 is below 14 * 0.65 = 9.1; 5000 fits at the full 14px.
  expect([1200, 100, 5000].map(sizeIn)).toEqual(['12px', '10px', '14px']);
});

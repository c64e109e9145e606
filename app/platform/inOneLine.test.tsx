import { render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test } from 'vitest';
import { layOut } from '../../tests/layOut';
import { inOneLine } from './inOneLine';

/** The browser's own size for texts. */
const usual = 14;

test.each([
  [400, ''],
  [120, '12px'],
  [20, '8px'],
])('a text gets as small as %i points ask for', (clientWidth, size) => {
  render(<Text {...inOneLine}>Harbour Books Ltd</Text>);
  const text = screen.getByText('Harbour Books Ltd');
  const scrollWidth = { get: () => 10 * (Number.parseFloat(text.style.fontSize) || usual) };
  Object.defineProperties(text, { clientWidth: { value: clientWidth }, scrollWidth });
  layOut(text, {});
  expect(text.style.fontSize).toBe(size);
});

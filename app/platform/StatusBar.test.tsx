import { render } from '@testing-library/react';
import { expect, test } from 'vitest';
import { phone } from '../../phone/phone';
import { StatusBar } from './StatusBar';

const Screens = ({ color, hasSheet }: { color: string; hasSheet: boolean }) => (
  <>
    <StatusBar color={color} content="dark-content" />
    {hasSheet && <StatusBar color="black" content="light-content" />}
  </>
);

test('the status bar mounted last is in force, also when an earlier one changes', () => {
  const { container, rerender } = render(<Screens color="white" hasSheet={false} />);
  const strips = () => [...container.children].map((strip) => getComputedStyle(strip));
  const colors = () => strips().map(({ backgroundColor }) => backgroundColor);
  expect(colors()).toEqual(['rgb(255, 255, 255)']);

  rerender(<Screens color="white" hasSheet />);
  rerender(<Screens color="red" hasSheet />);
  expect(colors()).toEqual(['rgb(0, 0, 0)']);
  expect(phone.statusBar.content.get()).toBe('light-content');

  rerender(<Screens color="red" hasSheet={false} />);
  expect(colors()).toEqual(['rgb(255, 0, 0)']);
  expect(phone.statusBar.content.get()).toBe('dark-content');
});

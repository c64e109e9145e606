/*
 * Checks how TLHorizontalLoader takes its size and treats its children, by rerendering one tree
 * through its four outcomes.
 */
import { render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test } from 'vitest';
import { TLHorizontalLoader } from './TLHorizontalLoader';

const text = <Text testID="text">Saved</Text>;
const styleOf = (testID: string) => screen.getByTestId(testID).style;
/**
 * The loader hides children by a wrapper of opacity 0, hence the look at the parent.
 */
const isHidden = () => screen.getByTestId('text').parentElement?.style.opacity === '0';

test('a placeholder is of its own size or that of what it hides', () => {
  const { container, rerender } = render(<TLHorizontalLoader />);
  expect([styleOf('horizontalLoader').width, styleOf('horizontalLoader').height]).toEqual([
    '200px',
    '24px',
  ]);

  rerender(<TLHorizontalLoader>{text}</TLHorizontalLoader>);
  // An empty width means that none was set: the hidden text stretches the box.
  expect([styleOf('horizontalLoader').width, isHidden()]).toEqual(['', true]);

  rerender(<TLHorizontalLoader shimmerOnTop>{text}</TLHorizontalLoader>);
  expect([styleOf('horizontalLoader').position, isHidden()]).toEqual(['absolute', false]);

  rerender(<TLHorizontalLoader loading={false}>{text}</TLHorizontalLoader>);
  // Without a wrapper left, the text itself is the first node.
  expect(container.firstChild).toBe(screen.getByTestId('text'));
});

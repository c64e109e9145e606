import { render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { phonePart } from '../../platform/phonePart';
import { TLErrorBoundary } from './TLErrorBoundary';

const { errors } = phonePart('reports');

// The toolkit writes every caught error there, too.
beforeEach(() => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
});
afterEach(() => {
  vi.mocked(console.error).mockRestore();
  errors.set([]);
});

function Broken({ thrown }: { thrown: unknown }): null {
  throw thrown;
}

test.each([
  ['an error', new Error('broken'), 'Error: broken'],
  ['a text', 'broken', 'Error: broken'],
  ['nothing', null, 'Error: null'],
])('a part that throws %s is replaced and reported, its neighbour stays', (_, thrown, message) => {
  render(
    <>
      <TLErrorBoundary>
        <Broken thrown={thrown} />
      </TLErrorBoundary>
      <TLErrorBoundary>Orders</TLErrorBoundary>
    </>,
  );
  screen.getByText("We're really sorry...");
  screen.getByText('Orders');
  expect(errors.get()).toEqual([
    { message, isFatal: true, details: expect.stringContaining('at Broken') },
  ]);
});

import { render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import * as errors from '../../services/reporting/errors';
import { TLErrorBoundary } from './TLErrorBoundary';

const recordFatalError = vi.spyOn(errors, 'recordFatalError').mockReturnValue();

// The toolkit writes every caught error there, too.
beforeEach(() => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
});
afterEach(() => {
  vi.mocked(console.error).mockRestore();
  recordFatalError.mockClear();
});

function Broken({ thrown }: { thrown: unknown }): null {
  throw thrown;
}

test.each([
  ['an error', new Error('broken'), 'broken'],
  ['a text', 'broken', 'broken'],
  ['nothing', null, 'null'],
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
  expect(recordFatalError).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ message, componentInfo: expect.stringContaining('Broken') }),
  );
});

import { act } from '@testing-library/react';

/** Presses that a busy phone hands over at once: nothing is drawn between them. */
export const pressTogether = (...pressed: readonly HTMLElement[]) =>
  act(() => {
    for (const element of pressed) element.click();
  });

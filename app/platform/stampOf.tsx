import type { ReactElement } from 'react';

/** For a square vector icon that never changes and stands on the screen hundreds of times. */
export const stampOf = (icon: ReactElement, _size: number) => icon;

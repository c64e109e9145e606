import { signal } from '../cell';

/** Someone pulled the list in front down, to have it loaded anew. */
export const pulled = signal();

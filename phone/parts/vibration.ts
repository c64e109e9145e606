import { cell } from '../cell';

/** How often the phone has vibrated. */
export const count = cell(0);

export const shake = () => count.set(count.get() + 1);

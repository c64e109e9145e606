import type { CardFace } from '../../server/cards/testCards';
import { cell } from '../cell';
import { ended } from './appState';
import { hide as hideKeyboard } from './keyboard';

interface Scanner {
  name: string;
  guideColor: string;
}
type Seen = Partial<CardFace> | null;

/** The scanner that lies over the app. */
export const shown = cell<Scanner | null>(null);
export const isVerificationUnsupported = cell(false, 'cardScanner.isVerificationUnsupported');

let answer: (seen: Seen) => void = () => {};

/** Ends with the card that is held up, or with null when it is closed. */
export function open(scanner: Scanner) {
  close();
  hideKeyboard();
  shown.set(scanner);
  return new Promise<Seen>((resolve) => {
    answer = resolve;
  });
}

export function holdUp(card: Seen) {
  shown.set(null);
  answer(card);
}

export const close = () => holdUp(null);

ended.listen(() => shown.set(null));

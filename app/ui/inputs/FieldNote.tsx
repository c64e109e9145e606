import type { ReactNode } from 'react';
import { AlertText } from '../text/AlertText';
import { TLSmallHintText } from '../text/TLSmallHintText';
import { atoms } from '../theme/theme';

interface Props {
  /** What is wrong, whatever kind of value says so. */
  error?: unknown;
  /** Shown while nothing is. */
  helper?: ReactNode;
}

/** Stands under a field. */
export function FieldNote({ error, helper }: Props) {
  if (error) {
    return <AlertText style={wrong}>{String(error)}</AlertText>;
  }
  return helper ? <TLSmallHintText>{helper}</TLSmallHintText> : null;
}

const wrong = [atoms.f7, atoms.accessory5, atoms.mt2, atoms.mb1];

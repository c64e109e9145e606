import type { ReactNode } from 'react';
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
    return <TLSmallHintText style={[atoms.accessory5, atoms.mb1]}>{String(error)}</TLSmallHintText>;
  }
  return helper ? <TLSmallHintText>{helper}</TLSmallHintText> : null;
}

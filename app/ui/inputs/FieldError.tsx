import { TLSmallHintText } from '../text/TLSmallHintText';
import { atoms } from '../theme/theme';

/** What is wrong with the field above it, whatever kind of value says so. */
export const FieldError = ({ error }: { error?: unknown }) =>
  error ? (
    <TLSmallHintText style={[atoms.accessory5, atoms.mb1]}>{String(error)}</TLSmallHintText>
  ) : null;

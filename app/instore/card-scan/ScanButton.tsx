/*
 * Puts an icon and a label into a `TLButton`, for the first scan and for the retry. `onPress` is
 * typed to return nothing, so an async handler has to deal with its own failures, as `scanCard`
 * does.
 */
import { LineIcon } from '../../icons/free/LineIcon';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';

/**
 * Four corner brackets, then the card, from 6 to 18 across and 8 to 16 down, with its stripe at
 * 11.
 */
const cardInViewfinder =
  'M2 7V5a2 2 0 0 1 2-2h2M18 3h2a2 2 0 0 1 2 2v2M22 17v2a2 2 0 0 1-2 2h-2M6 21H4a2 2 0 0 1-2-2v-2M7 8h10a1 1 0 0 1 1 1v6a1 1 0 0 1-1 1H7a1 1 0 0 1-1-1V9a1 1 0 0 1 1-1zM6 11h12';

export const ScanButton = ({
  I18nId,
  type,
  onPress,
}: {
  I18nId: string;
  type?: string;
  onPress: () => void;
}) => (
  <TLButton type={type} style={atoms.mt3} onPress={onPress}>
    <LineIcon d={cardInViewfinder} weight={1.6} size={22} />
    <TLText style={[atoms.f5, atoms.b, atoms.ml2]} I18nId={I18nId} />
  </TLButton>
);

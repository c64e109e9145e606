/*
 * Sets the programme's tag beside a message, together on one row.
 */
import { View } from 'react-native';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { VimroTag } from './VimroTag';

/** What the rewards programme says about an order. */
export function VimroInfoSection({ vimroOrderTabMessage }: { vimroOrderTabMessage?: string }) {
  // Without a message the tag is left out too, so it doesn't stand alone on the row.
  if (!vimroOrderTabMessage) return null;
  return (
    <View style={[atoms.flx_row, atoms.aic, atoms.mt3]}>
      <VimroTag />
      <TLText style={[atoms.flx_i, atoms.ml2, atoms.f7, atoms.gray40]}>
        {vimroOrderTabMessage}
      </TLText>
    </View>
  );
}

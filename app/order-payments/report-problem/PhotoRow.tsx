/*
 * Shows one chosen photo with its number, its size and a button to remove it. The row keeps no
 * state: the parent owns the list and acts on onRemove.
 */
import { Image, TouchableOpacity, View } from 'react-native';
import { t } from '../../i18n/translator';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import type { ReceiptPhoto } from '../store/records';

interface Props {
  photo: ReceiptPhoto;
  /** From 1. */
  number: number;
  onRemove: () => void;
}

/**
 * A photo without a known size counts as 0 bytes and reads "0 KB".
 */
export function PhotoRow({ photo: { uri, fileSize = 0 }, number, onRemove }: Props) {
  const name = `${t('orders.reportProblem.receiptImage')}${number}`;
  const remove = t('orders.reportProblem.remove');
  return (
    <View style={[atoms.flx_row, atoms.aic, atoms.mt3]}>
      <Image source={{ uri }} style={thumbnail} />
      <View style={[atoms.flx_i, atoms.mh3]}>
        <TLText style={[atoms.f5, atoms.b]}>{name}</TLText>
        <TLText style={[atoms.f6, atoms.gray40]}>{formatSize(fileSize)}</TLText>
      </View>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={`${remove} ${name}`}
        style={atoms.pv3}
        onPress={onRemove}
      >
        <TLText style={[atoms.f6, atoms.b]}>{remove}</TLText>
      </TouchableOpacity>
    </View>
  );
}

/**
 * Rounds up to whole kilobytes, so a single byte is "1 KB". From 1024 KB it changes to megabytes:
 * 1,572,864 bytes are 1536 KB, shown as "1.5 MB".
 */
function formatSize(bytes: number) {
  const kilobytes = Math.ceil(bytes / 1024);
  return kilobytes < 1024 ? `${kilobytes} KB` : `${(kilobytes / 1024).toFixed(1)} MB`;
}

const thumbnail = [atoms.ba, atoms.b__gray90, atoms.br3, { width: 64, height: 64 }];

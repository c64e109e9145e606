import { Image, type StyleProp, type TextStyle } from 'react-native';
import { TLText } from '../text/TLText';
import type { PickerItem } from './PickerItem';

interface Props extends Pick<PickerItem, 'icon'> {
  /** Of a text. */
  style?: StyleProp<TextStyle>;
}

export function PickerIcon({ icon, style }: Props) {
  if (typeof icon === 'string') return <TLText style={style}>{icon}</TLText>;
  return icon ? <Image source={icon} style={{ width: 24, height: 16 }} /> : null;
}

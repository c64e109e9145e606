import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';
import { isIOS } from '../../base/platformHelpers';
import { ApplePayButton, type ApplePayButtonKind } from '../../platform/ApplePayButton';
import { atoms } from '../theme/theme';

interface Props {
  /** "plainWhiteOutline" is the mark that stands for Apple Pay in lists. */
  buttonTypeStyle: string;
  /** The plain ones take no presses. */
  onPress?: () => void;
  /** In place of the type's own height and margins. */
  style?: StyleProp<ViewStyle>;
}

interface Type {
  kind: ApplePayButtonKind;
  isPressable?: boolean;
  style: StyleProp<ViewStyle>;
}

const types: Readonly<Record<string, Type>> = {
  inStoreBlack: {
    kind: 'InStoreBlack',
    isPressable: true,
    style: [atoms.mt3, atoms.mh2, { height: 44 }],
  },
  inStoreWhiteOutline: {
    kind: 'InStoreWhiteOutline',
    isPressable: true,
    style: [atoms.mt3, atoms.mh3, { height: 50 }],
  },
  plainWhiteOutline: { kind: 'PlainWhiteOutline', style: { height: 30 } },
  plainBlackOutline: {
    kind: 'PlainBlackOutline',
    style: [atoms.ba, atoms.b__white, { height: 30 }],
  },
  setUpBlack: {
    kind: 'SetUpBlack',
    isPressable: true,
    style: [atoms.mt3, atoms.mh2, { height: 50 }],
  },
};

/** Apple's buttons, on iPhones only. Other phones show `TLApplePayImage` as the mark. */
export function TLApplePayButtonManager({ buttonTypeStyle, onPress, style }: Props) {
  const type = types[buttonTypeStyle];
  if (!isIOS || !type) return null;
  const button = <ApplePayButton kind={type.kind} style={style ?? type.style} />;
  if (!type.isPressable) return button;
  return (
    <TouchableOpacity accessibilityRole="button" testID={buttonTypeStyle} onPress={onPress}>
      {button}
    </TouchableOpacity>
  );
}

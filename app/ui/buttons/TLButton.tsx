import { type ReactNode, useState } from 'react';
import {
  type LayoutChangeEvent,
  type StyleProp,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import type { TextOptions } from '../../i18n/translator';
import { Shimmer } from '../loading/Shimmer';
import { isPlainText } from '../text/isPlainText';
import { soundAlike } from '../text/soundAlike';
import { TLText } from '../text/TLText';
import { wordsOf } from '../text/wordsOf';
import { rounded } from '../theme/rounded';
import { atoms } from '../theme/theme';
import { useSinglePress } from './useSinglePress';

interface Props {
  /** A text gets the label's look, elements are shown as they are. */
  children?: ReactNode;
  I18nId?: string;
  interpolationValues?: TextOptions;
  /** Any other value is the usual kind, black on mint. */
  type?: string;
  /** Without it the button only looks like one. */
  onPress?: () => void;
  disabled?: boolean;
  semiRounded?: boolean;
  small?: boolean;
  fullWidth?: boolean;
  buttonV2?: boolean;
  /** Only hides the button: what pays or sends must be `disabled` as well. */
  loading?: boolean;
  shimmerOnTop?: boolean;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  /** After the label: an icon. */
  suffix?: ReactNode;
  activeOpacity?: number;
  accessibilityLabel?: string;
  testID?: string;
}

export function TLButton({
  children,
  I18nId,
  interpolationValues,
  type = '',
  onPress,
  disabled = false,
  semiRounded = false,
  small = false,
  fullWidth = false,
  buttonV2 = false,
  loading = false,
  shimmerOnTop = false,
  textStyle,
  style,
  suffix,
  activeOpacity = 0.2,
  accessibilityLabel,
  testID,
}: Props) {
  const press = useSinglePress(onPress);
  const [height, setHeight] = useState(48);
  const isTag = semiRounded && small;
  const isHidden = loading && !shimmerOnTop;
  const kind = disabled ? disabledKind : (kinds[type] ?? usualKind);

  const words = wordsOf({ I18nId, interpolationValues, children });
  const box = {
    accessibilityLabel,
    // Labels such as "confirmButton" say little, and that in English.
    accessibilityHint:
      accessibilityLabel && !soundAlike(accessibilityLabel, words) ? words : undefined,
    testID,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height),
    style: [
      rounded(height / (isTag ? 3 : semiRounded ? 5 : 2)),
      atoms.ba,
      fullWidth && atoms.w_100,
      atoms.flx_row,
      atoms.aic,
      atoms.jcc,
      isTag ? atoms.ph3 : atoms.ph2,
      small ? atoms.pv1 : atoms.pv3,
      kind.box,
      isTag && { minHeight: 34 },
      buttonV2 && { minHeight: 64 },
      style,
      isHidden && [atoms.bg_transparent, atoms.b__transparent],
    ],
  };

  const label =
    I18nId || isPlainText(children) ? (
      <TLText
        I18nId={I18nId}
        interpolationValues={interpolationValues}
        style={[
          besideSuffix,
          atoms.f5,
          atoms.tc,
          atoms.b,
          isTag && atoms.f6,
          kind.label,
          textStyle,
          buttonV2 && [atoms.f5, atoms.pv1],
        ]}
      >
        {children}
      </TLText>
    ) : (
      children
    );

  const shown = (
    <>
      {label}
      {suffix}
    </>
  );
  const content = (
    <>
      {isHidden ? <View style={hidden}>{shown}</View> : shown}
      {loading && <Shimmer onTop={shimmerOnTop} style={[cover, rounded(height / 2)]} />}
    </>
  );

  if (!press) return <View {...box}>{content}</View>;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={activeOpacity}
      disabled={disabled}
      onPress={press}
      {...box}
    >
      {content}
    </TouchableOpacity>
  );
}

// On phones a long label would push the suffix out.
const besideSuffix = { flexShrink: 1 };
const hidden = [atoms.flx_row, atoms.aic, { flexShrink: 1, opacity: 0 }];
const cover: ViewStyle = { position: 'absolute', top: -1, right: -1, bottom: -1, left: -1 };

const usualKind = { box: [atoms.bg_primary, atoms.b__primary], label: atoms.black };
const disabledKind = { box: [atoms.bg_midGray, atoms.b__midGray], label: atoms.white };

const kinds: Readonly<Record<string, typeof usualKind>> = {
  'primary-dark': { box: [atoms.bg_black, atoms.b__black], label: atoms.white },
  'primary-purple': { box: [atoms.bg_deprecated_secondary, atoms.b__white], label: atoms.black },
  transparent: { box: [atoms.bg_transparent, atoms.b__white], label: atoms.white },
  'transparent-dark': { box: [atoms.bg_transparent, atoms.b__black], label: atoms.black },
  secondary: { box: [atoms.bg_white, atoms.b__strokeGray], label: atoms.secondary },
};

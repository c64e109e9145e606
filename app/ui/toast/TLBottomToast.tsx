/*
 * Shows a coloured notice that slides up once when it is mounted, provided the consumer has the
 * tab it is about. The store supplies the tab list and `useSlide` a position from 0 to 1, which is
 * turned into a vertical shift. The panel is built first and then wrapped in a touchable if there
 * is an `onPress`. Nothing here takes the notice away again: the callbacks report presses, and the
 * parent must stop rendering it.
 */
import type { ReactNode } from 'react';
import {
  Animated,
  Easing,
  type StyleProp,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { useSelector } from 'react-redux';
import type { TabName } from '../../base/navigation/BottomNavTabNames';
import { getTabsToDisplay } from '../../base/navigation/getTabsToDisplay';
import { TagIcon } from '../../icons/IconIndex';
import { useSlide } from '../animation/useSlide';
import { TLButton } from '../buttons/TLButton';
import { TLCloseButton } from '../iconButtons/TLCloseButton';
import { TLText } from '../text/TLText';
import { atoms, palette } from '../theme/theme';

interface Props {
  /** Shown only while the consumer has this tab. */
  routeToHover?: TabName;
  title?: string;
  titleTextStyle?: StyleProp<TextStyle>;
  text?: string;
  color?: string;
  showIcon?: boolean;
  /**
   * Besides drawing the button, this takes the button role from the pressable panel, so that
   * screen readers can reach the inner one.
   */
  showButton?: boolean;
  buttonText?: string;
  onButtonPress?: () => void;
  /**
   * Also keeps a right margin free beside the texts for the cross.
   */
  showCloseButton?: boolean;
  closeButtonStyle?: StyleProp<ViewStyle>;
  onClosePress?: () => void;
  /** Without it the panel takes no press. */
  onPress?: () => void;
  children?: ReactNode;
}

/** A notice that rises from the bottom edge of its parent. */
export function TLBottomToast({
  routeToHover = 'stores',
  title,
  titleTextStyle,
  text,
  color = palette.secondary,
  showIcon = false,
  showButton = false,
  buttonText,
  onButtonPress,
  showCloseButton = false,
  closeButtonStyle,
  onClosePress,
  onPress,
  children,
}: Props) {
  const isTabShown = useSelector(getTabsToDisplay).includes(routeToHover);
  // The target is always `true`, so there is a way in but no way out. The hook must stay above the
  // exit below to run on each render.
  const position = useSlide(true, { duration: 150, easing: Easing.linear });

  if (!isTabShown) return null;
  // Starts 100 below its place and ends on it; halfway, at 0.5, it is 50 below. The distance is
  // fixed, so nothing has to be measured first.
  const translateY = position.interpolate({ inputRange: [0, 1], outputRange: [100, 0] });
  const notice = (
    <View style={[atoms.flx_row, atoms.pa3, atoms.br4, atoms.br__top, { backgroundColor: color }]}>
      {showIcon && <TagIcon color={palette.white} style={atoms.mr3} />}
      <View style={[atoms.flx_i, showCloseButton && atoms.mr4]}>
        {title ? (
          <TLText style={[atoms.f5, atoms.b, atoms.white, titleTextStyle]}>{title}</TLText>
        ) : null}
        {text ? <TLText style={[atoms.f6, atoms.white]}>{text}</TLText> : null}
        {showButton && (
          <TLButton
            type="secondary"
            semiRounded
            small
            style={[atoms.w_50, atoms.mt2]}
            onPress={onButtonPress}
          >
            {buttonText}
          </TLButton>
        )}
        {children}
      </View>
    </View>
  );
  // The cross is a sibling of the touchable, not a child, so pressing it doesn't also call
  // `onPress`. Coming later, it is drawn on top of the panel.
  return (
    <Animated.View style={[place, { transform: [{ translateY }] }]}>
      {onPress ? (
        // A screen reader could not reach a button inside another.
        <TouchableOpacity
          accessible={!showButton}
          accessibilityRole={showButton ? undefined : 'button'}
          onPress={onPress}
        >
          {notice}
        </TouchableOpacity>
      ) : (
        notice
      )}
      {showCloseButton && (
        <TLCloseButton
          type="thicker"
          color={palette.white}
          style={[atoms.top_1, atoms.right_1, closeButtonStyle]}
          onPress={onClosePress}
        />
      )}
    </Animated.View>
  );
}

const place = [atoms.absolute, atoms.bottom_0, atoms.left_0, atoms.right_0];

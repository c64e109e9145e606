/*
 * Draws a coloured bubble and, under it, a triangle that points at the middle of one bottom tab.
 * The tab list comes from the store and the width from the window; together they give the
 * triangle's horizontal place, and without the tab nothing is drawn. The bubble is placed
 * absolutely against the parent, while the strip with the triangle stays in the flow. Bubble,
 * button and cross have separate callbacks, and no state is kept here, so hiding the tip is up to
 * whoever renders it.
 */
import type { ReactNode } from 'react';
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import type { TabName } from '../../base/navigation/BottomNavTabNames';
import { getTabsToDisplay } from '../../base/navigation/getTabsToDisplay';
import { TagIcon } from '../../icons/IconIndex';
import { TLButton } from '../buttons/TLButton';
import { TLCloseButton } from '../iconButtons/TLCloseButton';
import { TLText } from '../text/TLText';
import { atoms, palette } from '../theme/theme';
import { TipBox } from './TipBox';
import { TooltipTriangle } from './TooltipTriangle';

interface Props {
  /** The tab it points at. Shown only while the consumer has this tab. */
  routeToHover?: TabName;
  title?: string;
  text?: string;
  color?: string;
  showIcon?: boolean;
  showButton?: boolean;
  buttonText?: string;
  onButtonPress?: () => void;
  /**
   * Also gives the texts a right margin, so that they don't run under the cross.
   */
  showCloseButton?: boolean;
  onClosePress?: () => void;
  onPress?: () => void;
  btnStyle?: StyleProp<ViewStyle>;
  closeBtnStyle?: StyleProp<ViewStyle>;
  /** Under the button. */
  children?: ReactNode;
}

/** A bubble above the bottom tab bar. Its parent ends where the bar begins, and is as wide. */
export function TLBottomTooltip({
  routeToHover = 'stores',
  title,
  text,
  color = palette.secondary,
  showIcon = false,
  showButton = false,
  buttonText,
  onButtonPress,
  showCloseButton = false,
  onClosePress,
  onPress,
  btnStyle,
  closeBtnStyle,
  children,
}: Props) {
  const tabs = useSelector(getTabsToDisplay);
  const { width } = useWindowDimensions();
  const place = tabs.indexOf(routeToHover);
  // `indexOf` gives -1 for a missing tab. The exit stands below the hooks because React needs the
  // same hooks on each render.
  if (place < 0) return null;

  // Tabs share the window's width equally, and the half leads to a tab's centre. With 400 and four
  // tabs, the third (place 2) gives 100 * 2.5 = 250.
  const middleOfTab = (width / tabs.length) * (place + 0.5);
  return (
    <>
      <TipBox style={[bubble, { backgroundColor: color }]} onPress={onPress}>
        {showIcon && <TagIcon color={palette.white} style={atoms.mr3} />}
        <View style={[atoms.flx_i, showCloseButton && atoms.mr4]}>
          {title ? <TLText style={[atoms.f6, atoms.b, atoms.white]}>{title}</TLText> : null}
          {text ? <TLText style={[atoms.f7, atoms.white]}>{text}</TLText> : null}
          {showButton && (
            <TLButton
              type="transparent"
              style={[atoms.bw0, atoms.asfs, atoms.ph0, btnStyle]}
              textStyle={[atoms.f7, atoms.b, atoms.underline, atoms.white]}
              onPress={onButtonPress}
            >
              {buttonText}
            </TLButton>
          )}
          {children}
        </View>
        {showCloseButton && (
          <TLCloseButton
            type="alternate"
            color={palette.white}
            style={[{ top: 5, right: 10 }, closeBtnStyle]}
            onPress={onClosePress}
          />
        )}
      </TipBox>
      <View style={{ height: pointerHeight }}>
        <TooltipTriangle
          color={color}
          height={pointerHeight}
          style={{ position: 'absolute', left: middleOfTab - 12 }}
        />
      </View>
    </>
  );
}

/**
 * Shared by the strip, the triangle and the bubble's `bottom`, so that the bubble rests exactly on
 * the triangle's base.
 */
const pointerHeight = 12;
const bubble = [
  atoms.absolute,
  atoms.flx_row,
  atoms.aic,
  atoms.br4,
  atoms.pa3,
  { bottom: pointerHeight, left: 10, right: 10 },
];

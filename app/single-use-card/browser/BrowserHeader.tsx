/*
 * Draws a browser's top row: history arrows at the left, lock and host in the middle, menu and
 * close at the right. It holds no state: address, fade and handlers come in as props, and a press
 * goes straight back to the caller. The two sides take equal shares of the width, which keeps the
 * host centred whether or not the menu button is there.
 */
import { Animated, TouchableOpacity, View } from 'react-native';
import { t } from '../../i18n/translator';
import { EllipsisIcon, LockIcon } from '../../icons/IconIndex';
import { cutAtStart } from '../../platform/cutAtStart';
import { TLCloseButton } from '../../ui/iconButtons/TLCloseButton';
import { TLText } from '../../ui/text/TLText';
import { atoms, palette } from '../../ui/theme/theme';
import { BrowserNavigationButtons, type HistoryProps } from './BrowserNavigationButtons';

export const BROWSER_HEADER_HEIGHT = 48;

interface Props extends HistoryProps {
  /** With its colon. */
  protocol: string;
  hostname: string;
  /** Of the lock and the host. */
  opacity: Animated.Value;
  /**
   * Takes away only the menu button; the close button stays.
   */
  hideMenuButton?: boolean;
  onMenuPress: () => void;
  onClosePress: () => void;
}

/**
 * `history` gathers what is not named here, so a prop added to `HistoryProps` reaches the arrows
 * without a change in this component. The lock needs exactly `https:`; for `http:`, or for `https`
 * without its colon, the host stands alone.
 */
export const BrowserHeader = ({
  protocol,
  hostname,
  opacity,
  hideMenuButton,
  onMenuPress,
  onClosePress,
  ...history
}: Props) => (
  <View style={[atoms.flx_row, atoms.aic, atoms.jcsb, { height: BROWSER_HEADER_HEIGHT }]}>
    <View style={atoms.w_20}>
      <BrowserNavigationButtons {...history} />
    </View>
    <Animated.View
      style={[atoms.w_60, atoms.flx_row, atoms.aic, atoms.jcc, atoms.ph2, { opacity }]}
    >
      {protocol === 'https:' && (
        <LockIcon color={palette.gray40} size={12} style={atoms.mr1} testID="secureLock" />
      )}
      {/* Whose page it is stands at the end, in one line whatever the size of texts. */}
      <TLText
        {...cutAtStart.line}
        accessibilityRole="header"
        allowFontScaling={false}
        style={[atoms.f6, { flexShrink: 1 }]}
      >
        <TLText {...cutAtStart.text}>{hostname}</TLText>
      </TLText>
    </Animated.View>
    <View style={[atoms.w_20, atoms.flx_row, atoms.aic, atoms.jcfe, atoms.pr1]}>
      {!hideMenuButton && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={t('sharedComponents.spoken.menu')}
          style={atoms.pa1}
          onPress={onMenuPress}
        >
          <EllipsisIcon horizontal size={26} color={palette.black} />
        </TouchableOpacity>
      )}
      <TLCloseButton relative type="thicker" color={palette.black} onPress={onClosePress} />
    </View>
  </View>
);

/*
 * Draws one snack bar: a message and, if there is a ctaText, a link beside it. The colours come
 * from looks by displayType, and the link acts on navigationAction and ctaAction from the same
 * config. It holds no state and doesn't take itself down when pressed.
 */
import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { toRouteNamed } from '../../base/navigation/navigationActions';
import { useNavigation } from '../../base/navigation/useNavigation';
import { AlertText } from '../text/AlertText';
import { TLText } from '../text/TLText';
import { rounded } from '../theme/rounded';
import { atoms } from '../theme/theme';
import type { SnackBarConfig } from './store/actions';

interface Props {
  snackBarConfig: SnackBarConfig;
  minHeight?: number;
  style?: StyleProp<ViewStyle>;
}

export function SnackBarView({ snackBarConfig, minHeight = 48, style }: Props) {
  const { message, ctaText, ctaAction, navigationAction, displayType } = snackBarConfig;
  const navigation = useNavigation();
  // The type must be a key of looks, or taking background and text from it would throw.
  const { background, text } = looks[displayType];

  // Navigates first, so ctaAction already finds the new page open. Either may be absent, and the
  // other still works.
  function followLink() {
    if (navigationAction)
      navigation.dispatch(toRouteNamed(navigationAction.routeName, navigationAction.params));
    ctaAction?.();
  }

  // Message and link share the width 60 to 40, each in two lines at most. Without a ctaText the
  // message has no such limit.
  return (
    <View style={[box, background, { minHeight }, style]}>
      <AlertText
        numberOfLines={2}
        style={[atoms.f6, text, ctaText ? { maxWidth: '60%' } : undefined]}
      >
        {message}
      </AlertText>
      {ctaText ? (
        <TouchableOpacity
          accessibilityRole="button"
          style={[atoms.asc, { maxWidth: '40%' }]}
          onPress={followLink}
        >
          <TLText numberOfLines={2} style={[atoms.f6, atoms.b, atoms.underline, text]}>
            {ctaText}
          </TLText>
        </TouchableOpacity>
      ) : null}
    </View>
  );
}

const looks = {
  SUCCESS: { background: atoms.bg_primary, text: atoms.black },
  ERROR: { background: atoms.bg_accessory5, text: atoms.white },
  DEFAULT: { background: atoms.bg_black, text: atoms.white },
};

const box = [atoms.flx_row, atoms.aic, atoms.jcsb, atoms.ma3, atoms.ph3, atoms.pv2, rounded(12)];

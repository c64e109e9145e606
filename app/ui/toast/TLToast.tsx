/*
 * Draws the toast that the store describes and reports back to the store when it is measured,
 * closed by hand or out of time. An opened toast is first laid out invisibly, its height goes into
 * the store, and the next render uses that height for the slide and the clipping frame. `useSlide`
 * brings it in, waits, takes it out and then closes it.
 */
import { Animated, Easing, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useSlide } from '../animation/useSlide';
import { TLCloseButton } from '../iconButtons/TLCloseButton';
import { AlertText } from '../text/AlertText';
import { TLBlueLink } from '../text/TLBlueLink';
import { rounded } from '../theme/rounded';
import { getStatusBarOffset } from '../theme/statusBarOffset';
import { atoms, palette } from '../theme/theme';
import { closeToast, setToastHeight } from './store/actions';
import { getToast, getToastStays } from './store/selectors';

/** The app's one toast, drawn once, above all screens. */
export function TLToast() {
  const toast = useSelector(getToast);
  const dispatch = useDispatch();
  const { height } = toast;
  const staysOpen = useSelector(getToastStays);
  // With no `stay` the toast waits for a press. A duration of 0 counts as none and becomes 7000.
  // `turn` restarts the time when one toast replaces another while `showToast` stays true.
  const position = useSlide(toast.showToast, {
    delay: 300,
    easing: Easing.linear,
    stay: staysOpen ? undefined : toast.toastDuration || 7000,
    turn: toast.turn,
    // The store is told only after the slide out; closing earlier would remove the toast in
    // mid-movement.
    onEnd: () => dispatch(closeToast()),
  });

  if (!toast.showToast) return null;
  const { background, color } = looks[toast.toastStatus ?? 'SUCCESS'];
  // With a height of 60 it moves from -64 to 1, so it starts fully outside the frame, which cuts
  // off what sticks out.
  const translateY = position.interpolate({ inputRange: [0, 1], outputRange: [-height - 4, 1] });
  return (
    <View
      style={[frame, { top: getStatusBarOffset() }, height ? { height } : unmeasured]}
      pointerEvents="box-none"
    >
      <Animated.View
        style={[body, { backgroundColor: background, transform: [{ translateY }] }]}
        onLayout={({ nativeEvent }) => dispatch(setToastHeight(nativeEvent.layout.height))}
      >
        <AlertText style={[atoms.f6, { color }, toast.pressToDismiss && atoms.mr4]}>
          {toast.toastMessage}
        </AlertText>
        {toast.textToDismiss ? (
          <TLBlueLink
            style={[atoms.underline, atoms.mt2, { color }]}
            onPress={() => {
              // Closes first, so that a toast opened by the callback isn't closed right after.
              dispatch(closeToast());
              toast.onTextToDimissPress?.();
            }}
          >
            {toast.textToDismiss}
          </TLBlueLink>
        ) : null}
        {toast.pressToDismiss && (
          <TLCloseButton
            type="alternate"
            color={color}
            style={[atoms.top_1, atoms.right_1]}
            onPress={() => dispatch(closeToast())}
          />
        )}
      </Animated.View>
    </View>
  );
}

const looks = {
  SUCCESS: { background: palette.primary, color: palette.black },
  FAILURE: { background: palette.accessory5, color: palette.white },
  INFO: { background: palette.black, color: palette.white },
};

const frame = [atoms.absolute, atoms.left_0, atoms.right_0, atoms.of_hidden, { zIndex: 1000 }];
/**
 * Enough room for the panel to take its natural height, and transparent so that this pass isn't
 * seen.
 */
const unmeasured = { height: 1000, opacity: 0 };
const body = [atoms.pa3, rounded(12), { marginLeft: 8, marginRight: 8 }];

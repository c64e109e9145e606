/*
 * Lays out PIN entry as a heading over a row of masked boxes that take their digits from the
 * phone's keyboard. The PIN belongs to the caller: it comes in as `pin` and each change goes out
 * through `onPinChange`.
 */
import { View } from 'react-native';
import { isIOS } from '../../base/platformHelpers';
import { device } from '../../platform/device';
import { TLKeyboardAwareScrollView } from '../inputs/TLKeyboardAwareScrollView';
import { useKeyboardStatus } from '../inputs/useKeyboardStatus';
import { TLHeader } from '../text/TLHeader';
import { atomSizes, atoms, rem } from '../theme/theme';
import { PinBody } from './PinBody';
import { PIN_LENGTH, type PinEntryProps } from './PinEntryProps';
import { TLPinCodeEntries } from './TLPinCodeEntries';

/** Boxes above the phone's keyboard. */
export function BoxedPinEntry({
  pin,
  onPinChange,
  heading,
  subHeading,
  isError,
  isLoading,
  isWelcomeBack = false,
  isRegistrationFlow = false,
  backComponent,
}: PinEntryProps) {
  // Adds 100 of empty space at the end while the keyboard is up, which gives the scroll view more
  // to scroll.
  const isKeyboardShown = useKeyboardStatus();
  // The two flow flags only move things: one pads the top, the other pulls the body up, on iOS
  // alone. The boxes divide what is left of the screen's width, so they get narrower if
  // `PIN_LENGTH` grows.
  return (
    <TLKeyboardAwareScrollView>
      <PinBody
        isLoading={isLoading}
        style={isRegistrationFlow && isIOS && { marginTop: -1.8 * rem }}
      >
        <View style={isWelcomeBack && atoms.pt4}>
          <TLHeader
            headerStyle={atoms.f2}
            subheader={subHeading}
            subheaderStyle={atoms.mt1}
            isError={isError}
          >
            {heading}
          </TLHeader>
          <TLPinCodeEntries
            autoFocus
            masked
            restrictToNumbers
            codeLength={PIN_LENGTH}
            value={pin}
            onTextChange={onPinChange}
            cellWidth={(device.width - atomSizes.ph3 - 52) / PIN_LENGTH}
            cellHeight={80}
            cellSpacing={10}
            containerStyle={atoms.mt3}
          />
        </View>
        {backComponent}
        {isKeyboardShown && <View style={{ height: 100 }} />}
      </PinBody>
    </TLKeyboardAwareScrollView>
  );
}

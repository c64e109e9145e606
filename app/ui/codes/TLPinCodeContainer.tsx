import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useLatest } from '../../base/useLatest';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { getRegistrationRedesignV1Enabled } from '../../services/flags/store/selectors';
import { atoms } from '../theme/theme';
import { BoxedPinEntry } from './BoxedPinEntry';
import { KeypadPinEntry } from './KeypadPinEntry';
import { PIN_LENGTH, type PinEntryProps } from './PinEntryProps';

interface Props extends Omit<PinEntryProps, 'pin' | 'onPinChange'> {
  onPinFilled?: (pin: string) => void;
  /** What is entered at first. Another one replaces the entry. */
  initialPin?: string;
  isUnderHeader?: boolean;
  /** The last PIN was refused: whoever fills in the next finds the entry empty again. */
  isWrongPin?: boolean;
}

/** The body of a screen that asks for a PIN. */
export function TLPinCodeContainer({
  onPinFilled,
  initialPin = '',
  isUnderHeader = false,
  isWrongPin = false,
  ...rest
}: Props) {
  const [pin, setPin] = useState(initialPin);
  const now = useLatest(pin);
  const [lastInitialPin, setLastInitialPin] = useState(initialPin);
  if (initialPin !== lastInitialPin) {
    setLastInitialPin(initialPin);
    setPin(initialPin);
  } else if (isWrongPin && pin.length === PIN_LENGTH) {
    setPin('');
  }

  function change(next: string) {
    if (next === now.current) return;
    now.current = next;
    setPin(next);
    if (next.length === PIN_LENGTH) onPinFilled?.(next);
  }

  const Entry = useSelector(getRegistrationRedesignV1Enabled) ? BoxedPinEntry : KeypadPinEntry;
  const fullScreen = isUnderHeader ? lowerEdges : allEdges;
  return (
    <SafeAreaView
      edges={rest.isFullScreen ? fullScreen : sides}
      style={[atoms.flx_i, atoms.bg_white]}
    >
      <Entry {...rest} pin={pin} onPinChange={change} />
    </SafeAreaView>
  );
}

const sides = ['left', 'right'] as const;
const lowerEdges = ['bottom', ...sides] as const;
const allEdges = ['top', ...lowerEdges] as const;

import { useEffect, useEffectEvent, useState } from 'react';
import { useIsFocused } from '../../base/navigation/useIsFocused';
import { PIN_LENGTH } from '../../ui/codes/PinEntryProps';

/** The full cells stay in sight before the next step. */
const PAUSE = 600;

/** A PIN counts when it is entered twice. */
export function usePinSetup(onChosen: (pin: string) => void) {
  const [enteredPin, setEnteredPin] = useState('');
  const [confirmationPin, setConfirmationPin] = useState('');
  const [showConfirmation, setShowConfirmation] = useState(false);
  const [isMismatch, setIsMismatch] = useState(false);
  const [pin, setPin] = showConfirmation
    ? [confirmationPin, setConfirmationPin]
    : [enteredPin, setEnteredPin];

  const goOn = useEffectEvent(() => {
    if (!showConfirmation) {
      setShowConfirmation(true);
      setIsMismatch(false);
    } else if (confirmationPin === enteredPin) {
      onChosen(confirmationPin);
    } else {
      setEnteredPin('');
      setConfirmationPin('');
      setShowConfirmation(false);
      setIsMismatch(true);
    }
  });
  // A screen that was left stays a moment, while it slides away.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused || pin.length !== PIN_LENGTH) return;
    const pause = setTimeout(goOn, PAUSE);
    return () => clearTimeout(pause);
  }, [isFocused, pin]);

  return { pin, setPin, showConfirmation, isMismatch };
}

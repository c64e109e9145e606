/*
 * Wraps its children in a button that opens the bank-linking window with the token, waits for the
 * outcome and reports it to one of two callbacks.
 */
import { type ReactNode, useState } from 'react';
import { TouchableOpacity } from 'react-native';
import { bankLinking, type LinkExit, type LinkSuccess } from './bankLinking';

interface Props {
  token: string;
  onSuccess: (success: LinkSuccess) => void;
  onExit: (exit: LinkExit) => void;
  /** What looks like the button. */
  children: ReactNode;
}

/** A press opens the bank-linking window. */
export function BankLink({ token, onSuccess, onExit, children }: Props) {
  const [isOpen, setIsOpen] = useState(false);

  async function open() {
    // Disables the button until the outcome is in, so that a second press can't open another
    // window.
    setIsOpen(true);
    // A rejected promise becomes an exit with the code 'NOT_OPENED', so the owner hears of it
    // through `onExit` too.
    const outcome = await bankLinking
      .open(token)
      .catch((error) => ({ exit: { error: { code: 'NOT_OPENED', message: String(error) } } }));
    setIsOpen(false);
    if ('success' in outcome) onSuccess(outcome.success);
    else onExit(outcome.exit);
  }

  return (
    <TouchableOpacity accessibilityRole="button" disabled={isOpen} onPress={open}>
      {children}
    </TouchableOpacity>
  );
}

import { dismissKeyboard } from '../platform/keyboard';
import { securityCodeLengthOf } from '../ui/cards/paymentCardFormat';
import { TLCodeInput } from '../ui/codes/TLCodeInput';

interface Props {
  /** Of the card. */
  brand: string;
  code?: string | null;
  onChange?: (code: string) => void;
}

/** For a saved card that asks for its code. */
export function SecurityCodeInput({ brand, code, onChange }: Props) {
  const codeLength = securityCodeLengthOf(brand);

  function change(text: string) {
    if (text.length === codeLength) dismissKeyboard();
    onChange?.(text);
  }

  return (
    <TLCodeInput
      isSmall
      autoFocus
      testID="paymentCvvCodeInput"
      codeLength={codeLength}
      value={code}
      handleChange={change}
    />
  );
}

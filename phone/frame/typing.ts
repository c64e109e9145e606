import { phonePart } from '../../app/platform/phonePart';
import { untilRestart } from '../../app/platform/untilRestart';
import { textField } from './textField';

const keyboard = phonePart('keyboard');
const digits = ['numeric', 'decimal', 'tel'];

/** The keyboard rises when a text field gets the focus, and when one that has it is pressed. */
export function followTyping() {
  const rise = ({ target }: Event) => {
    const field = textField(target);
    if (!field || field.readOnly) return;
    const isNumber = digits.includes(field.inputMode) || digits.includes(field.type);
    keyboard.show(isNumber ? 'digits' : 'letters');
  };
  addEventListener('focusin', rise);
  addEventListener('click', rise);
  // The next field may get the focus at once.
  addEventListener('focusout', () =>
    setTimeout(() => {
      if (!textField(document.activeElement)) keyboard.hide();
    }),
  );
  if (phonePart('device').device().platform === 'ios') {
    // The typing ends with the keyboard; on Android the field keeps the focus.
    untilRestart(
      keyboard.height.subscribe(() => {
        if (!keyboard.height.get()) textField(document.activeElement)?.blur();
      }),
    );
  }
}

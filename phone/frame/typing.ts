import { phonePart } from '../../app/platform/phonePart';
import { untilRestart } from '../../app/platform/untilRestart';
import type { Keys } from '../parts/keyboard';
import { textField } from './textField';

const keyboard = phonePart('keyboard');
const keysOf = new Map<string, Keys>([
  ['numeric', 'digits'],
  ['tel', 'digits'],
  ['decimal', 'decimals'],
]);

/** The keyboard rises when a text field gets the focus, and when one that has it is pressed. */
export function followTyping() {
  const rise = ({ target }: Event) => {
    const field = textField(target);
    if (!field || field.readOnly) return;
    keyboard.show(keysOf.get(field.inputMode) ?? keysOf.get(field.type) ?? 'letters');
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

import { phonePart } from '../../app/platform/phonePart';
import { untilRestart } from '../../app/platform/untilRestart';

/** A busy phone hands over all presses at once: the app draws nothing between them. */
export function holdPresses() {
  const { isAppBusy } = phonePart('presses');
  let held: [EventTarget, MouseEvent][] = [];

  const hold = (press: MouseEvent) => {
    if (!isAppBusy.get() || !press.target) return;
    press.stopImmediatePropagation();
    press.preventDefault();
    held.push([press.target, press]);
  };
  addEventListener('click', hold, true);
  untilRestart(
    isAppBusy.subscribe(() => {
      if (isAppBusy.get()) return;
      const pressed = held;
      held = [];
      for (const [target, press] of pressed) target.dispatchEvent(new MouseEvent('click', press));
    }),
  );
}

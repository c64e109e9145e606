import { cell, signal } from '../cell';
import { close, show } from './alert';
import { ended } from './appState';
import { device } from './device';

export type Touch = 'known' | 'unknown' | 'cancel' | 'error';

/** A finger on the sensor or a face before the phone; or the question for it is cancelled, or breaks. */
export const touched = signal<Touch>();
/** The app waits for one. */
export const isAwaited = cell(false);
/** The phone knows its owner's finger or face. */
export const isEnrolled = cell(true, 'biometrics.isEnrolled');

/** An iPhone asks by itself, over the app. Gives back the function that takes the question away. */
export function ask(reason: string) {
  const [title, part] = device().hasNotch ? ['Face ID', 'face'] : ['Touch ID', 'finger'];
  const question = {
    isOfSystem: true,
    title,
    message: reason,
    buttons: [
      { text: 'Cancel', onPress: () => touched.send('cancel') },
      { text: `Known ${part}`, onPress: () => touched.send('known') },
    ],
  };
  show(question);
  return () => close(question);
}

ended.listen(() => isAwaited.set(false));

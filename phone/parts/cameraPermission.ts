import { cell } from '../cell';
import { show } from './alert';

/** What Android was told about the app and its camera. */
export const answer = cell<'notAsked' | 'allowed' | 'refused'>(
  'notAsked',
  'cameraPermission.answer',
);

/** Asks again after a refusal, as Android does. */
export const ask = (title: string, message: string) =>
  new Promise<boolean>((resolve) => {
    if (answer.get() === 'allowed') return resolve(true);
    const answering = (isAllowed: boolean) => () => {
      answer.set(isAllowed ? 'allowed' : 'refused');
      resolve(isAllowed);
    };
    show({
      isOfSystem: true,
      title,
      message,
      buttons: [
        { text: 'Don’t allow', onPress: answering(false) },
        { text: 'Allow', onPress: answering(true) },
      ],
    });
  });

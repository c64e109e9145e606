import { BackHandler } from 'react-native';

/** Presses of the hardware back button. The newest listener is asked first; true means handled. */
export function onBackButton(listener: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}

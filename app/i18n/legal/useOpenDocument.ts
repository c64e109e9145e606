import { useNavigation } from '../../base/navigation/useNavigation';
import { dismissKeyboard } from '../../platform/keyboard';
import type { LegalLink } from './getLegalBlurb';

/** For a form's links to the legal documents: the keyboard would lie over the text. */
export function useOpenDocument() {
  const navigation = useNavigation();
  return (route: LegalLink['route']) => {
    dismissKeyboard();
    navigation.navigate(route);
  };
}

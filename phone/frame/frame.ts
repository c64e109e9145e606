import { phonePart } from '../../app/platform/phonePart';
import { dragByMouse, keepFocus, snapAtRest } from './finger';
import { followTyping } from './typing';

// Runs in the app's frame, before the app: makes the browser's document behave as a phone's screen.

keepFocus();
followTyping();
dragByMouse();
snapAtRest();
addEventListener('pagehide', () => phonePart('appState').ended.send());

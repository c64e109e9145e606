import { phonePart } from '../../app/platform/phonePart';
import { dragByMouse, keepFocus, snapAtRest } from './finger';
import { keepSwipes } from './keepSwipes';
import { followTyping } from './typing';

// Runs in the app's frame, before the app: makes the browser's document behave as a phone's screen.

keepFocus();
followTyping();
dragByMouse();
keepSwipes();
snapAtRest();
addEventListener('pagehide', () => phonePart('appState').ended.send());

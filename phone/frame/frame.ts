import { phonePart } from '../../app/platform/phonePart';
import { crash } from './crash';
import { dragByMouse, keepFocus, snapAtRest } from './finger';
import { holdPresses } from './holdPresses';
import { keepSwipes } from './keepSwipes';
import { pressByKeys } from './pressByKeys';
import { followTyping } from './typing';
import { tellWindowAsPhone } from './windowNumbers';

// Runs in the app's frame, before the app: makes the browser's document behave as a phone's screen.

tellWindowAsPhone();
keepFocus();
followTyping();
holdPresses();
pressByKeys();
dragByMouse();
keepSwipes();
snapAtRest();
addEventListener('error', crash);
addEventListener('pagehide', () => phonePart('appState').ended.send());

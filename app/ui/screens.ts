/*
 * Registers the terms modal under the screen name `termsModal`.
 */
import type { Screens } from '../base/Feature';
import { TLTermsModal } from './modals/TLTermsModal';

export const screens: Screens = { termsModal: TLTermsModal };

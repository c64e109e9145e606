import type { Screens } from '../shell/registry/Feature';
import { TLTermsModal } from './modals/TLTermsModal';

export const screens: Screens = { termsModal: TLTermsModal };

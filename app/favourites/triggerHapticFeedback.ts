import { type Haptic, playHaptic } from '../platform/haptics';

export const triggerHapticFeedback = (type: Haptic = 'impactMedium') => playHaptic(type);

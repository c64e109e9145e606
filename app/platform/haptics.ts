import { trigger } from 'react-native-haptic-feedback';

export type Haptic = 'impactLight' | 'impactMedium' | 'impactHeavy';

/** A tick under the finger. Nothing on a phone that has no engine for it, or whose owner has switched it off. */
export function playHaptic(type: Haptic): void {
  try {
    trigger(type, { enableVibrateFallback: false, ignoreAndroidSystemSettings: false });
  } catch {
    // The press counts without its tick.
  }
}

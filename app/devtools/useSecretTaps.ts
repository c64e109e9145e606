import { useState } from 'react';
import { useSelector } from 'react-redux';
import { isFeatureFlagEnabled, SECRET_FEATURE_FLAG } from '../services/flags/store/selectors';

const TAPS = 10;

/** Whether a screen shows the `TestingMenu`: after enough taps since it opened, or by the flag. */
export function useSecretTaps() {
  const [taps, setTaps] = useState(0);
  const isFlagOn = useSelector((state: StoreState) =>
    isFeatureFlagEnabled(state, SECRET_FEATURE_FLAG),
  );
  return { isMenuShown: isFlagOn || taps >= TAPS, tap: () => setTaps((count) => count + 1) };
}

import { STANDARD_ANIMATION_DURATION } from '../../base/constants/limits';
import { useAnimatedTo } from '../../ui/animation/useAnimatedTo';

/** Runs to 1 while it is true, and to 0 while it is not. */
export const useFade = (isShown: boolean, initial = isShown) =>
  useAnimatedTo(Number(isShown), STANDARD_ANIMATION_DURATION, Number(initial));

import {
  CardStyleInterpolators,
  type TransitionPreset,
  TransitionPresets,
} from '@react-navigation/stack';
import { Easing } from 'react-native';
import { isTest } from '../../base/buildSwitches';
import type { StackOptions } from '../../base/navigation/table';
import { isAndroid, isIOS } from '../../base/platformHelpers';

const { SlideFromRightIOS, ModalSlideFromBottomIOS, FadeFromBottomAndroid } = TransitionPresets;

export const defaultTransition = isIOS ? SlideFromRightIOS : FadeFromBottomAndroid;
export const bottomTransition = isIOS ? ModalSlideFromBottomIOS : FadeFromBottomAndroid;

function lasting(duration: number): TransitionPreset['transitionSpec'] {
  const config = { duration, easing: Easing.out(Easing.poly(4)) };
  return { open: { animation: 'timing', config }, close: { animation: 'timing', config } };
}
const fadeTransitionSpec = lasting(600);
const instantTransitionSpec = lasting(0);

const crossFadeInterpolator: StackOptions['cardStyleInterpolator'] = ({ current }) => ({
  cardStyle: { opacity: current.progress },
});

export const crossFade: StackOptions = {
  cardStyleInterpolator: crossFadeInterpolator,
  transitionSpec: fadeTransitionSpec,
};
export const crossFadeExceptAndroid: StackOptions = {
  ...crossFade,
  transitionSpec: isAndroid ? instantTransitionSpec : fadeTransitionSpec,
};
export const slideUp: StackOptions = {
  cardStyleInterpolator: CardStyleInterpolators.forVerticalIOS,
  transitionSpec: fadeTransitionSpec,
};

/** Screens stand still in automated tests. */
export const animated: StackOptions = { animation: isTest ? 'none' : 'default' };

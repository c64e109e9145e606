import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { useAnimatedValue } from '../../ui/animation/useAnimatedValue';
import { hasNativeDriver } from '../../ui/theme/nativeDriver';

/** Slides a bar at the bottom of the screen out of view, once what is on the screen has settled. */
export function useSlideAway(isAway: boolean, height: number) {
  const slide = useAnimatedValue(0);
  const [isGivingRoom, setIsGivingRoom] = useState(false);

  useEffect(() => {
    if (isAway) setIsGivingRoom(true);
    else if (!isGivingRoom) return;
    const animation = Animated.timing(slide, {
      toValue: isAway ? 1 : 0,
      duration: 500,
      delay: 800,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: hasNativeDriver,
    });
    animation.start(({ finished }) => {
      if (finished && !isAway) setIsGivingRoom(false);
    });
    return () => animation.stop();
  }, [isAway, isGivingRoom, slide]);

  return {
    marginTop: isGivingRoom ? -height : 0,
    transform: [{ translateY: Animated.multiply(slide, height) }],
  };
}

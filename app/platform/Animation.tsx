import LottieView, { type AnimationObject } from 'lottie-react-native';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';

export type AnimationData = AnimationObject;

export interface AnimationProps {
  data: AnimationData;
  /** "once" plays from the first frame and stays on the last; "notYet" stands on the first. */
  plays?: 'always' | 'once' | 'notYet';
}

/** Fills its parent with a drawn animation. */
export function Animation({ data, plays = 'always' }: AnimationProps) {
  const player = useRef<LottieView>(null);
  useEffect(() => {
    if (plays === 'once') player.current?.play();
    if (plays === 'notYet') player.current?.reset();
  }, [plays]);
  return (
    <LottieView
      ref={player}
      source={data}
      autoPlay={plays === 'always'}
      loop={plays === 'always'}
      resizeMode="contain"
      style={StyleSheet.absoluteFill}
    />
  );
}

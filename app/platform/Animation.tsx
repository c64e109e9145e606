import LottieView, { type AnimationObject } from 'lottie-react-native';
import { StyleSheet } from 'react-native';

export type AnimationData = AnimationObject;

/** Fills its parent with a drawn animation that runs again and again. */
export const Animation = ({ data }: { data: AnimationData }) => (
  <LottieView source={data} autoPlay loop resizeMode="contain" style={StyleSheet.absoluteFill} />
);

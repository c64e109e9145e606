import { Animated, type ViewProps } from 'react-native';
import { useRotateAnimation } from './useRotateAnimation';

export interface TurningProps extends ViewProps {
  /** While it is false the box stands upright. */
  isRunning?: boolean;
}

/** A box that turns round once a second. */
export function Turning({ isRunning, style, ...rest }: TurningProps) {
  const [rotate] = useRotateAnimation(isRunning);
  return <Animated.View style={[style, { transform: [{ rotate }] }]} {...rest} />;
}

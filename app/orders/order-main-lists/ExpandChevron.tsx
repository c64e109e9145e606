import { Animated } from 'react-native';
import { ChevronIconThin } from '../../icons/IconIndex';
import { palette } from '../../ui/theme/theme';

interface Props {
  /** From 0, closed, to 1, open. */
  transition: Animated.Value;
  hasHistory: boolean;
}

/** Points to the right, and down at what is open. Keeps its room where there is nothing to open. */
export function ExpandChevron({ transition, hasHistory }: Props) {
  const rotate = transition.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '90deg'] });
  return (
    <Animated.View style={{ width: SIZE, height: SIZE, transform: [{ rotate }] }}>
      {hasHistory && <ChevronIconThin size={SIZE} color={palette.midGray} />}
    </Animated.View>
  );
}

const SIZE = 20;

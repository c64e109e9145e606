/*
 * Draws a loading line that follows the progress it is given. Its height of 2 stays when nothing
 * loads, so the page below doesn't jump; only the bar inside comes and goes.
 */
import { Animated, type StyleProp, View, type ViewStyle } from 'react-native';
import { t } from '../../i18n/translator';
import { useAnimatedTo } from '../../ui/animation/useAnimatedTo';
import { atoms } from '../../ui/theme/theme';

interface Props {
  loading: boolean;
  /** From 0 to 1. */
  progress: number;
  style?: StyleProp<ViewStyle>;
}

/** The thin line under a browser's header. */
export const LoadProgress = ({ loading, progress, style }: Props) => (
  <View style={[{ height: 2 }, style]}>{loading && <Bar progress={progress} />}</View>
);

/**
 * Unmounted when loading ends, so the next load doesn't animate back from the full width. Progress
 * 0.456 is announced as 46.
 */
function Bar({ progress }: { progress: number }) {
  const width = useAnimatedTo(progress, 200, 0).interpolate({
    inputRange: [0, 1],
    outputRange: ['0%', '100%'],
  });
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={t('sharedComponents.spoken.pageLoading')}
      aria-valuenow={Math.round(progress * 100)}
      style={[atoms.flx_i, atoms.bg_blackTransparent10]}
    >
      <Animated.View style={[atoms.flx_i, atoms.bg_secondary, { width }]} />
    </View>
  );
}

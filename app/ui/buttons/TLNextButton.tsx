import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { Circle, Path, Svg } from 'react-native-svg';
import { t } from '../../i18n/translator';
import { TLActivityIndicator } from '../loading/TLActivityIndicator';
import { palette } from '../theme/theme';
import { useSinglePress } from './useSinglePress';

interface Props extends Omit<TouchableOpacityProps, 'onPress'> {
  isLoading?: boolean;
  onPress?: () => void;
}

/** A round arrow to the next step; while that loads, a spinner. */
export function TLNextButton({
  isLoading = false,
  accessibilityLabel = 'next button',
  disabled = false,
  onPress,
  ...rest
}: Props) {
  const press = useSinglePress(onPress);
  if (isLoading) return <TLActivityIndicator />;
  const color = disabled ? palette.gray : palette.secondary;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={t('sharedComponents.spoken.nextStep')}
      disabled={disabled}
      onPress={press}
      {...rest}
    >
      <Svg width={60} height={60} viewBox="0 0 50 50">
        <Circle cx={25} cy={25} r={24.5} fill={palette.white} stroke={color} />
        <Path
          d="M21.5 18l7 7-7 7"
          fill="none"
          stroke={color}
          strokeWidth={2}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    </TouchableOpacity>
  );
}

import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { Circle, Path, Svg } from 'react-native-svg';
import { TLActivityIndicator } from '../loading/TLActivityIndicator';
import { palette } from '../theme/theme';

interface Props extends TouchableOpacityProps {
  isLoading?: boolean;
}

/** A round arrow to the next step; while that loads, a spinner. */
export function TLNextButton({
  isLoading = false,
  accessibilityLabel = 'next button',
  disabled = false,
  ...rest
}: Props) {
  if (isLoading) return <TLActivityIndicator />;
  const color = disabled ? palette.gray : palette.secondary;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      disabled={disabled}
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

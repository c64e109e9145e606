import { Switch, type SwitchProps } from 'react-native';
import { TLActivityIndicator } from '../loading/TLActivityIndicator';
import { palette } from '../theme/theme';

interface Props extends Pick<SwitchProps, 'disabled' | 'style' | 'testID'> {
  /** What it switches, for those who can't see the text beside it. */
  label: string;
  /** Undefined as long as nobody knows: then nothing can be switched. */
  isOn: boolean | undefined;
  /** The switch stays where it is until `isOn` follows. */
  onToggle: (isWanted: boolean) => void;
}

/** The phone's own switch, in the brand's colours. */
export const Toggle = ({ label, isOn, onToggle, ...rest }: Props) =>
  isOn === undefined ? (
    <TLActivityIndicator style={{ width: 30 }} />
  ) : (
    <Switch
      accessibilityLabel={label}
      value={isOn}
      trackColor={track}
      {...thumb}
      onValueChange={() => onToggle(!isOn)}
      {...rest}
    />
  );

// The browser has a name of its own for the thumb of a switch that is on.
const thumb = { thumbColor: palette.white, activeThumbColor: palette.white };
const track = { false: palette.gray70, true: palette.mossGem };

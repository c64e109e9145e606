import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { type FlagOverride, setFlagDebugOverrideEnabled } from '../../services/flags/store/actions';
import type { FeatureFlag } from '../../services/flags/store/defaults';
import { Toggle } from '../../ui/choice/Toggle';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';

interface Props {
  name: string;
  variation?: FeatureFlag;
  override?: FlagOverride;
}

export function FlagRow({ name, variation, override }: Props) {
  const dispatch = useDispatch();
  const isOwnOn = Boolean(variation?.enabled);
  const overridden = typeof override === 'object' ? override.enabled : override;
  return (
    <View style={[atoms.flx_row, atoms.aic, atoms.pv2, atoms.bb, atoms.b__strokeGray]}>
      <View style={[atoms.flx_i, atoms.mr2]}>
        <TLText style={[atoms.f6, atoms.b]}>{name}</TLText>
        <TLText style={atoms.f6}>
          {String(isOwnOn)}
          {overridden !== undefined && (
            <TLText style={[atoms.f6, atoms.secondary]}>{` | Overridden to ${overridden}`}</TLText>
          )}
        </TLText>
      </View>
      <Toggle
        label={name}
        isOn={overridden ?? isOwnOn}
        onToggle={(isWanted) => dispatch(setFlagDebugOverrideEnabled(name, isWanted))}
      />
    </View>
  );
}

import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { setFlagDebugOverrideEnabled } from '../../services/flags/store/actions';
import { getGhostCardCopyGroup } from '../../services/flags/store/selectors';
import { GhostCardCopyGroup } from '../../single-use-card/GhostCardCopyGroup';
import { TLCheckbox } from '../../ui/choice/TLCheckbox';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';

const copyGroups = [
  GhostCardCopyGroup.GC_COPY_GROUP_1,
  GhostCardCopyGroup.GC_COPY_GROUP_2,
  GhostCardCopyGroup.GC_COPY_GROUP_3,
];

export function GhostCardTestingMenu() {
  const dispatch = useDispatch();
  const current = useSelector(getGhostCardCopyGroup);
  const choose = (group: number) =>
    dispatch(setFlagDebugOverrideEnabled('ghost-card-multivariate-copy', { group }));
  return (
    <>
      <TLText style={[atoms.f6, atoms.b]}>Set ghost card multivariate copy group</TLText>
      <View style={[atoms.flx_row, atoms.jcsb, atoms.mv2]}>
        {copyGroups.map((group) => (
          <TLCheckbox key={group} selected={group === current} onPress={() => choose(group)}>
            <TLText style={atoms.f6}>Variant {group}</TLText>
          </TLCheckbox>
        ))}
      </View>
    </>
  );
}

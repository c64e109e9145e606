import { useState } from 'react';
import { View } from 'react-native';
import { testDev } from '../../base/buildSwitches';
import { ChevronIconThinDown } from '../../icons/IconIndex';
import { openLinkingURL } from '../../services/links/openLinkingURL';
import type { PickerItem } from '../../ui/pickers/PickerItem';
import { TLPicker } from '../../ui/pickers/TLPicker';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { deepLinkTargets } from '../deepLinkTargets';
import { MenuButton } from './MenuButton';

const targets = deepLinkTargets.map((target) => ({ ...target, value: target.label }));
const types = [
  { label: 'Internal Link', value: 'internal' },
  { label: 'External Link', value: 'external' },
] as const;

export function DeepLinkingTest() {
  const [target, setTarget] = useState(targets[0]);
  const [type, setType] = useState<(typeof types)[number]>(types[0]);
  const open = () =>
    openLinkingURL({ url: target?.[type.value], forceExternalBrowser: type.value === 'external' });
  return (
    <>
      <TLText style={[atoms.f6, atoms.b]}>Deep Linking</TLText>
      <TLText style={atoms.f6}>
        Pick the section and the type of deep linking you want to test.
      </TLText>
      <TLText style={[atoms.f6, atoms.mv2]}>
        <TLText style={[atoms.f6, atoms.b]}>Note: </TLText>
        Try external links only against the sandbox environment, with the account {testDev}.
      </TLText>
      <Choice title="Section" items={targets} chosen={target} onChoose={setTarget} />
      <Choice title="Type of link" items={types} chosen={type} onChoose={setType} />
      <MenuButton onPress={open}>
        {`Open a ${target?.label} deep link using ${type.label}`}
      </MenuButton>
    </>
  );
}

interface ChoiceProps<Item> {
  title: string;
  items: readonly Item[];
  chosen?: Item;
  onChoose: (item: Item) => void;
}

const Choice = <Item extends PickerItem>({ title, items, chosen, onChoose }: ChoiceProps<Item>) => (
  <TLPicker
    title={title}
    items={items}
    selectedItem={chosen}
    onItemSelected={onChoose}
    renderInput={() => (
      <View style={[atoms.flx_row, atoms.aic, atoms.pv2, atoms.mb2, atoms.bb, atoms.b__gray80]}>
        <TLText style={[atoms.flx_i, atoms.f5]}>{chosen?.label}</TLText>
        <ChevronIconThinDown size={16} />
      </View>
    )}
  />
);

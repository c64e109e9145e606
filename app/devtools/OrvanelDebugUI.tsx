import { useState } from 'react';
import { Button, Pressable, ScrollView, View, type ViewStyle } from 'react-native';
import { TLText } from '../ui/text/TLText';
import { atoms, palette } from '../ui/theme/theme';
import { useHeldCalls } from './mock/heldCalls';

/** Lists the calls that the mock-scenario tool holds, with the replies to choose from. */
export function OrvanelDebugUI() {
  const { mode, pending } = useHeldCalls();
  const [side, setSide] = useState<'left' | 'right'>('left');
  if (mode === 'OFF') return null;
  return (
    <View style={[column, { [side]: 10 }]}>
      <Pressable
        accessibilityRole="button"
        accessibilityHint="Moves the list to the other side"
        onPress={() => setSide(side === 'left' ? 'right' : 'left')}
        style={[box, atoms.bg_black]}
      >
        <TLText style={[atoms.f6, atoms.white]}>
          <TLText style={[atoms.f6, atoms.white, atoms.b]}>Orvanel</TLText> In App
        </TLText>
      </Pressable>
      <ScrollView contentContainerStyle={list}>
        {pending.map(({ id, name, options }) => (
          <View key={id} style={[box, atoms.bg_white, atoms.ba, atoms.b__midGray, { rowGap: 4 }]}>
            <TLText style={[atoms.f6, atoms.b]}>{name}</TLText>
            {options.map((option) => (
              <Button
                key={option.name}
                title={option.name}
                color={option.error ? palette.accessory5 : undefined}
                onPress={option.selected}
              />
            ))}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const list = { rowGap: 8 };
const column: ViewStyle = {
  ...list,
  position: 'absolute',
  top: 40,
  maxHeight: '90%',
  zIndex: 1000,
};
const box = [atoms.br3, atoms.pa2];

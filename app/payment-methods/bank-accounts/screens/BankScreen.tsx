import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from '../../../platform/SafeAreaView';
import { TLLoadingContainer } from '../../../ui/screens/TLLoadingContainer';
import { atoms } from '../../../ui/theme/theme';

interface Props extends ComponentProps<typeof TLLoadingContainer> {
  /** The ways on, at the bottom. */
  buttons: ReactNode;
}

/** The body of every screen on the way to a linked account. */
export const BankScreen = ({ buttons, children, ...container }: Props) => (
  <SafeAreaView edges={['bottom']} style={[atoms.flx_i, atoms.bg_white]}>
    <TLLoadingContainer scroll style={[atoms.pt3, atoms.pb3]} {...container}>
      {children}
      <View style={[atoms.mtauto, atoms.pt3]}>{buttons}</View>
    </TLLoadingContainer>
  </SafeAreaView>
);

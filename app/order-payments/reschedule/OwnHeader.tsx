import type { ReactNode } from 'react';
import { useNavigation } from '../../base/navigation/useNavigation';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { TLBackButton } from '../../ui/iconButtons/TLBackButton';
import { atoms } from '../../ui/theme/theme';

/** The older screens lie over the tabs, where no stack gives them a header. */
export function OwnHeader({ children }: { children: ReactNode }) {
  const navigation = useNavigation();
  return (
    <SafeAreaView edges={['top']} style={[atoms.flx_i, atoms.bg_white]}>
      <TLBackButton style={atoms.asfs} onPress={() => navigation.goBack()} />
      {children}
    </SafeAreaView>
  );
}

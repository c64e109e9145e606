import type { ReactNode } from 'react';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { TLBackButton } from '../../ui/iconButtons/TLBackButton';
import { clearOfBar } from '../../ui/theme/clearOfBar';
import { atomSizes, atoms, palette } from '../../ui/theme/theme';

interface Props {
  onBack: () => void;
  /** Lists run on to the lower edge; a button must not. */
  keepsClearOfBottom?: boolean;
  children: ReactNode;
}

/** Below the last row of a list, which runs on to the lower edge. */
export const pageEnd = clearOfBar(atomSizes.pb4);

/** A white screen with a back button of its own. */
export const RewardsPage = ({ onBack, keepsClearOfBottom, children }: Props) => (
  <SafeAreaView
    edges={keepsClearOfBottom ? ['top', 'bottom'] : ['top']}
    style={[atoms.flx_i, atoms.bg_white]}
  >
    <TLBackButton color={palette.black} style={atoms.asfs} onPress={onBack} />
    {children}
  </SafeAreaView>
);

import type { ComponentProps } from 'react';
import { TLButton } from '../../ui/buttons/TLButton';
import { atoms } from '../../ui/theme/theme';

export const MenuButton = (button: ComponentProps<typeof TLButton>) => (
  <TLButton semiRounded style={[atoms.mv2, atoms.pv2]} {...button} />
);

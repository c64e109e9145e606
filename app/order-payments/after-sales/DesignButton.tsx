import type { ComponentProps } from 'react';
import { TLButton } from '../../ui/buttons/TLButton';

type Props = ComponentProps<typeof TLButton> & { isRedesign?: boolean };

/** The redesign's buttons are taller, and less round. */
export const DesignButton = ({ isRedesign, ...button }: Props) => (
  <TLButton buttonV2={isRedesign} semiRounded={isRedesign} {...button} />
);

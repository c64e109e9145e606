import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { TLNextButton } from '../../ui/buttons/TLNextButton';
import { TLLegalFooter } from '../../ui/screens/TLLegalFooter';
import { atoms } from '../../ui/theme/theme';
import { RegisterStepProgress } from './RegisterStepProgress';

interface Props extends ComponentProps<typeof TLNextButton> {
  /** From 1 to 5. */
  step: number;
}

/** Closes each of the five steps. Without `onPress` it has no next button. */
export const RegisterStepFooter = ({ step, ...button }: Props) => (
  <View style={[atoms.flx_row, atoms.aic, atoms.mt2]}>
    <View style={[atoms.flx_4, atoms.pr2]}>
      <RegisterStepProgress step={step} />
      <TLLegalFooter />
    </View>
    <View style={[atoms.flx_i, atoms.aife, button.onPress && roomForButton]}>
      {button.onPress && <TLNextButton {...button} />}
    </View>
  </View>
);

/** A fifth of a small phone is less: the button would cover the last segment. */
const roomForButton = { minWidth: 60 };

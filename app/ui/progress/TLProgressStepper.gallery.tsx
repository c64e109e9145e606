/*
 * Exhibits the stepper's dots inside a row.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { show } from '../gallery/exhibit';
import { colour, number } from '../gallery/fields';
import { atoms } from '../theme/theme';
import { TLProgressStepper } from './TLProgressStepper';

/**
 * The stepper returns a bare list of dots, which a View would stack in a column by default.
 */
const Row = (steps: ComponentProps<typeof TLProgressStepper>) => (
  <View style={atoms.flx_row}>
    <TLProgressStepper {...steps} />
  </View>
);

export const exhibit = show(Row, {
  totalSteps: number(3),
  currentStep: number(1),
  color: colour(),
});

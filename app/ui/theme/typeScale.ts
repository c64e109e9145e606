import { remScale } from '../../base/platformHelpers';

/** The base unit of every size; it follows the phone's class. */
export const rem = remScale();

const sizeFactors = {
  f0: 3.5,
  f1: 2.5,
  f2: 2,
  f3: 1.5,
  f4: 1.25,
  f5: 1,
  f6: 0.875,
  f7: 0.75,
  f8: 0.625,
};

const lineHeightFactors = {
  f0: 4,
  f1: 3.25,
  f2: 2.5,
  f3: 2,
  f4: 1.56,
  f5: 1.5,
  f6: 1.375,
  f7: 1.25,
  f8: 1,
};

/** From the largest, `f0`, to the smallest, `f8`. */
export type FontStep = keyof typeof sizeFactors;
export const fontSteps = Object.keys(sizeFactors) as FontStep[];

export const fontSizeOf = (step: FontStep) => Math.round(sizeFactors[step] * rem);
export const getLineHeightForFont = (step: FontStep) => Math.round(lineHeightFactors[step] * rem);

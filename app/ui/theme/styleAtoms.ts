import { type Atom, borderSides, each } from './Atom';
import { table } from './table';
import { fontSizeOf, fontSteps, getLineHeightForFont } from './typeScale';

type Digit = 0 | 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9;
type Percentage = Digit | `${Exclude<Digit, 0>}${Digit}` | 100;

const percentages = Array.from({ length: 101 }, (_, percentage) => percentage as Percentage);
const flexWeights = [2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17, 18, 19, 20] as const;

/** The app's own atoms. They win over the vocabulary's of the same name. */
export const styleAtoms = {
  mtauto: { marginTop: 'auto' },
  mbauto: { marginBottom: 'auto' },
  mlauto: { marginLeft: 'auto' },
  mrauto: { marginRight: 'auto' },
  of_visible: { overflow: 'visible' },
  of_hidden: { overflow: 'hidden' },
  bw0: each(borderSides, 0),
  bw1: each(borderSides, 0.125),
  bw2: each(borderSides, 0.25),
  bw3: each(borderSides, 0.5),
  bw4: each(borderSides, 1),
  bw5: each(borderSides, 2),
  bw6: each(borderSides, 4),
  bt0: { borderTopWidth: 0 },
  br0: { borderRightWidth: 0 },
  bb0: { borderBottomWidth: 0 },
  bl0: { borderLeftWidth: 0 },
  ...table(
    percentages,
    (percentage) => `w_${percentage}` as const,
    (percentage): Atom => ({ width: `${percentage}%` }),
  ),
  ...table(
    percentages,
    (percentage) => `h_${percentage}` as const,
    (percentage): Atom => ({ height: `${percentage}%` }),
  ),
  ...table(
    flexWeights,
    (weight) => `flx_${weight}` as const,
    (weight): Atom => ({ flex: weight }),
  ),
  ...table(
    fontSteps,
    (step) => step,
    (step): Atom => ({ fontSize: fontSizeOf(step) }),
  ),
  ...table(
    fontSteps,
    (step) => `lh_${step}` as const,
    (step): Atom => ({ lineHeight: getLineHeightForFont(step) }),
  ),
} satisfies Record<string, Atom>;

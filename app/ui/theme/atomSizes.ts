import { type Atom, corners, each, marginSides, paddingSides } from './Atom';
import { table } from './table';
import { type FontStep, fontSizeOf, fontSteps, rem } from './typeScale';

// Steps in rem.
const spacing = { 0: 0, 1: 0.25, 2: 0.5, 3: 1, 4: 2, 5: 4, 6: 8, 7: 16 };
const lengths = { 1: 1, 2: 2, 3: 4, 4: 8, 5: 16, 6: 32 };
const radii = { 1: 0.125, 2: 0.25, 3: 0.5, 4: 1, 5: 2 };

/** A name is a family and a step: "ma3" is a margin on all sides, 1 rem wide. */
const families = {
  ma: { steps: spacing, sets: marginSides },
  mh: { steps: spacing, sets: ['marginLeft', 'marginRight'] },
  mv: { steps: spacing, sets: ['marginTop', 'marginBottom'] },
  mt: { steps: spacing, sets: ['marginTop'] },
  mr: { steps: spacing, sets: ['marginRight'] },
  mb: { steps: spacing, sets: ['marginBottom'] },
  ml: { steps: spacing, sets: ['marginLeft'] },
  pa: { steps: spacing, sets: paddingSides },
  ph: { steps: spacing, sets: ['paddingLeft', 'paddingRight'] },
  pv: { steps: spacing, sets: ['paddingTop', 'paddingBottom'] },
  pt: { steps: spacing, sets: ['paddingTop'] },
  pr: { steps: spacing, sets: ['paddingRight'] },
  pb: { steps: spacing, sets: ['paddingBottom'] },
  pl: { steps: spacing, sets: ['paddingLeft'] },
  w: { steps: lengths, sets: ['width'] },
  h: { steps: lengths, sets: ['height'] },
  br: { steps: radii, sets: corners },
} satisfies Record<string, { steps: Record<number, number>; sets: readonly (keyof Atom)[] }>;

type Families = typeof families;
type SizeName = {
  [Family in keyof Families & string]: `${Family}${keyof Families[Family]['steps'] & number}`;
}[keyof Families & string];

const sizes = Object.entries(families).flatMap(([family, { steps, sets }]) =>
  Object.entries(steps).map(([step, factor]) => ({
    name: (family + step) as SizeName,
    size: factor * rem,
    sets,
  })),
);

/** The bare number that the atom of the same name applies. */
export const atomSizes: Readonly<Record<SizeName | FontStep, number>> = {
  ...table(
    sizes,
    ({ name }) => name,
    ({ size }) => size,
  ),
  ...table(fontSteps, (step) => step, fontSizeOf),
};

export const sizeAtoms = table(
  sizes,
  ({ name }) => name,
  ({ sets, size }) => each(sets, size),
);

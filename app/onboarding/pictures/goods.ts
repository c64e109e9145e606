/**
 * Holds the outlines of the goods that `Photo` paints, each a list of strokes with a path, a tone
 * and perhaps a line width. They are painted in the order of the list, so a later stroke covers an
 * earlier one: the trainer's dark heel has to follow its plain body. A width, such as the 5 of the
 * bag's handle, makes a line instead of a filled shape. The path also serves as the key in
 * `Photo`, so it must not occur twice within one list.
 */
type Tone = 'plain' | 'light' | 'dark';
/** An outline, its tone, and the width of its line where it isn't filled. */
type Stroke = readonly [outline: string, tone: Tone, width?: number];

/** What the shops sell, drawn on a square of 100 that stands on its lower edge. */
export const goods = {
  trainer: [
    ['M4 84V50q0-8 8-8 4 9 15 7l15-11q8 18 30 26 22 5 24 20z', 'plain'],
    ['M4 84V62q18 4 26 22z', 'dark'],
    ['M45 46l-7 6M51 53l-7 6M58 59l-6 6', 'light', 3],
    ['M2 84h96v6q0 10-10 10H12Q2 100 2 90z', 'light'],
  ],
  bag: [
    ['M32 44V30a18 18 0 0 1 36 0v14', 'dark', 5],
    ['M14 42h72l8 50q1 8-7 8H13q-8 0-7-8z', 'plain'],
    ['M14 42h72l3 18q-39 14-78 0z', 'dark'],
    ['M45 62h10v12H45z', 'light'],
  ],
  cap: [
    ['M14 78q0-44 38-44 34 0 36 40z', 'plain'],
    ['M52 34q20 8 22 42l14-2q-2-40-36-40z', 'dark'],
    ['M14 78q40-14 74-4 16 6 14 14-40-12-88-2z', 'light'],
    ['M48 34a4 4 0 0 1 8 0z', 'light'],
  ],
  jumper: [
    ['M34 22q16 10 32 0l16 8 14 52-14 4-10-28v42H28V58L18 86 4 82l14-52z', 'plain'],
    ['M34 22q16 10 32 0l3 3q-19 14-38 0z', 'light'],
    ['M28 92h44v8H28zM4 82l14 4-2 6-14-4zM96 82l-14 4 2 6 14-4z', 'dark'],
    ['M28 62h44M28 70h44', 'light', 3],
  ],
  ball: [
    ['M50 28a36 36 0 1 1 0 72a36 36 0 1 1 0-72z', 'plain'],
    ['M50 28v72M14 64h72M25 38q22 26 0 52M75 38q-22 26 0 52', 'dark', 3],
  ],
  headphones: [
    ['M18 74V60a32 32 0 0 1 64 0v14', 'dark', 7],
    ['M12 62h8q8 0 8 8v22q0 8-8 8h-8q-6 0-6-8V70q0-8 6-8z', 'plain'],
    ['M80 62h8q6 0 6 8v22q0 8-6 8h-8q-8 0-8-8V70q0-8 8-8z', 'plain'],
    ['M23 70v22M77 70v22', 'light', 4],
  ],
  armchair: [
    ['M22 88l-4 12M78 88l4 12', 'dark', 5],
    ['M20 66V38q0-14 14-14h32q14 0 14 14v28z', 'plain'],
    ['M20 66h60v14H20z', 'plain'],
    ['M6 58q0-8 8-8t8 8v18h56V58q0-8 8-8t8 8v26q0 6-6 6H12q-6 0-6-6z', 'dark'],
    ['M30 34v18M40 34v18M50 34v18M60 34v18M70 34v18', 'light', 2],
  ],
  dress: [
    ['M38 12v12M62 12v12', 'dark', 4],
    ['M34 22q16 12 32 0l2 30 18 44q-36 10-72 0l18-44z', 'plain'],
    ['M32 50h36v7H32z', 'dark'],
    ['M40 62l-8 34M50 62v37M60 62l8 34', 'light', 2],
  ],
} satisfies Record<string, Stroke[]>;

/**
 * Taken from the keys, which `satisfies` keeps exact: a photo that names goods missing above does
 * not compile.
 */
export type Good = keyof typeof goods;

/*
 * Makes up streets, parks and houses for the towns and the country between them. The sight becomes
 * a grid helper that lists the cells in view, places them on the screen and traces their bent
 * sides; a hash then decides what each cell holds. Patches are painted first, then houses if the
 * map is near enough, then streets from narrow to wide, with the caller's water between the second
 * and third kind.
 */
import { clamp, isInSight, type Point, type Sight, toScreen } from './projection';
import type { Town } from './towns';

// One grid of blocks lies over the whole world, turned and bent so that it doesn't look like one.
// What stands in a cell follows from the cell's numbers alone.

type Pen = CanvasRenderingContext2D;

/** A block's side on the world's square: some 120 metres. */
const BLOCK = 2 ** -18;
const [COS, SIN] = [Math.cos(0.35), Math.sin(0.35)];
/** Streets that would lie closer than this many points are left out. */
const CLOSEST = 13;

/** Every `blocks` blocks runs one; a share of its stretches is missing. Widths count blocks. */
const streets = [
  { blocks: 1, missing: 0.2, width: 0.1, colour: '#ffffff', isUrban: true },
  { blocks: 4, missing: 0.17, width: 0.15, colour: '#ffffff', isUrban: true },
  { blocks: 16, missing: 0.1, width: 0.2, colour: '#ffffff', edge: '#ddd7cc' },
  { blocks: 64, missing: 0.12, width: 0.26, colour: '#fbe6ac', edge: '#e8cd8b' },
];

const PARK = '#cfe6c2';
/**
 * A patch's place in this list is its salt in `luck`, both when it is painted and in `isPark`. A
 * new order would give other patches.
 */
const patches = [
  { blocks: 16, share: 0.3, colour: '#dbe9cb', isUrban: false },
  { blocks: 8, share: 0.14, colour: '#eae6de', isUrban: true },
  { blocks: 8, share: 0.035, colour: PARK, isUrban: true },
  { blocks: 4, share: 0.06, colour: PARK, isUrban: true },
];

/** From 0 to 1, always the same for the same numbers. */
function luck(i: number, j: number, salt: number) {
  // `Math.imul` keeps the low 32 bits, which a plain product of large numbers would lose. The salt
  // gives each question about a cell its own draw: patches use 0 to 3, streets 10 to 13 and 20 to
  // 23, gardens 30, lots 40 to 48 and 50 to 58.
  let mixed = Math.imul(i, 0x27d4eb2d) ^ Math.imul(j + salt * 7919, 0x165667b1);
  mixed = Math.imul(mixed ^ (mixed >>> 15), 0x85ebca6b);
  mixed = Math.imul(mixed ^ (mixed >>> 13), 0xc2b2ae35);
  // `>>> 0` makes the number unsigned, so the result is never negative and stays below 1.
  return ((mixed ^ (mixed >>> 16)) >>> 0) / 2 ** 32;
}

const bend = (along: number, across: number) =>
  7 * Math.sin(along / 37 + across / 83) + 1.5 * Math.sin(along / 8.3 - across / 19);

function gridToWorld(i: number, j: number): Point {
  const [u, v] = [i + bend(j, i), j + bend(i + 50, j)];
  return { x: (u * COS - v * SIN) * BLOCK, y: (u * SIN + v * COS) * BLOCK };
}

function worldToGrid({ x, y }: Point) {
  const [u, v] = [(x * COS + y * SIN) / BLOCK, (y * COS - x * SIN) / BLOCK];
  let [i, j] = [u, v];
  // The bend can't be inverted directly, so each round takes the bend at the last guess off the
  // unbent place. The bend changes by less than 0.54 blocks per block, so the error shrinks each
  // time, from at most 8.5 blocks to under a fifth of one.
  for (let round = 0; round < 6; round++) [i, j] = [u - bend(j, i), v - bend(i + 50, j)];
  return { i, j };
}

/** `drawWater` is called between what lies under a river and what bridges it. */
export function drawStreets(pen: Pen, sight: Sight, towns: Town[], drawWater: () => void) {
  const grid = gridOf(sight, towns);
  patches.forEach(({ blocks, share, colour, isUrban }, salt) => {
    if (blocks * grid.block < 7) return;
    pen.beginPath();
    grid.eachCell(blocks, (i, j) => {
      if (luck(i, j, salt) < share && grid.isUrban(i, j) === isUrban) grid.trace(pen, i, j, blocks);
    });
    pen.fillStyle = colour;
    pen.fill();
  });
  if (grid.block > 36) drawBlocks(pen, grid);

  streets.forEach((street, rank) => {
    // Stands before the size check, so that the rivers are drawn even when the streets of this
    // rank are left out.
    if (rank === 2) drawWater();
    const { blocks, missing, width, colour, edge, isUrban } = street;
    // With blocks of 1 point, rank 1 comes to 4 points and is skipped, rank 2 to 16 and is drawn,
    // and rank 3 to 64, above its own limit of 32.5.
    if (blocks * grid.block < CLOSEST * (rank === 3 ? 2.5 : 1)) return;
    pen.beginPath();
    grid.eachCell(blocks, (i, j) => {
      if ((isUrban && !grid.isUrban(i, j)) || (rank === 0 && isPark(i, j))) return;
      // A cell draws only the two sides that start at its corner. The other two belong to its
      // neighbours, so no stretch is drawn twice.
      if (luck(i, j, 10 + rank) > missing) grid.follow(pen, i, j, blocks, 0, true);
      if (luck(i, j, 20 + rank) > missing) grid.follow(pen, i, j, 0, blocks, true);
    });
    // Keeps streets visible from afar: at 1 point a block, rank 3 would be 0.26 points wide but
    // gets 64 / 22, about 2.9. At 20 points a block its own width of 5.2 wins.
    const thinnest = clamp((blocks * grid.block) / 22, 0.8, 1.2 + rank * 0.8);
    const points = Math.max(width * grid.block, thinnest);
    // The same path is stroked wider first, which leaves 0.7 points of edge on either side.
    if (edge && points > 1.5) stroke(pen, edge, points + 1.4);
    stroke(pen, colour, points);
  });
}

function stroke(pen: Pen, colour: string, width: number) {
  pen.strokeStyle = colour;
  pen.lineWidth = width;
  pen.stroke();
}

const isPark = (i: number, j: number) =>
  patches.some(({ blocks, share, colour }, salt) => {
    // Goes back to the corner of the patch that holds the block, since the draw was made there:
    // with patches of 8, block 13 asks for cell 8.
    const corner = (place: number) => Math.floor(place / blocks) * blocks;
    return colour === PARK && luck(corner(i), corner(j), salt) < share;
  });

/** Houses round a yard, here and there a garden, and trees in the parks. */
function drawBlocks(pen: Pen, grid: Grid) {
  const houses = new Path2D();
  const gardens = new Path2D();
  const trees = new Path2D();
  grid.eachCell(1, (i, j) => {
    if (!grid.isUrban(i, j)) return;
    const isGarden = luck(i, j, 30) < 0.07;
    const isGreen = isGarden || isPark(i, j);
    if (isGarden) grid.trace(gardens, i, j, 1);
    // Nine lots in three rows, 0.24 of a block apart. A house is at most 0.22 wide, so neighbours
    // don't touch and the last ends at 0.85, clear of the street. Lot 4, the middle one, stays
    // empty as the yard.
    for (let lot = 0; lot < 9; lot++) {
      const [left, top] = [i + 0.15 + (lot % 3) * 0.24, j + 0.15 + Math.floor(lot / 3) * 0.24];
      const [size, shift] = [luck(i, j, 40 + lot), luck(i, j, 50 + lot)];
      if (isGreen && size > 0.5) {
        const { x, y } = grid.at(left + shift * 0.2, top + size * 0.3 - 0.1);
        trees.moveTo(x, y);
        trees.arc(x, y, grid.block * size * 0.06, 0, 2 * Math.PI);
      } else if (!isGreen && lot !== 4 && size > 0.12) {
        grid.trace(houses, left, top, 0.14 + size * 0.08, 0.14 + shift * 0.08);
      }
    }
  });
  for (const [path, colour] of [
    [gardens, PARK],
    [trees, '#b8d9a9'],
    [houses, '#e0dbd1'],
  ] as const) {
    pen.fillStyle = colour;
    pen.fill(path);
  }
}

type Grid = ReturnType<typeof gridOf>;

function gridOf(sight: Sight, towns: Town[]) {
  const block = BLOCK * sight.scale;
  const centre = worldToGrid(sight);
  // Half the screen's diagonal in blocks, and half as much again because the grid is turned and
  // bent against the screen.
  const reach = (Math.hypot(sight.width, sight.height) / 2 / block) * 1.5;
  const at = (i: number, j: number) => toScreen(sight, gridToWorld(i, j));

  /** Along the grid's bends, in steps too short to be seen. */
  function follow(path: CanvasPath, i: number, j: number, di: number, dj: number, isNew = false) {
    // Callers go along one direction at a time, so one of the two is 0 and the sum is the length.
    const length = Math.abs(di + dj);
    // About one step for 10 points, but no more than one per block, rounded up: 16 blocks of 2
    // points make 32 points and 4 steps.
    const steps = Math.ceil(Math.min(length, (length * block) / 10));
    for (let step = isNew ? 0 : 1; step <= steps; step++) {
      const { x, y } = at(i + (di * step) / steps, j + (dj * step) / steps);
      if (step === 0) path.moveTo(x, y);
      else path.lineTo(x, y);
    }
  }

  return {
    /** A block's side on the screen. */
    block,
    at,
    follow,
    // Only the first side starts a new line; the others go on from where the last one ended, so
    // that the four make one outline to fill.
    trace(path: CanvasPath, i: number, j: number, across: number, down = across) {
      follow(path, i, j, across, 0, true);
      follow(path, i + across, j, 0, down);
      follow(path, i + across, j + down, -across, 0);
      follow(path, i, j + down, 0, -down);
    },
    isUrban(i: number, j: number) {
      const { x, y } = gridToWorld(i, j);
      return towns.some((town) => (town.x - x) ** 2 + (town.y - y) ** 2 < town.radius ** 2);
    },
    eachCell(blocks: number, visit: (i: number, j: number) => void) {
      // Rounds down to a multiple of `blocks`, so cells keep their numbers, and with them their
      // looks, while the map moves: 70 becomes 64 for blocks of 16.
      const first = (middle: number) => Math.floor((middle - reach) / blocks) * blocks;
      for (let i = first(centre.i); i < centre.i + reach; i += blocks) {
        for (let j = first(centre.j); j < centre.j + reach; j += blocks) {
          const middle = at(i + blocks / 2, j + blocks / 2);
          if (isInSight(sight, middle, blocks * block * 1.2)) visit(i, j);
        }
      }
    },
  };
}

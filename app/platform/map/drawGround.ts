/*
 * Paints the ground for one sight, with compositing as the mask, so the order of the steps
 * matters. Land is filled first, lakes are cut out of it and towns laid on top; streets and rivers
 * then colour only what is already painted. Water goes behind everything, filling the holes and
 * the sea, and names come last.
 */
import { lakes, lands } from './coasts';
import { drawStreets } from './drawStreets';
import { isInSight, type Point, type Sight, toScreen } from './projection';
import { type Town, towns } from './towns';

type Pen = CanvasRenderingContext2D;

const colours = { water: '#b9dcef', country: '#e9efdc', town: '#f1eee8', name: '#4b5563' };

/** The same sight always gives the same picture. */
export function drawGround(pen: Pen, sight: Sight) {
  const { width, height } = sight;
  const density = Math.min(devicePixelRatio, 2);
  const size = { width: Math.round(width * density), height: Math.round(height * density) };
  // Setting a canvas's size clears it and resets the pen, even when the size is the same. So it is
  // done only on a change, and before the pen is set up.
  if (pen.canvas.width !== size.width || pen.canvas.height !== size.height) {
    Object.assign(pen.canvas, size);
  }
  pen.setTransform(density, 0, 0, density, 0, 0);
  pen.lineCap = 'round';
  pen.lineJoin = 'round';
  pen.clearRect(0, 0, width, height);
  // A town's outline reaches up to 1.16 radii, which 1.2 covers; the 80 points leave room for a
  // name whose town lies just outside.
  const near = towns.filter((town) =>
    isInSight(sight, toScreen(sight, town), town.radius * sight.scale * 1.2 + 80),
  );

  const fill = (way: GlobalCompositeOperation, colour: string, outlines: Point[][]) => {
    pen.globalCompositeOperation = way;
    pen.fillStyle = colour;
    for (const points of outlines) pen.fill(rounded(points.map((point) => toScreen(sight, point))));
  };
  fill('source-over', colours.country, lands);
  // Erases the land instead of painting over it: the colour given here doesn't show, and the water
  // poured in later fills the hole.
  fill('destination-out', colours.water, lakes);
  fill('source-over', colours.town, near.map(outlineOf));

  // What follows stays on land; the sea is poured in behind it.
  pen.globalCompositeOperation = 'source-atop';
  drawStreets(pen, sight, near, () => {
    for (const town of near) drawRiver(pen, sight, town);
  });
  pen.globalCompositeOperation = 'destination-over';
  pen.fillStyle = colours.water;
  pen.fillRect(0, 0, width, height);

  pen.globalCompositeOperation = 'source-over';
  const taken: Point[] = [];
  for (const town of near) drawName(pen, sight, town, taken);
}

/** Only the corners are cut, so that a coast stays near its points. */
function rounded(points: Point[]) {
  const path = new Path2D();
  points.forEach((corner, place) => {
    // Gives the point 30% of the way to a neighbour. The curve runs between two such points with
    // the corner as its control point, so the middle 40% of each side stays straight.
    const towards = ({ x, y }: Point = corner) =>
      [corner.x + (x - corner.x) * 0.3, corner.y + (y - corner.y) * 0.3] as const;
    path.lineTo(...towards(points.at(place - 1)));
    path.quadraticCurveTo(corner.x, corner.y, ...towards(points[(place + 1) % points.length]));
  });
  return path;
}

const outlineOf = ({ x, y, radius }: Town) =>
  Array.from({ length: 18 }, (_, place) => {
    const angle = (place * Math.PI) / 9;
    // Between 0.92 and 1.16 radii. It depends on the town's place alone, so the outline keeps its
    // shape from one drawing to the next.
    const reach = radius * (1.04 + 0.12 * Math.sin(place * 2.4 + x * 999));
    return { x: x + Math.cos(angle) * reach, y: y + Math.sin(angle) * reach };
  });

function drawRiver(pen: Pen, sight: Sight, town: Town) {
  const reach = town.radius * sight.scale;
  if (reach < 60) return;
  pen.beginPath();
  for (let along = -1.1; along <= 1.1; along += 0.004) {
    const phase = town.x * 999;
    const bend = 0.05 * Math.sin(along * 11 + phase) + 0.014 * Math.sin(along * 47 + phase);
    // Counted in radii, like `along`: the river passes a little below the centre and, since y
    // grows downwards, climbs towards the right.
    const across = 0.075 + bend - along * 0.3;
    const { x, y } = toScreen(sight, town);
    pen.lineTo(x + along * reach, y + across * reach);
  }
  pen.strokeStyle = colours.water;
  pen.lineWidth = Math.max(1.5, reach * 0.004);
  pen.stroke();
}

function drawName(pen: Pen, sight: Sight, town: Town, taken: Point[]) {
  const reach = town.radius * sight.scale;
  if (reach > 6000) return;
  const { x, y } = toScreen(sight, town);
  const isFar = reach < 60;
  pen.font = `600 ${isFar ? 12 : 15}px system-ui, sans-serif`;
  pen.textAlign = 'center';
  pen.fillStyle = colours.name;
  pen.strokeStyle = '#ffffffdd';
  pen.lineWidth = 3;
  // Below the centre if there is room, since markers stand above theirs.
  const baseline = [y + (isFar ? 17 : 30), y - 8].find((row) =>
    taken.every((other) => Math.abs(other.x - x) > 64 || Math.abs(other.y - row) > 13),
  );
  // Towns earlier in the list take their room first; one that finds neither row free gets no name
  // and no dot.
  if (baseline === undefined) return;
  taken.push({ x, y: baseline });
  pen.strokeText(town.name, x, baseline);
  pen.fillText(town.name, x, baseline);
  if (!isFar) return;
  pen.beginPath();
  pen.arc(x, y, 2.5, 0, 2 * Math.PI);
  pen.stroke();
  pen.fill();
}

import type { Coordinate } from '../MapView';

/** On the world's square (Mercator) both run from 0 to 1; on the screen they count points. */
export interface Point {
  x: number;
  y: number;
}

export interface Size {
  width: number;
  height: number;
}

/** What the map shows: the point of the world at its centre, and how many points wide the world is. */
export interface Sight extends Point, Size {
  scale: number;
}

const POLE = 85;

export const clamp = (value: number, least: number, most: number) =>
  Math.min(Math.max(value, least), most);

export const toWorld = ({ latitude, longitude }: Coordinate): Point => ({
  x: longitude / 360 + 0.5,
  y: 0.5 - Math.asinh(Math.tan((clamp(latitude, -POLE, POLE) * Math.PI) / 180)) / (2 * Math.PI),
});

export const toCoordinate = ({ x, y }: Point): Coordinate => ({
  latitude: (Math.atan(Math.sinh((0.5 - y) * 2 * Math.PI)) * 180) / Math.PI,
  longitude: (x - 0.5) * 360,
});

export const toScreen = (sight: Sight, { x, y }: Point): Point => ({
  x: (x - sight.x) * sight.scale + sight.width / 2,
  y: (y - sight.y) * sight.scale + sight.height / 2,
});

export const isInSight = ({ width, height }: Size, { x, y }: Point, margin: number) =>
  x > -margin && y > -margin && x < width + margin && y < height + margin;

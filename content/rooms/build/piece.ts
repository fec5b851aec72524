/**
 * A room is made of pieces. A piece is one surface that can be spread flat: its chart. Paint and light are made on the
 * chart, so a piece needs no more triangles than its outline does.
 */
import { Euler, Matrix4, Quaternion } from 'three';
import type { Point } from '../../../src/tables/types';
import type { PictureMap } from '../../models/shape/forms';
import { degrees } from '../../models/shape/numbers';
import { Shape } from '../../models/shape/Shape';
import { type Vector3, v } from '../../models/shape/vectors';

/** A colour, or a drawing of the chart in centimetres. */
export type Paint = string | ((width: number, height: number) => string);

export interface Look {
  readonly paint: Paint;
  /** At 1 the piece shines by itself and takes no shade. */
  readonly glow?: number;
  /** Pixels per metre, compared with other pieces. */
  readonly detail?: number;
  /** The paint has holes, or is as thin as mist, or is light that is added to what is behind it. */
  readonly see?: 'through holes' | 'as mist' | 'as light';
  /** A ghost lets all light through: panes, lamps, hanging stars. */
  readonly isGhost?: boolean;
}

export interface Piece extends Look {
  /** From the chart to the room, in metres. */
  readonly at: (x: number, y: number) => Vector3;
  /** The size of the chart, in metres. */
  readonly width: number;
  readonly height: number;
  /** Places on the chart, from 0, 0 in its top left corner to 1, 1. */
  readonly points: readonly Point[];
  /** Three points each. */
  readonly triangles: readonly number[];
  /** Its chart is seen from behind. */
  readonly isTurned?: boolean;
  /** Other places that show the same chart, with the light of the first one. */
  readonly copies?: readonly Piece['at'][];
}

interface Placing {
  readonly x?: number;
  readonly y?: number;
  readonly z?: number;
  /** Degrees around the upright axis, then leaning back, then sideways. */
  readonly turn?: number;
  readonly lean?: number;
  readonly tilt?: number;
  readonly scale?: number;
}
type Pieces = readonly (Piece | readonly Piece[])[];

function moved(piece: Piece, move: (place: Vector3) => Vector3): Piece {
  const after =
    (at: Piece['at']): Piece['at'] =>
    (x, y) =>
      move(at(x, y));
  return { ...piece, at: after(piece.at), copies: piece.copies?.map(after) };
}

const isPiece = (thing: Piece | readonly Piece[]): thing is Piece => 'triangles' in thing;

/** Moves a piece, or a thing of several pieces. */
export function placed(placing: Placing, thing: Piece): Piece;
export function placed(placing: Placing, thing: readonly Piece[]): Piece[];
export function placed(placing: Placing, thing: Piece | readonly Piece[]): Piece | Piece[] {
  if (!isPiece(thing)) return thing.map((piece) => placed(placing, piece));
  const { x = 0, y = 0, z = 0, turn = 0, lean = 0, tilt = 0, scale = 1 } = placing;
  const turned = new Quaternion().setFromEuler(new Euler(degrees(lean), degrees(turn), degrees(tilt), 'YXZ'));
  const matrix = new Matrix4().compose(v(x, y, z), turned, v(scale, scale, scale));
  return {
    ...moved(thing, (place) => place.applyMatrix4(matrix)),
    width: thing.width * scale,
    height: thing.height * scale,
  };
}

/** Two of each, one on each side of x = 0. */
export const inPairs = (...pieces: Pieces): Piece[] => [
  ...pieces.flat(),
  ...pieces.flat().map((piece) => turnedOver(moved(piece, (place) => place.multiply(v(-1, 1, 1))))),
];

/** Things side by side, `step` metres apart. */
export const inRow = (step: number, ...things: readonly (readonly Piece[])[]): Piece[] =>
  things.flatMap((thing, i) => placed({ x: (i - (things.length - 1) / 2) * step }, thing));

/** The same thing at several places, which share the pixels of one. They must fit together where they meet. */
export function repeated(placings: readonly Placing[], thing: Piece): Piece;
export function repeated(placings: readonly Placing[], thing: readonly Piece[]): Piece[];
export function repeated(placings: readonly Placing[], thing: Piece | readonly Piece[]): Piece | Piece[] {
  if (!isPiece(thing)) return thing.map((piece) => repeated(placings, piece));
  const things = placings.map((placing) => placed(placing, thing));
  // What is repeated may already be at several places.
  const places = things.flatMap(({ at, copies = [] }) => [at, ...copies]);
  return { ...things[0]!, copies: places.slice(1) };
}

/** The same piece, visible from its other side. */
export const turnedOver = (piece: Piece): Piece => ({
  ...piece,
  triangles: piece.triangles.toReversed(),
  isTurned: !piece.isTurned,
});

/** Its surface with all copies, and where each point is in the room's picture. */
export function shapeOf({ at, points, triangles, copies = [] }: Piece, picture: PictureMap = (x, y) => [x, y]): Shape {
  const surfaces = [at, ...copies].map((place) => {
    const shape = new Shape();
    for (const [x, y] of points) shape.corner(place(x, y), ...picture(x, y));
    shape.triangles = [...triangles];
    return shape;
  });
  return Shape.join(...surfaces);
}

/** The props of films, each in any colour. Their origin is their middle, unless they say otherwise. */
import type { ModelFile } from '../../../src/platform/files3d/write';
import { type Tone, type ToneName, tones } from '../../kit/theme/color';
import { type Creature, skeletonWithFace } from '../../models/creatures/creature';
import type { Skeleton } from '../../models/doll/bones';
import { modelOf } from '../../models/file/model';
import { modelOfShape } from '../../models/file/modelOfShape';
import { ball, sheet, tube } from '../../models/shape/forms';
import { TURN } from '../../models/shape/numbers';
import { ringOf } from '../../models/shape/ringOf';
import { type Corner, Shape } from '../../models/shape/Shape';
import { times, v } from '../../models/shape/vectors';
import { GOLD, Ramps } from '../../rooms/props/ramps';
import { type Cut, stone } from '../../rooms/props/stones';

export interface Thing {
  readonly model: ModelFile;
  readonly tone: ToneName;
  /** Metres. */
  readonly height: number;
  /** How far its middle is above its origin. */
  readonly middle?: number;
  /** Metres from side to side. */
  readonly width?: number;
  /** It bobs in the air, with a halo. */
  readonly floats?: boolean;
  /** How far above its origin its magic starts. */
  readonly tip?: number;
  /** Many small things around an actor. They stay away from faces. */
  readonly isRing?: boolean;
}

/** Lines take their colour where the picture dissolves first, so that no dark shell of a thing remains. */
const GOES_FIRST = 0.9;

const clothOf = ({ deep, main, light }: Tone) => [deep, main, main, light];

/** Each thing has the shades of its colour, and may use some of these. */
export function thingRamps(tone: ToneName) {
  const { line, deep, main, light } = tones[tone];
  const colors = {
    /** For glass and gems in the thing's colour. */
    own: [deep, main, light, '#ffffff'],
    /** For everything else in its colour. */
    body: clothOf(tones[tone]),
    lit: [deep, main, '#ffd9a0', '#fffbe0'],
    gold: GOLD,
    white: ['#b09ae8', '#dccdfa', '#f8f3ff', '#ffffff'],
    dark: ['#2e2468', '#463892', '#7464ca', '#c6baf6'],
    wood: ['#8a4c62', '#c07c74', '#f0bc9c'],
    pink: clothOf(tones.pink),
    rose: clothOf(tones.rose),
    lilac: clothOf(tones.lilac),
    sky: clothOf(tones.sky),
    mint: clothOf(tones.mint),
  };
  return new Ramps(colors, line, GOES_FIRST);
}
export const thingPicture = (tone: ToneName) => `res/texture/film/things_${tone}.webp`;

export type Paint = ReturnType<typeof thingRamps>;

interface Build extends Omit<Thing, 'model' | 'tone'> {
  /** For a thing that plays clips. Each of its shapes must name its bone. */
  readonly bones?: Skeleton;
}
export function build(tone: ToneName, { bones, ...thing }: Build, shapesOf: (ramps: Paint) => Shape[]): Thing {
  const ramps = thingRamps(tone);
  const shapes = shapesOf(ramps);
  let width = 0;
  for (const { corners } of shapes) for (const { place } of corners) width = Math.max(width, 2 * Math.abs(place.x));
  const material = { type: 'unlit', texture: thingPicture(tone) } as const;
  const model = modelOfShape('thing', 'mesh', ramps.outlined(...shapes), material, { skeleton: bones });
  return { width: thing.isRing ? 0 : width, ...thing, tone, model };
}
const UP = v(0, 1, 0);

export function gem(cut: Cut, tone: ToneName): Thing {
  const { shape, light, rim } = stone(cut, 0.1);
  return build(tone, { height: 0.2, floats: true }, (ramps) => [
    ramps.paint('own', shape, light),
    ramps.paint('gold', tube(rim, 0.006, { rings: 65, sides: 5, isClosed: true })),
  ]);
}

function lanternShapes(ramps: Paint): Shape[] {
  const paper = ball(v(0, 0, 0), v(0.1, 0.085, 0.1), { columns: 24, rows: 10 });
  const glow = ({ normal }: Corner) => {
    const isRib = Math.cos(Math.atan2(normal.x, normal.z) * 8) < -0.4;
    return 0.12 + 0.85 * Math.abs(normal.z) ** 3 - (isRib ? 0.14 : 0);
  };
  const cap = (y: number) => ramps.paint('gold', ball(v(0, y, 0), v(0.048, 0.015, 0.048), { rows: 4 }));
  const tassel = tube([v(0, -0.09, 0), v(0, -0.19, 0)], (down) => 0.003 + 0.014 * down, { rings: 4 });
  return [ramps.paint('lit', paper, glow), cap(0.08), cap(-0.08), ramps.paint('gold', tassel)];
}
export const lantern = (tone: ToneName): Thing => build(tone, { height: 0.25, floats: true }, lanternShapes);

/** What all rings have in common. */
export const RING = { height: 1.2, isRing: true } as const;

/** This many things in a wide ring, at different heights. Let it spin and rise around her. */
export function flyingRing(count: number, shapes: () => Shape[]): Shape[] {
  return ringOf(count, (angle, index) => {
    const place = v(0, 0.42 * Math.sin(index * 2.4), 0.8 + 0.25 * (index % 2)).applyAxisAngle(UP, angle);
    return Shape.join(...shapes()).move((corner) => times(corner, 0.75).add(place));
  });
}
export const lanternRing = (tone: ToneName): Thing =>
  build(tone, RING, (ramps) => flyingRing(11, () => lanternShapes(ramps)));
export const gemRing = (cut: Cut, tone: ToneName): Thing =>
  build(tone, RING, (ramps) =>
    flyingRing(13, () => {
      const { shape, light } = stone(cut, 0.09);
      return [ramps.paint('own', shape, light)];
    }),
  );

/** A flower to stand in. */
export function lotus(tone: ToneName): Thing {
  const rows = [
    { count: 11, reach: 0.74, lift: 0.14 },
    { count: 9, reach: 0.6, lift: 0.24 },
    { count: 7, reach: 0.44, lift: 0.28 },
  ];
  const petal = (ramps: Paint, reach: number, lift: number, angle: number) => {
    const at = (round: number, along: number) => {
      const width = 0.13 * Math.sin(Math.PI * along ** 1.5) ** 0.8 + 0.001;
      const across = Math.cos(round * TURN);
      const height = lift * along ** 2.4 + width * (0.35 * across ** 2 + 0.08 * Math.sin(round * TURN));
      return v(across * width, height, reach * along).applyAxisAngle(UP, angle);
    };
    const shape = sheet(at, { columns: 10, rows: 10, isTurned: true });
    const light = ({ place, normal }: Corner) => 1.2 - (0.85 * Math.hypot(place.x, place.z)) / reach + 0.12 * normal.y;
    return ramps.paint('own', shape, light);
  };
  return build(tone, { height: 0.5 }, (ramps) => [
    ...rows.flatMap(({ count, reach, lift }, row) =>
      Array.from({ length: count }, (_, index) => petal(ramps, reach, lift, ((index + row / 2) / count) * TURN)),
    ),
    ramps.paint('gold', ball(v(0, 0.02, 0), v(0.2, 0.04, 0.2), { columns: 20 })),
  ]);
}

/** A crescent, large enough to stand in. */
export function moon(tone: ToneName): Thing {
  const arc = Array.from({ length: 15 }, (_, index) => {
    const angle = (0.32 + (0.7 * index) / 14) * TURN;
    return v(0.62 * Math.sin(angle), 0.62 * Math.cos(angle), 0);
  });
  const crescent = tube(arc, (along) => 0.15 * Math.sin(along * Math.PI), { rings: 41, sides: 14 });
  return build(tone, { height: 1.4, floats: true }, (ramps) => [ramps.paint('gold', crescent)]);
}

/** The width of animals' heads, as a fraction of their height. */
const HEAD_WIDTH = 0.74;

/** An empty skeleton, which the game replaces by the animal itself. */
export const animal = ({ id, bones, face, height }: Creature, tone: ToneName): Thing => ({
  model: modelOf({ name: id, meshes: [], skeleton: skeletonWithFace(bones, face) }),
  tone,
  height,
  width: HEAD_WIDTH * height,
  middle: height / 2,
});

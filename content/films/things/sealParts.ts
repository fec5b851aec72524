/** The colours and forms of what seals characters away. */
import { ShapeUtils, Vector2 } from 'three';
import { type Tone, type ToneName, tones } from '../../kit/theme/color';
import type { Skeleton } from '../../models/doll/bones';
import { modelOf } from '../../models/file/model';
import { sheet } from '../../models/shape/forms';
import { TURN } from '../../models/shape/numbers';
import { Shape } from '../../models/shape/Shape';
import { v } from '../../models/shape/vectors';
import { Ramps } from '../../rooms/props/ramps';
import type { Thing } from '../language/things';

const gemOf = ({ deep, main, light }: Tone) => [deep, main, light, '#ffffff'];
const clothOf = ({ deep, main, light }: Tone) => [deep, main, main, light];

/** Each seal has colours of its tone, and takes the others from here. */
export function sealRamps(tone: ToneName) {
  const colours = {
    own: gemOf(tones[tone]),
    gold: ['#e0903c', '#ffd25c', '#fff6c8'],
    white: ['#b09ae8', '#dccdfa', '#f8f3ff', '#ffffff'],
    dark: ['#2e2468', '#463892', '#7464ca', '#c6baf6'],
    pink: clothOf(tones.pink),
    sky: clothOf(tones.sky),
  };
  return new Ramps(colours, tones[tone].line);
}
export const sealPicture = (tone: ToneName) => `res/texture/seal/${tone}.webp`;
export type Paint = ReturnType<typeof sealRamps>;

interface Build extends Omit<Thing, 'model' | 'tone'> {
  /** For a thing that plays clips: each shape must then say on which bone it is. */
  readonly bones?: Skeleton;
}
export function build(tone: ToneName, { bones, ...thing }: Build, shapes: (ramps: Paint) => Shape[]): Thing {
  const ramps = sealRamps(tone);
  const material = { type: 'unlit', texture: sealPicture(tone) } as const;
  const slots = [{ shape: ramps.outlined(...shapes(ramps)), material }];
  return { ...thing, tone, model: modelOf({ name: 'seal', meshes: [{ name: 'mesh', slots }], skeleton: bones }) };
}

type Point = readonly [x: number, y: number];
/** A flat thing with round edges, in the plane that looks to the viewer. Its outline runs counter-clockwise. */
export function plaque(outline: readonly Point[], depth: number, edge: number): Shape {
  const count = outline.length;
  const points = outline.map(([x, y]) => new Vector2(x, y));
  const inner = points.map((point, i) => {
    const ahead = points[(i + 1) % count]!.clone().sub(points[(i + count - 1) % count]!);
    return point.clone().sub(new Vector2(ahead.y, -ahead.x).setLength(edge));
  });
  const rim = sheet(
    (round, back) => {
      const { x, y } = (back === 0 || back === 1 ? inner : points)[Math.round(round * count) % count]!;
      return v(x, y, (0.5 - back) * depth);
    },
    { columns: count, rows: 3 },
  );
  const faces = [1, -1].map((side) => {
    const face = new Shape();
    for (const { x, y } of inner) face.corner(v(x, y, (side * depth) / 2), 0, 0, 1, v(0, 0, side));
    face.triangles = ShapeUtils.triangulateShape(inner, []).flat();
    return face.straighten();
  });
  return Shape.join(rim, ...faces);
}

export const moved = (shape: Shape, x: number, y: number, z = 0) => shape.move((place) => place.add(v(x, y, z)));
/** Degrees about the axis that points to the viewer. */
export function tilted(shape: Shape, angle: number): Shape {
  const axis = v(0, 0, 1);
  for (const { place, normal } of shape.corners) {
    place.applyAxisAngle(axis, (angle / 360) * TURN);
    normal.applyAxisAngle(axis, (angle / 360) * TURN);
  }
  return shape;
}
/** The dark line round a shape becomes wider by this factor, or vanishes with 0. */
export function lined(width: number, shape: Shape): Shape {
  for (const corner of shape.corners) corner.line *= width;
  return shape;
}

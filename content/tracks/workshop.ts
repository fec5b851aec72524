/**
 * Paints all things of a theme into one picture, so that a whole track is drawn with a few materials. Each thing is lit
 * alone, on ground of its own.
 */
import type { MaterialFile } from '../../src/platform/files3d/write';
import { inPicture, layOut } from '../models/file/charts';
import type { Slot } from '../models/file/model';
import { webp } from '../models/file/pictures';
import { Shape } from '../models/shape/Shape';
import { v } from '../models/shape/vectors';
import { Light, type LightPlan } from '../rooms/build/light';
import { paint } from '../rooms/build/paint';
import { type Piece, placed, shapeOf } from '../rooms/build/piece';
import { rectangle } from '../rooms/build/shapes';

/** Things stand so far apart while they are lit that none shades another. */
const APART = 200;
const GROUND = 30;

const MODES = [
  { see: undefined, mode: undefined },
  { see: 'through holes', mode: 'cutout' },
  { see: 'as mist', mode: 'transparent' },
  { see: 'as light', mode: 'additive' },
] as const;

export type Things<Name extends string> = Readonly<Record<Name, readonly Slot[]>>;

export interface Plan<Name extends string> {
  readonly things: Readonly<Record<Name, readonly Piece[]>>;
  readonly light: LightPlan;
  /** The colour that the ground throws onto what stands there. */
  readonly ground: string;
  readonly file: string;
  /** Width and height of the picture in pixels. */
  readonly size: number;
}

export function build<Name extends string>({ things, file, size }: Plan<Name>) {
  const names = Object.keys(things) as Name[];
  const apart = new Map<Piece, Name>();
  for (const [i, name] of names.entries()) {
    for (const piece of placed({ x: i * APART }, things[name])) apart.set(piece, name);
  }
  const charts = layOut([...apart.keys()], size);
  const slotsOf = (name: Name, i: number): Slot[] =>
    MODES.flatMap(({ see, mode }) => {
      const seen = charts.filter(({ piece }) => apart.get(piece) === name && piece.see === see);
      if (!seen.length) return [];
      const shape = Shape.join(...seen.map((chart) => shapeOf(chart.piece, inPicture(chart, size))));
      const material: MaterialFile = { type: 'unlit', texture: file, mode };
      return [{ shape: shape.move((place) => place.sub(v(i * APART, 0, 0))), material }];
    });
  return {
    charts,
    things: Object.fromEntries(names.map((name, i) => [name, slotsOf(name, i)])) as unknown as Things<Name>,
  };
}

export async function painted<Name extends string>(plan: Plan<Name>): Promise<Buffer> {
  const { light, ground, size } = plan;
  const { charts } = build(plan);
  const floors = Object.keys(plan.things).flatMap((_, i) =>
    placed({ x: i * APART, y: -0.01, z: GROUND / 2, lean: -90 }, rectangle({ paint: ground }, GROUND, GROUND)),
  );
  const pieces = [...charts.map(({ piece }) => piece), ...floors];
  return webp(await paint(charts, size, new Light(pieces, light)), 90);
}

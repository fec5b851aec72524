/**
 * Paints all things of a theme into one picture, so that a whole track is drawn with a few materials. Each thing is lit
 * separately, on ground of its own.
 */
import { basename } from 'node:path';
import type { MaterialFile } from '../../src/platform/files3d/write';
import { inPicture, layOut } from '../models/file/charts';
import type { Slot } from '../models/file/model';
import { webp } from '../models/file/pictures';
import { Shape } from '../models/shape/Shape';
import { v } from '../models/shape/vectors';
import { Light, type LightPlan } from '../rooms/build/light';
import { paint } from '../rooms/build/paint';
import { type Piece, placed, shapeOf } from '../rooms/build/piece';
import { MODES } from '../rooms/build/room';
import { rectangle } from '../rooms/build/shapes';

/** What each source of a theme exports as its default. */
export interface ThemeSource<Name extends string = string> {
  /** Each stands on 0, 0, and is seen from +z. */
  readonly things: Readonly<Record<Name, readonly Piece[]>>;
  readonly light: LightPlan;
  /** The colour that the ground reflects onto the things on it. */
  readonly ground: string;
}
interface Plan extends ThemeSource {
  /** The picture. */
  readonly file: string;
}

const PIXELS = 1448;
/** While they are lit, things are so far apart that none shades another. */
const APART = 200;
const GROUND = 30;

/** `source` leads from this folder to a theme, without the ending. */
export async function planOf(source: string): Promise<Plan> {
  const { default: theme } = (await import(`./${source}`)) as { default: ThemeSource };
  return { ...theme, file: `res/texture/track/${basename(source)}.webp` };
}

/** Finds a place in the picture for all pieces, and makes the shapes that use it. */
export function build({ things, file }: Plan) {
  const names = Object.keys(things);
  const apart = new Map<Piece, string>();
  for (const [i, name] of names.entries()) {
    for (const piece of placed({ x: i * APART }, things[name]!)) apart.set(piece, name);
  }
  const charts = layOut([...apart.keys()], PIXELS);
  const slotsOf = (name: string, i: number): Slot[] =>
    MODES.flatMap(({ see, mode }) => {
      const seen = charts.filter(({ piece }) => apart.get(piece) === name && piece.see === see);
      if (!seen.length) return [];
      const shape = Shape.join(...seen.map((chart) => shapeOf(chart.piece, inPicture(chart, PIXELS))));
      const material: MaterialFile = { type: 'unlit', texture: file, mode };
      return [{ shape: shape.move((place) => place.sub(v(i * APART, 0, 0))), material }];
    });
  return { charts, things: Object.fromEntries(names.map((name, i) => [name, slotsOf(name, i)])) };
}

export async function painted(plan: Plan): Promise<Buffer> {
  const { light, ground } = plan;
  const { charts } = build(plan);
  const floors = Object.keys(plan.things).map((_, i) =>
    placed({ x: i * APART, y: -0.01, z: GROUND / 2, lean: -90 }, rectangle({ paint: ground }, GROUND, GROUND)),
  );
  const pieces = [...charts.map(({ piece }) => piece), ...floors];
  return webp(await paint(charts, PIXELS, new Light(pieces, light)), 90);
}

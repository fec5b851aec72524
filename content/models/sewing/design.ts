/** How a thing to wear is described, and how it becomes a model. */
import type { MaterialFile, ModelFile, NodeFile } from '../../../src/platform/files3d/write';
import { withLights } from '../../rooms/props/lights';
import { castShadow, paintShadow } from '../bake/castShadow';
import { outlineOf } from '../bake/outline';
import { Obstacles } from '../bake/rays';
import { evened, lamplight, shade } from '../bake/shade';
import { bodyShape } from '../doll/body';
import { bodySkin } from '../doll/bodySkin';
import { bones, holders, type Skeleton } from '../doll/bones';
import { headShape } from '../doll/head';
import { hasLine } from '../file/hasLine';
import { modelOf, type Slot } from '../file/model';
import { type Drawing, drawn, webp } from '../file/pictures';
import type { SurfaceName } from '../file/surfaces';
import { clamp, mix, smooth } from '../shape/numbers';
import { Shape } from '../shape/Shape';
import { seenFrom, simplify } from '../shape/surface';
import { v } from '../shape/vectors';
import type { ClothColors } from './colors';

/** What a thing consists of, by the cloth that it is made of. */
export type Shapes = Partial<Record<SurfaceName, Shape>>;

export interface Design {
  /** The shapes by their surfaces, in the order in which `designs` lists those. */
  readonly shapes: () => Shapes | Promise<Shapes>;
  readonly picture: (colors: ClothColors) => Drawing;
  /** Bones of its own; things that hang on the doll have no others. */
  readonly bones?: Skeleton;
  /** The triangles that are left when the model is finished; its outline doubles them. */
  readonly triangles?: number;
  /** A small magic effect around a thing in the doll's hand, seen from the grip. */
  readonly light?: ModelFile;
  /** The animation that plays from the moment when the doll wears the model. */
  readonly animator?: NodeFile['animator'];
}

interface Options {
  readonly design: Design;
  readonly surfaces: readonly SurfaceName[];
  readonly picture: string;
  /** The node of the body that the model hangs on. Without one, the body's bones move it. */
  readonly holder?: string;
}

export async function sewn(options: Options): Promise<{ model: ModelFile; whole: Shape }> {
  const { design, holder } = options;
  const { slots, whole } = await slotsOf(options);
  const model = modelOf({
    name: 'wear',
    skeleton: holder ? design.bones : { ...bones, ...design.bones },
    origin: holder ? holders[holder]?.place : undefined,
    animator: design.animator,
    meshes: [{ name: 'part', slots }],
  });
  return { model: design.light ? withLights(model, 'part', { light: design.light }) : model, whole };
}

const HAND = 'Guadian_shouchi';
const UP = v(0, 1, 0);
const AHEAD = v(0, 0, 1);

/** The game finds the paintable part by this name. */
const CANVAS = { name: 'canvas' };
const SPECIAL: Partial<Record<SurfaceName, Partial<MaterialFile>>> = {
  canvas: { ...CANVAS, bothSides: true },
  lace: { mode: 'transparent' },
  frill: { mode: 'transparent', bothSides: true },
  glass: { mode: 'transparent' },
  sheer: { mode: 'transparent', bothSides: true },
};

/** In the makeup room the camera shows the doll down to the chest. */
const seen = seenFrom((y) => mix(0.7, 2, smooth(0.85, 1.05, y)));

/** Trimmings are small, and would lose their round forms first. So only the large pieces of cloth lose triangles. */
async function lean(shape: Shape, triangles: number): Promise<Shape> {
  const cloth = shape.only(({ solid }) => !solid);
  const half = Math.ceil(triangles / 2);
  const trimmings = await simplify(
    shape.only(({ solid }) => !!solid),
    cloth.triangles.length > 0 ? half : triangles,
  );
  const rest = Math.max(half, triangles - trimmings.triangles.length / 3);
  return Shape.join(trimmings, await simplify(cloth, rest, { error: 0.003, seen })).straighten();
}

/** The slots of a design, shaded by a lamp above the doll and with a dark line around them. */
export async function slotsOf({
  design,
  surfaces,
  picture,
  holder,
}: Options): Promise<{ slots: Slot[]; whole: Shape }> {
  const { triangles = 8500 } = design;
  const made = await design.shapes();
  const count = (...list: readonly (Shape | undefined)[]) =>
    list.reduce((sum, shape) => sum + (shape?.triangles.length ?? 0) / 3, 0);
  // Lace would fray with fewer triangles, and has few.
  const laces = count(made.lace, made.frill);
  const left = Math.max(triangles - laces, 0) / (count(...Object.values(made)) - laces);
  const shapes: Shape[] = [];
  for (const surface of surfaces) {
    const shape = made[surface];
    if (!shape) throw new Error(`A design has no ${surface}`);
    const isLace = shape === made.lace || shape === made.frill;
    shapes.push(isLace ? shape : await lean(shape, Math.ceil(left * count(shape))));
  }
  const whole = Shape.join(...shapes);
  const of = (wanted: (surface: SurfaceName) => boolean) =>
    Shape.join(...shapes.filter((_, i) => wanted(surfaces[i]!)));
  const material: MaterialFile = { type: 'lit', texture: picture };
  const lines: Slot[] = [
    { shape: outlineOf(of((surface) => surface === 'canvas')), material: { ...material, ...CANVAS } },
    { shape: outlineOf(of(hasLine)), material },
  ];
  // In the pose in which the model is made, the doll's fist points a staff ahead.
  whole.polish(holder === HAND ? AHEAD : UP);
  const light = evened(whole, lamplight(whole, new Obstacles(await bodyShape(), whole)), 1);
  // There is no shade at the waist, where everything is narrow.
  const waist = (y: number) => clamp(1 - Math.abs(y - 0.935) / 0.1);
  // A place that sees less than half of the sky is in a fold or under a tier.
  shade(whole, ({ place }, i) => Math.max(light[i]! * 1.6 - 0.22, 0.4) + waist(place.y));
  const slots = shapes.map((shape, i) => ({ shape, material: { ...material, ...SPECIAL[surfaces[i]!] } }));
  return { slots: [...slots, ...lines.filter(({ shape }) => shape.triangles.length)], whole };
}

/** The picture of the doll's skin with the shadow of the clothes. */
export async function skinBelow(cloth: Shape): Promise<Buffer> {
  const size = { width: 288, height: 435, soft: 0.24, rays: 40 };
  const shadow = castShadow(await bodyShape(), new Obstacles(headShape(14), cloth), size);
  return webp(await paintShadow(await drawn(bodySkin(false)), shadow, size));
}

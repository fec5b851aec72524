/**
 * Builds a backdrop all around the stage: a painted wall far away, a floor with a magic circle, and cut-out pieces
 * between them. The pieces face inwards and have no back, so none of them can be between the camera and the stage.
 */
import type { MaterialFile, ModelFile } from '../../../src/platform/files3d/write';
import { around } from '../../art/arranged';
import { star, star4 } from '../../art/motifs';
import { at, box, disc, down, filled, group, moved, oval, round, times, turned } from '../../art/svg';
import { modelOf } from '../../models/file/model';
import { modelOfShape } from '../../models/file/modelOfShape';
import type { Drawing } from '../../models/file/pictures';
import { type PictureMap, sheet } from '../../models/shape/forms';
import { mix, seeded, TURN } from '../../models/shape/numbers';
import { Shape } from '../../models/shape/Shape';
import { v } from '../../models/shape/vectors';
import { type Backdrop, type BackdropName, backdrops } from './backdrops';

/** Metres. */
const WALL_RADIUS = 9;
const CIRCLE_RADIUS = 1.25;
const CIRCLE_HEIGHT = -0.008;
const FLOOR = -0.02;
/** How far the circle's picture extends beyond its middle, in thousandths of its width. */
const CIRCLE_OVERLAP = 30;
/** The picture of the wall is square, and is repeated this many times around the stage. */
const WALL_TILES = 6;
const WALL_HEIGHT = (WALL_RADIUS * TURN) / WALL_TILES;
/** The places of the two pieces in their picture. */
const TALL = 0;
const LOW = 1;
/**
 * The rings of pieces, from the back to the front. Directly behind the stage each ring leaves a gap, in turns, through
 * which the wall is visible.
 */
const RINGS = [
  { piece: TALL, radius: 7, count: 15, size: 2.9, gap: 0.068 },
  { piece: LOW, radius: 6, count: 30, size: 1.3, gap: 0.022 },
  { piece: TALL, radius: 4.6, count: 12, size: 2.3, gap: 0.055 },
  { piece: LOW, radius: 3.5, count: 20, size: 0.95, gap: 0.036 },
  { piece: LOW, radius: 2.1, count: 12, size: 0.6, gap: 0.06 },
];
/** The floor and the pieces are drawn before all other transparent things. */
const QUEUE = { floor: 2899, circle: 2900, shadow: 2901, pieces: 2902 };
const UP = v(0, 1, 0);

type Layer = 'wall' | 'floor' | 'circle' | 'pieces';
const pictureOf = (name: BackdropName, layer: Layer) => `res/texture/film/${name}_${layer}.webp`;

function wallDrawing({ sky, horizon, far }: Backdrop): Drawing {
  const body = [
    filled(1000, 1000, sky[0]),
    box(0, 300, 1000, 700, 0, { fill: down(...sky, horizon) }),
    // What extends beyond one edge continues on the other side.
    ...[-1000, 0, 1000].map((x) => moved(x, 0, far)),
    box(0, 920, 1000, 80, 0, { fill: down(`${horizon}/0`, `${horizon}/.7`, horizon) }),
  ];
  return { width: 1000, height: 1000, pixels: 1024, body: body.join('') };
}

function floorDrawing({ ground, horizon }: Backdrop): Drawing {
  const [near, middle] = ground;
  const chance = seeded(5);
  const specks = times(900, () => {
    const size = mix(0.8, 2.6, chance());
    return disc(chance() * 1000, chance() * 1000, size, { fill: '#fff', opacity: mix(0.1, 0.45, chance()) });
  });
  const fill = round([near, middle, middle, middle, horizon, horizon]);
  return { width: 1000, height: 1000, pixels: 1024, body: filled(1000, 1000, fill) + specks };
}

/** Only a quarter of the circle is drawn, and a little of the next ones: the floor shows it four times, mirrored. */
function circleDrawing({ glow }: Backdrop): Drawing {
  const ring = (radius: number, width: number) => disc(0, 0, radius, { fill: 'none', 'stroke-width': width });
  const lines = group(
    { stroke: '#fff', opacity: 0.85 },
    ring(400, 7),
    ring(384, 2.5),
    ring(312, 4),
    around(0, 0, 12, oval(0, -185, 52, 124, { fill: '#fff', 'fill-opacity': 0.1, 'stroke-width': 3 })),
  );
  const body = [
    disc(0, 0, 500, { fill: round([`${glow}/.9`, `${glow}/.65`, `${glow}/.55`, `${glow}/.45`, `${glow}/0`]) }),
    lines,
    around(0, 0, 12, star(0, -348, 46, { fill: '#fff' })),
    turned(15, around(0, 0, 12, star4(0, -348, 34)), around(0, 0, 36, disc(0, -428, 6, { fill: '#fff' }))),
  ];
  const size = CIRCLE_OVERLAP + 500;
  return {
    width: size,
    height: size,
    pixels: 416,
    isLayer: true,
    body: moved(CIRCLE_OVERLAP, CIRCLE_OVERLAP, ...body),
  };
}

function piecesDrawing({ tall, low }: Backdrop): Drawing {
  const body = at(100, 198, 0.97, 0, tall) + at(300, 198, 0.97, 0, low);
  return { width: 400, height: 200, pixels: 1280, isLayer: true, body };
}

/** By the paths that the model names. */
export function picturesOf(name: BackdropName): Record<string, Drawing> {
  const backdrop = backdrops[name];
  return {
    [pictureOf(name, 'wall')]: wallDrawing(backdrop),
    [pictureOf(name, 'floor')]: floorDrawing(backdrop),
    [pictureOf(name, 'circle')]: circleDrawing(backdrop),
    [pictureOf(name, 'pieces')]: piecesDrawing(backdrop),
  };
}

/** The outermost pixels are left out, because they mix with those of the opposite edge. */
const inset = (share: number) => mix(0.002, 0.998, share);

function wall(): Shape {
  const tiles = Array.from({ length: WALL_TILES }, (_, tile) => {
    const foot = (u: number) => v(0, 0, -WALL_RADIUS).applyAxisAngle(UP, ((0.5 - u - tile) / WALL_TILES) * TURN);
    const side = sheet((u, w) => foot(u).setY(mix(WALL_HEIGHT, FLOOR, w)), {
      columns: 8,
      rows: 1,
      picture: (u, w) => [u, inset(w)],
    });
    const roof = sheet((u, w) => foot(u).multiplyScalar(w).setY(WALL_HEIGHT), { columns: 8, rows: 1 });
    return Shape.join(side, roof.color(0.5, inset(0)));
  });
  return Shape.join(...tiles);
}

/** A square that lies on the floor, around its middle. */
export const flat = (radius: number, height: number, steps = 1, picture?: PictureMap) =>
  sheet((u, w) => v((2 * u - 1) * radius, height, (2 * w - 1) * radius), { columns: steps, rows: steps, picture });

function circle(): Shape {
  const fromMiddle = (share: number) => (CIRCLE_OVERLAP + 500 * Math.abs(2 * share - 1)) / (CIRCLE_OVERLAP + 500);
  return flat(CIRCLE_RADIUS, CIRCLE_HEIGHT, 2, (u, w) => [fromMiddle(u), fromMiddle(w)]);
}

function pieces(): Shape {
  const chance = seeded(11);
  const cards = RINGS.flatMap(({ piece, radius, count, size, gap }) =>
    Array.from({ length: count }, (_, index) => {
      const angle = mix(gap, 1 - gap, (index + mix(-0.08, 0.08, chance())) / (count - 1)) * TURN;
      const side = size * mix(0.82, 1.12, chance());
      const isMirrored = chance() < 0.5;
      return sheet((u, w) => v((u - 0.5) * side, (1 - w) * side, -radius).applyAxisAngle(UP, angle), {
        columns: 1,
        rows: 1,
        picture: (u, w) => [(piece + inset(isMirrored ? 1 - u : u)) / 2, inset(w)],
      });
    }),
  );
  return Shape.join(...cards);
}

export function sceneryOf(name: BackdropName): ModelFile {
  const layer = (part: Layer, shape: Shape, more: Partial<MaterialFile> = {}) => ({
    name: part,
    slots: [{ shape, material: { type: 'unlit', texture: pictureOf(name, part), ...more } as const }],
  });
  return modelOf({
    name: 'backdrop',
    meshes: [
      layer('wall', wall()),
      // An opaque floor would cut a straight edge into every large light.
      layer('floor', flat(WALL_RADIUS, FLOOR), { mode: 'transparent', renderQueue: QUEUE.floor }),
      layer('circle', circle(), { mode: 'transparent', renderQueue: QUEUE.circle }),
      layer('pieces', pieces(), { mode: 'transparent', renderQueue: QUEUE.pieces }),
    ],
  });
}

/** The soft shadow under a doll. */
export function shadowModel(): ModelFile {
  const material: MaterialFile = {
    type: 'unlit',
    texture: 'res/effect/glow.png',
    color: [0.5, 0.3, 0.85, 0.5],
    mode: 'transparent',
    renderQueue: QUEUE.shadow,
  };
  return modelOfShape('shadow', 'spot', flat(0.42, 0), material);
}

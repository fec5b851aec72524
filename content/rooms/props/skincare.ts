/** Things on the doll's face during skincare: foam, drops, marks and stray hairs. Each is a picture on a card. */
import type { ModelFile } from '../../../src/platform/files3d/write';
import { eyeLights, star4 } from '../../art/motifs';
import { at, disc, down, each, line, moved, oval, path, round, scaled } from '../../art/svg';
import { tones } from '../../kit/theme/color';
import { fromHead, onFace } from '../../models/doll/head';
import { faceSkeleton } from '../../models/face/skeleton';
import { modelOfShape } from '../../models/file/modelOfShape';
import type { Drawing } from '../../models/file/pictures';
import { sheet } from '../../models/shape/forms';
import { degrees, mix } from '../../models/shape/numbers';
import { type Vector3, v } from '../../models/shape/vectors';
import type { Props } from './props';

const { pink, lilac, sky, rose } = tones;

const file = (name: string) => `res/texture/skincare/${name}.webp`;
/** The drawing is around 0, 0 in a box of 100. */
const layer = (pixels: number, body: string): Drawing => ({
  width: 100,
  height: 100,
  pixels,
  isLayer: true,
  body: moved(50, 50, body),
});

/** The cards are drawn after the layers of the face and before the sheets; the foam comes last of all. */
const ON_SKIN = 3100;
const OVER_ALL = 3200;

/** `place` puts the points of the picture, each from -0.5 to 0.5 rightwards and upwards, into the model. */
function card(picture: string, renderQueue: number, place: (right: number, up: number) => Vector3): ModelFile {
  const shape = sheet((u, fall) => place(u - 0.5, 0.5 - fall), { columns: 1, rows: 1 });
  const material = {
    type: 'unlit',
    texture: file(picture),
    mode: 'transparent',
    bothSides: true,
    renderQueue,
  } as const;
  return modelOfShape(picture, 'card', shape, material);
}

// Foam.

/** The bubbles are arranged like the seeds of a sunflower, and get smaller towards the rim. */
const BUBBLE_COUNT = 46;
const GOLDEN_ANGLE = degrees(137.5);
const BUBBLES = Array.from({ length: BUBBLE_COUNT }, (_, i): [x: number, y: number, radius: number] => {
  const outwards = Math.sqrt((i + 0.5) / BUBBLE_COUNT);
  const radius = mix(13, 5, outwards) * (0.8 + ((i * 7) % 5) / 10);
  return [42 * outwards * Math.cos(i * GOLDEN_ANGLE), 42 * outwards * Math.sin(i * GOLDEN_ANGLE), radius];
}).reverse();
const SHEENS = [pink.light, sky.light, lilac.light];
/** The game turns each spot randomly, so the light is in the middle of the bubbles. */
const foam =
  disc(0, 0, 49, { fill: round(['#fff', '#fff', '#fff/.85', '#fff/0']) }) +
  each(BUBBLES, ([x, y, radius]) => disc(x, y, radius + 0.7, { fill: '#d9cbf7' })) +
  disc(0, 0, 31, { fill: '#fff' }) +
  each(BUBBLES, ([x, y, radius], i) =>
    disc(x, y, radius, { fill: round(['#fff', '#fff', '#fff', SHEENS[i % SHEENS.length]!], 0.45, 0.42, 0.66) }),
  ) +
  each(
    [
      [17, -14, 5],
      [-20, 16, 3.5],
      [24, 24, 2.5],
    ],
    ([x, y, radius]) => disc(x, y, radius, { fill: '#f2f9ff', stroke: sky.main, 'stroke-width': 0.7 }),
  ) +
  star4(-18, -18, 7, pink.main, 0.7);
const FOAM_SIZE = 0.041;

// Drops and marks.

const drop =
  path('M0,-46 C12,-22 31,-6 31,14 A31,31 0 0 1 -31,14 C-31,-6 -12,-22 0,-46Z', {
    fill: down('#eaf6ff/.85', `${sky.main}/.9`),
    stroke: sky.deep,
    'stroke-width': 3.5,
    'stroke-linejoin': 'round',
  }) +
  line('M4,37 Q20,34 23,18', '#e4f6ff', 5) +
  eyeLights(-7, 0, 38, 1);
/** Each wet place has a drop and two droplets. */
const water = scaled(0.56, drop) + at(-33, -26, 0.3, 0, drop) + at(32, 30, 0.36, 0, drop);
const mark =
  disc(0, 0, 48, { fill: round([`${rose.main}/.9`, `${rose.main}/.55`, `${rose.main}/0`]) }) +
  disc(0, 0, 19, { fill: round([rose.light, rose.main, rose.deep], 0.4, 0.35, 0.7) }) +
  oval(-5, -6, 5.5, 4.5, { fill: '#fff', opacity: 0.85 });

/** How many metres a card is away from its node, so that the curve of the cheeks does not cover it. */
const LIFT = 0.022;
/** The game turns drops and marks by a quarter around y, which makes these cards face forwards. */
const turnedCard = (picture: string, size: number) =>
  card(picture, ON_SKIN, (right, up) => v(-LIFT, up * size, right * size));

// Stray hairs.

const hair = path('M-9,44 C-16,10 -6,-24 26,-46 C6,-18 2,10 7,42 C4,50 -6,50 -9,44Z', { fill: '#96565f' });
const HAIR_SIZE = 0.014;
/** The hairs around the left brow: x and y in head heights, and their angles in degrees. The right brow is mirrored. */
const STRAYS = [
  [0.115, 0.615, 20],
  [0.17, 0.638, 0],
  [0.245, 0.642, -25],
  [0.31, 0.61, -55],
  [0.055, 0.585, 30],
  [0.245, 0.565, -130],
] as const;

const hairs = [1, -1].flatMap((side) =>
  STRAYS.map(([x, y, lean]) => ({ x: side * x, y, lean, side, bone: side > 0 ? 'brow_L' : 'brow_R' })),
);
const hairId = (index: number) => `ty_zamao${String(index + 1).padStart(2, '0')}`;

/** The model's first child is at the place of the hair: the tweezers aim at it. */
function hairModel({ x, y, lean, side, bone }: (typeof hairs)[number]): ModelFile {
  const model = card('hair', ON_SKIN, (right, up) =>
    v(right * HAIR_SIZE, up * HAIR_SIZE, 0.012)
      .applyAxisAngle(v(0, 0, 1), degrees(lean))
      .multiply(v(side, 1, 1)),
  );
  const position = fromHead(x, y, onFace(x, y).z).sub(faceSkeleton[bone]!.place).toArray();
  return { ...model, root: { ...model.root, children: model.root.children?.map((node) => ({ ...node, position })) } };
}

export default {
  models: {
    paopao: () => card('foam', OVER_ALL, (right, up) => v(right * FOAM_SIZE, up * FOAM_SIZE, 0)),
    ty_shuidi: () => turnedCard('water', 0.046),
    ty_douyin: () => turnedCard('mark', 0.03),
    ...Object.fromEntries(hairs.map((stray, index) => [hairId(index), () => hairModel(stray)])),
  },
  attachNodes: Object.fromEntries(hairs.map(({ bone }, index) => [hairId(index), bone])),
  pictures: {
    [file('foam')]: layer(256, foam),
    [file('water')]: layer(192, water),
    [file('mark')]: layer(128, mark),
    [file('hair')]: layer(96, hair),
  },
} satisfies Props;

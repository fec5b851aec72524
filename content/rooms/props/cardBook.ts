/**
 * The card book. It flies up, opens, leafs through its cards, and comes so close that its light fills the screen. The
 * middle of its spine is at 0, 0.3.
 */
import type { ModelFile } from '../../../src/platform/files3d/write';
import { box } from '../../art/svg';
import { cover, LEAF, lining, page } from '../../cards/packArt/album';
import { light, lightMaterial } from '../../cards/packArt/light';
import { tones } from '../../kit/theme/color';
import type { Skeleton } from '../../models/doll/bones';
import { animator, modelOf } from '../../models/file/model';
import { Swatches } from '../../models/file/Swatches';
import { type PictureMap, sheet } from '../../models/shape/forms';
import { bell, clamp, mix, smooth, TURN } from '../../models/shape/numbers';
import { Shape } from '../../models/shape/Shape';
import { v } from '../../models/shape/vectors';
import { type Move, motion } from './motion';
import type { Props } from './props';

const MIDDLE = 0.3;
const HEIGHT = 0.51;
/**
 * Follows from the height and the proportions of a leaf's picture, so the drawings are not
 * stretched.
 */
const WIDTH = (HEIGHT * LEAF[0]) / LEAF[1];
const DEPTH = 0.05;
/**
 * The bones, the meshes and the moves all loop over this count, so they stay in step when it
 * changes.
 */
const LEAVES = 5;
/**
 * Too small to be seen, but not zero, because a matrix scaled by zero cannot be inverted.
 */
const NONE = 0.0001;

const EDGE = [60, 560] as const;
const drawings = {
  cover: cover(),
  lining: lining(),
  first: page([1, 23, 14, 9]),
  second: page([36, 12, 27, 17]),
  /** The gold of the rims. */
  edge: box(0, 0, ...EDGE, 0, { fill: tones.gold.main }),
};
/**
 * The names must match the keys of the drawings, because the meshes look up their places in the
 * picture by those keys.
 */
const picture = new Swatches({ cover: LEAF, lining: LEAF, first: LEAF, second: LEAF, edge: EDGE });
const BOOK_PICTURE = 'res/texture/prop/cardbook.webp';

/**
 * Places here are in model space, even for bones with a parent, while the clip gives places
 * relative to the parent. The leaves lie 0.004 apart, from 0.021 for leaf 0 down to 0.005 for leaf
 * 4. The glow has no parent, so the clip must move it along with the book itself.
 */
const skeleton: Skeleton = {
  book: { place: v(0, MIDDLE, 0), parent: null },
  cover: { place: v(0, MIDDLE, DEPTH / 2), parent: 'book' },
  ...Object.fromEntries(
    Array.from({ length: LEAVES }, (_, i) => [
      [`leaf${i}`, { place: v(0, MIDDLE, DEPTH / 2 - 0.004 * (i + 1)), parent: 'book' }],
      [`tip${i}`, { place: v(WIDTH * 0.45, MIDDLE, DEPTH / 2 - 0.004 * (i + 1)), parent: `leaf${i}` }],
    ]).flat(),
  ),
  glow: { place: v(0, MIDDLE, 0.1), parent: null, scale: NONE },
};

/** A leaf beside the spine, with a picture on each side. */
function leaf(z: number, front: PictureMap, back: PictureMap, inset = 0): Shape {
  // The inset trims the free edge, the top and the bottom, but not the spine, which stays at x = 0
  // where the leaf turns.
  const width = WIDTH - inset;
  const height = HEIGHT - 2 * inset;
  // The turned side runs from the free edge to the spine, so that it faces backwards and its
  // picture is not mirrored. The 0.001 keeps the two sides from flickering through each other.
  const side = (turned: boolean, map: PictureMap) =>
    sheet(
      (u, down) => v((turned ? 1 - u : u) * width, MIDDLE + height / 2 - down * height, z + (turned ? -0.001 : 0.001)),
      { columns: 8, rows: 1, picture: map },
    );
  return Shape.join(side(false, front), side(true, back));
}
/** The rims of a thick board: a golden strip all around. */
function rim(z: number, depth: number, inset = 0): Shape {
  const right = WIDTH - inset;
  const top = MIDDLE + HEIGHT / 2 - inset;
  const bottom = MIDDLE - HEIGHT / 2 + inset;
  // The first corner is repeated at the end to close the strip.
  const corners = [
    [0, bottom],
    [right, bottom],
    [right, top],
    [0, top],
    [0, bottom],
  ] as const;
  // Every corner takes the same point of the golden swatch, so the rim has one even colour.
  const at = picture.on('edge')(0.3, 0.25);
  return sheet(
    (u, down) => {
      // Four columns give u = 0, 0.25, 0.5, 0.75 and 1, hence the indices 0 to 4. The column count
      // must stay one less than the number of corners.
      const [x, y] = corners[Math.round(u * 4)]!;
      return v(x, y, z + depth / 2 - down * depth);
    },
    { columns: 4, rows: 1, picture: () => at },
  );
}

function cardBook(): ModelFile {
  const on = (name: keyof typeof drawings) => picture.on(name);
  // 0.033, just outside the block of pages, which ends at 0.025.
  const board = DEPTH / 2 + 0.008;
  const shapes = [
    Shape.join(leaf(board, on('cover'), on('lining')), rim(board, 0.012)).on('cover'),
    Shape.join(leaf(-board, on('lining'), on('cover')), rim(-board, 0.012)).on('book'),
    Shape.join(rim(0, DEPTH * 0.9, 0.012), leaf(-DEPTH / 2 + 0.004, on('second'), on('first'), 0.012)).on('book'),
    ...Array.from({ length: LEAVES }, (_, i) => {
      const { z } = skeleton[`leaf${i}`]!.place;
      const [front, back] = i % 2 ? (['second', 'first'] as const) : (['first', 'second'] as const);
      return leaf(z, on(front), on(back), 0.012).lead(({ x }) => {
        // Near the spine a corner follows the leaf, near the free edge the tip. The tip's pivot at
        // 0.45 of the width is the middle of this range, and the two shares add up to 1.
        const share = smooth(WIDTH * 0.15, WIDTH * 0.75, x);
        return [
          [`leaf${i}`, 1 - share],
          [`tip${i}`, share],
        ];
      });
    }),
  ];
  const glow = light('glow', skeleton.glow!.place, [-0.5, -0.5], [1, 1]).on('glow');
  return modelOf({
    name: 'kaceshu',
    meshes: [
      {
        name: 'leaves',
        slots: [
          { shape: Shape.join(...shapes), material: { type: 'unlit', texture: BOOK_PICTURE } },
          { shape: glow, material: lightMaterial },
        ],
      },
    ],
    skeleton,
    animator,
  });
}

const OPENING = 3.5;
const opening = motion(OPENING, (_, s) => {
  const comes = smooth(0, 0.8, s);
  const opens = smooth(1, 1.75, s);
  const near = smooth(2.6, OPENING, s) ** 2;
  const leaves = Array.from({ length: LEAVES }, (_, i): [string, Move][] => {
    // Each leaf starts 0.26 seconds after the one before: leaf 0 turns from 1.35 to 1.95, leaf 4
    // from 2.39 to 2.99.
    const turns = smooth(1.35 + i * 0.26, 1.95 + i * 0.26, s);
    // The outer half lags behind.
    const bend = 46 * Math.sin(turns * Math.PI);
    // Turning reverses the stack. Leaf 0 goes from the top at 0.021 to the bottom at -0.0125, and
    // leaf 4 ends above it at 0.0035.
    const z = skeleton[`leaf${i}`]!.place.z;
    return [
      [
        `book/leaf${i}`,
        { place: [0, 0, mix(z, 0.004 * i - DEPTH / 4, turns)], turn: [0, -172 * turns - 2 * opens, 0] },
      ],
      [`book/leaf${i}/tip${i}`, { turn: [0, bend, 0] }],
    ];
  }).flat();
  // The keys are paths through the skeleton. Turned leaves end at -174 degrees, two short of the
  // cover, so they rest on it without cutting through. The glow advances by 2 while the book
  // advances by 1.9, so it stays in front.
  return {
    book: {
      // The closed book is centred as a whole; the open one is centred on its spine.
      place: [mix(-WIDTH / 2, 0, opens), MIDDLE - 1.1 * (1 - comes) + 0.012 * Math.sin(s * 3), 1.9 * near],
      turn: [-10 * (1 - near), -360 * (1 - comes) + 12 * bell(s - 0.95, 0.09), 3 * Math.sin(s * 4) * (1 - opens)],
      scale: 0.4 + 0.6 * comes + 0.05 * Math.sin(clamp((s - 0.8) / 0.3) * Math.PI),
    },
    'book/cover': { place: [0, 0, mix(DEPTH / 2, -DEPTH / 2, opens)], turn: [0, -176 * opens, 0] },
    ...Object.fromEntries(leaves),
    glow: {
      place: [0, MIDDLE, 0.1 + 2 * near],
      turn: [0, 0, 40 * s],
      scale: Math.max(NONE, 0.32 * smooth(1.1, 1.8, s) * (1 + 0.08 * Math.sin(s * TURN)) + 2.2 * near),
    },
  };
});

/**
 * The picture's key is also the texture path in the material, so both must use the same constant.
 */
export default {
  models: { kaceshu: cardBook },
  pictures: { [BOOK_PICTURE]: picture.draw(drawings, 1024) },
  clips: { 'kaceshu-open': opening },
} satisfies Props;

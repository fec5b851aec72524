/** Things that the game puts on a runway: spinning signs, lights at the edges, and the mark for the player's doll. */
import type { MaterialFile, ModelFile } from '../../../src/platform/files3d/write';
import { onOval } from '../../art/arranged';
import { emoji } from '../../art/items/emoji';
import { heart, rich, star, star4 } from '../../art/motifs';
import { across, blur, box, disc, down, each, moved, path, ring, round, scaled } from '../../art/svg';
import { type Tone, tones } from '../../kit/theme/color';
import { ROOT } from '../../models/doll/bones';
import { animator } from '../../models/file/model';
import { modelOfShape } from '../../models/file/modelOfShape';
import { type PictureMap, sheet } from '../../models/shape/forms';
import { TURN } from '../../models/shape/numbers';
import { Shape } from '../../models/shape/Shape';
import { v } from '../../models/shape/vectors';
import { EDGE, LIGHT_LENGTH } from '../shows/runway';
import { motion } from './motion';
import type { Props } from './props';

/** An upright square around 0, 0, with a picture on each side. */
function panel(size: number, front: PictureMap, back: PictureMap): Shape {
  // The sign turns the x axis around as well as the side, so the back picture also reads the right
  // way when you walk behind the sign. The two sheets stand 0.004 in front of and behind the
  // middle, because two pictures in one plane would flicker through each other.
  const side = (sign: 1 | -1, picture: PictureMap) =>
    sheet((u, down) => v((u - 0.5) * size * sign, (0.5 - down) * size, sign * 0.004), {
      columns: 1,
      rows: 1,
      picture,
    });
  return Shape.join(side(1, front), side(-1, back));
}

// The signs. Each shows a different thing to wear; all have the same back.

const SIGNS = ['ribbon', 'dress', 'high-heeled-shoe', 'gem-stone', 'crown'];
/**
 * These go with SIGNS by index, so both lists must keep the same length and order.
 */
const SIGN_TONES: readonly Tone[] = [tones.pink, tones.sky, tones.mint, tones.lilac, tones.gold];
const SIGN_PICTURE = 'res/texture/prop/runway_signs.webp';
/**
 * The drawing is a row of six cells: five fronts and the shared back. Another sign would also
 * change the 6 in `cell`, the place of the back, and the width of the picture.
 */
const CELL = 100;

/**
 * Drawn around 0, 0 from the back to the front. The widest disc reaches 46 of the 50 that half a
 * cell allows, which leaves a gap to the next sign.
 */
function signFace(tone: Tone, middle: string): string {
  // The bulbs reach from 37 to 42, so they stay within the coloured band between the discs of 34.5
  // and 43.5.
  const bulbs = onOval(0, 0, 39.5, 39.5, 16, (x, y) => disc(x, y, 2.5, { fill: '#fffbe2' }));
  return (
    disc(0, 0, 46, { fill: '#fff', opacity: 0.95 }) +
    disc(0, 0, 43.5, { fill: rich(tone) }) +
    disc(0, 0, 34.5, { fill: round(['#fff', '#fff', tone.light]) }) +
    bulbs +
    middle
  );
}
const signDrawing =
  each(SIGNS, (name, i) => moved((i + 0.5) * CELL, CELL / 2, signFace(SIGN_TONES[i]!, scaled(0.5, emoji(name)())))) +
  moved(
    5.5 * CELL,
    CELL / 2,
    signFace(tones.rose, star(0, 0, 24, { fill: tones.gold.main, stroke: '#fff', 'stroke-width': 2 })),
  );
/**
 * Squeezes a whole panel into one sixth of the picture. For number 2, the middle of the panel gets
 * (2 + 0.5) / 6, which is x = 250 in the drawing: the middle of the third cell.
 */
const cell =
  (number: number): PictureMap =>
  (u, down) => [(number + u) / 6, down];

/**
 * Numbers count from 0 here and from 1 in the names. The shape hangs on the bone `board`, which
 * the clip `paizi-fan` turns by that same name.
 */
const sign = (number: number) => (): ModelFile =>
  modelOfShape(
    `paizi0${number + 1}`,
    'sign',
    panel(0.56, cell(number), cell(5)).on('board'),
    { type: 'unlit', texture: SIGN_PICTURE, mode: 'cutout' },
    { skeleton: { board: ROOT }, animator },
  );

// The lights. One picture for both colours.

const LIGHT_PICTURE = 'res/texture/prop/runway_lights.webp';
/**
 * Additive drawing makes black invisible, so the black boxes below leave only the glow.
 */
const light: MaterialFile = { type: 'unlit', texture: LIGHT_PICTURE, mode: 'additive' };
const LIGHT_WIDTH = 0.3;

/**
 * Each row is 50 high, and its glow keeps 2 away from the upper and lower border, so that neither
 * colour runs into the other.
 */
const lightDrawing = each(
  [
    ['#ff9a3c', '#fff0c8', 0],
    ['#2fe0a0', '#eafff2', 50],
  ],
  ([color, core, y]) =>
    box(0, y, 200, 50, 0, { fill: '#000' }) +
    box(0, y + 2, 200, 46, 0, { fill: down(`${color}/0`, `${color}/.75`, `${color}/0`) }) +
    box(4, y + 21, 192, 8, 4, { fill: core }),
);
const lightLine = (row: 0 | 1) => (): ModelFile => {
  // `side` moves only the middle of the strip. The picture's length follows the runway, and its
  // height becomes the strip's width.
  const strip = (side: 1 | -1) =>
    sheet((u, down) => v(side * (EDGE - 0.02) + (down - 0.5) * LIGHT_WIDTH, 0.02, (0.5 - u) * LIGHT_LENGTH), {
      columns: 1,
      rows: 1,
      // Leaves out 1 unit at each border of the row: row 0 reads from 0.01 to 0.49 of the height,
      // row 1 from 0.51 to 0.99. Without that, smoothing could mix in the other colour.
      picture: (u, down) => [u, (row + 0.02 + down * 0.96) / 2],
      isTurned: true,
    });
  return modelOfShape(row ? 'fx_green_line' : 'fx_orange_line', 'lights', Shape.join(strip(1), strip(-1)), light);
};

// The mark: a ring of light around the doll's feet, and a heart that points down at her. The game hangs it 0.2 m below
// her.

const MARK_PICTURE = 'res/texture/prop/runway_mark.webp';
/**
 * Added to each height in the mark, to make up for the depth at which it hangs.
 */
const FEET = 0.2;
const markDrawing =
  moved(
    50,
    50,
    disc(0, 0, 47, { fill: round(['#ff7fb8/0', '#ff7fb8/0', '#ff8fc2/.75', '#ffd0e6/0']) }) +
      ring(0, 0, 36, '#fff', 3) +
      onOval(0, 0, 36, 36, 8, (x, y) => heart(x, y, 7, { fill: '#ff5fa2', stroke: '#fff', 'stroke-width': 1 })),
  ) +
  moved(
    150,
    46,
    disc(0, 0, 44, { fill: '#fff0f8', opacity: 0.55, filter: blur(4) }) +
      path('M0,46 L-17,18 H17Z', { fill: '#ff9f2e', stroke: '#fff', 'stroke-width': 4, 'stroke-linejoin': 'round' }) +
      heart(0, -4, 64, { fill: across('#ffe07a', '#ffb02e'), stroke: '#fff', 'stroke-width': 5 }) +
      star4(-9, -10, 9, '#fff', 0.9),
  );
/**
 * Like `cell`, for two pictures: 0 is the ring, 1 the heart.
 */
const half =
  (number: 0 | 1): PictureMap =>
  (u, down) => [(number + u) / 2, down];
function titleMark(): ModelFile {
  // Lies 0.014 above the doll's feet, so that it does not flicker against the floor.
  const floor = sheet((u, down) => v((u - 0.5) * 0.95, FEET + 0.014, (down - 0.5) * 0.95), {
    columns: 1,
    rows: 1,
    picture: half(0),
  });
  const pointer = panel(0.34, half(1), half(1));
  // Lifts the finished corners in place, before they are joined. The heart's middle ends up 1.95
  // above the doll's feet, and its card reaches from 1.78 to 2.12.
  for (const { place } of pointer.corners) place.y += FEET + 1.95;
  return modelOfShape('my_title', 'mark', Shape.join(floor, pointer), {
    type: 'unlit',
    texture: MARK_PICTURE,
    mode: 'transparent',
  });
}

export default {
  models: {
    ...Object.fromEntries(SIGNS.map((_, i) => [`paizi0${i + 1}`, sign(i)])),
    fx_orange_line: lightLine(0),
    fx_green_line: lightLine(1),
    my_title: titleMark,
  },
  pictures: {
    [SIGN_PICTURE]: { width: CELL * 6, height: CELL, pixels: 1536, body: signDrawing, isLayer: true },
    [LIGHT_PICTURE]: { width: 200, height: 100, pixels: 128, body: lightDrawing },
    [MARK_PICTURE]: { width: 200, height: 100, pixels: 512, body: markDrawing, isLayer: true },
  },
  clips: {
    // Twice around, fast and then slower, with a small swing at the end.
    'paizi-fan': motion(1.1, (t) => {
      // Fast at first and slow at the end: halfway through the time, 0.875 of the way is done, or
      // 630 of 720 degrees. The swing fades with 1 - t, and the scale returns to 1, so the sign
      // ends exactly as it began.
      const gone = 1 - (1 - t) ** 3;
      return {
        board: {
          turn: [0, 720 * gone + 9 * Math.sin(t * 2 * TURN) * (1 - t), 0],
          scale: 1 + 0.16 * Math.sin(t * Math.PI),
        },
      };
    }),
  },
} satisfies Props;

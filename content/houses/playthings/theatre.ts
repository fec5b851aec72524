/** Things that detectives find behind a stage: tracks, a torn poster, crates. */
import type { Point } from '../../../src/tables/types';
import { emoji } from '../../art/items/emoji';
import { bow, crown, heart, STAR5, star4 } from '../../art/motifs';
import { at, clipped, contour, disc, down, each, filled, group, line, moved, oval, path, times } from '../../art/svg';
import { tones } from '../../kit/theme/color';
import kecen from '../../skeletons/spine/q_kecen';
import { block, dashed, gleam, knob, lit, type Plaything, slot, smile } from './plaything';

const { gold, lilac, pink, rose, sky } = tones;

const PAW = '#b0764f';
/**
 * A print seen with its toes up: the pad sits at y 4 and the toes above it, so the turn sets the
 * walking direction. The tracks use turns from 60 to 92, which point the toes to the right.
 */
const paw = (x: number, y: number, turn: number) =>
  at(
    x,
    y,
    1,
    turn,
    oval(0, 4, 12, 10, { fill: PAW }),
    each(
      [
        [-13, -6],
        [-5, -14],
        [5, -14],
        [13, -6],
      ],
      ([dx, dy]) => oval(dx, dy, 4.4, 5.6, { fill: PAW }),
    ),
  );
/** Dust; its tracks are visible only under the magnifier. */
export const tracks: Plaything = {
  width: 210,
  height: 96,
  looks: [
    () =>
      each(
        [
          [-60, -34, 40, 24],
          [-14, -46, 50, 32],
          [46, -36, 46, 26],
          [4, -24, 86, 20],
        ],
        ([x, y, rx, ry]) => oval(x, y, rx, ry, { fill: down('#ffffff', '#eadff5') }),
      ) +
      line('M-12,-60 C-12,-80 16,-78 14,-62 C13,-52 2,-52 2,-42', lilac.deep, 8) +
      disc(2, -28, 5, { fill: lilac.deep }),
    () =>
      path('M-98,-22 C-90,-84 84,-92 98,-40 C104,-6 -96,4 -98,-22Z', {
        fill: down('#fff9d8', '#ffeeb0'),
        stroke: gold.deep,
        'stroke-width': 2.5,
      }) +
      paw(-62, -34, 60) +
      paw(-22, -56, 74) +
      paw(20, -34, 80) +
      paw(62, -54, 92) +
      star4(-84, -64, 18) +
      star4(84, -22, 16),
  ],
};

/**
 * The pieces, the frame and its places all measure from this size, but the outlines in PIECES have
 * 300 and 360 worked into their own numbers. Change both together.
 */
const POSTER = { width: 300, height: 360 };
/** The poster of tonight's play, from its top left corner. */
const poster = () =>
  filled(POSTER.width, POSTER.height, down('#8f7fe0', '#c79cf0', '#ffc0dc')) +
  times(16, (i) => star4((i * 83) % POSTER.width, 14 + ((i * 57) % 200), 12 + (i % 3) * 6, '#fff', 0.9)) +
  disc(236, 66, 34, { fill: '#fff3bd' }) +
  disc(252, 58, 30, { fill: '#a88be6' }) +
  path('M0,300 Q80,250 150,286 T300,270 V360 H0Z', { fill: down('#ffd9ea', '#ffb3d2') }) +
  at(
    146,
    262,
    1.5,
    0,
    path('M-46,0 V-60 H-30 V-48 H-16 V-60 H16 V-48 H30 V-60 H46 V0Z', lit(pink)),
    path('M-14,0 V-26 C-14,-44 14,-44 14,-26 V0Z', { fill: '#fff6cf' }),
    each([-38, 38], (x) => path(`M${x - 13},-58 L${x},-96 L${x + 13},-58Z`, lit(sky))),
    path('M-16,-58 L0,-108 L16,-58Z', lit(gold)),
  ) +
  crown(150, 44, 86) +
  at(74, 322, 1.1, 0, path(STAR5, lit(gold, { 'stroke-width': 3, transform: 'scale(.6)' })), smile(0, 2, 34)) +
  moved(222, 322, heart(0, 0, 60, lit(rose, { 'stroke-width': 5 })), smile(0, -4, 32));

/** The upper pieces meet in a wavy tear, which starts at the middle of the upper edge. */
const WAVES = 'l14,20 l-20,22 l18,24 l-22,22 l16,24 l-14,24 l20,20 l-12,24';
/**
 * Outlines in the poster's own coordinates. The steps of WAVES add up to 0 across and 180 down, so
 * the tear that starts at 150,0 ends at 150,180, and H90 goes on from there. The upper left piece
 * then runs 70,168, 46,184, 24,174 to 0,186, and the lower left one walks the same points
 * backwards. A point moved in one of them must be moved in the other.
 */
const PIECES = {
  upperLeft: `M0,0 H150 ${WAVES} H90 l-20,-12 l-24,16 l-22,-10 L0,186Z`,
  upperRight: `M300,0 H150 ${WAVES} H206 l22,14 l26,-18 l24,12 L300,186Z`,
  lowerLeft: `M0,186 L24,174 l22,10 l24,-16 l20,12 H150 l10,30 l-18,28 l20,34 l-16,30 l12,58 H0Z`,
  lowerRight: `M300,186 L278,174 l-24,-12 l-26,18 l-22,-14 H150 l10,30 l-18,28 l20,34 l-16,30 l12,58 H300Z`,
};
/**
 * Taken from the keys of PIECES, so a new outline does not compile until CORNERS has an entry for
 * it too.
 */
type PieceName = keyof typeof PIECES;

/**
 * Where the window of PIECE size begins on the poster for each piece. The tear swings left as far
 * as x 140, so the upper right window starts at 138 to leave room for the white edge.
 */
const CORNERS: Readonly<Record<PieceName, Point>> = {
  upperLeft: [0, 0],
  upperRight: [138, 0],
  lowerLeft: [0, 164],
  lowerRight: [138, 160],
};
/**
 * One window size serves all four pieces. The upper left outline reaches x 164 and y 186, which
 * just fits in.
 */
const PIECE = { width: 168, height: 200 };
/**
 * Each piece paints the whole poster and clips it to its outline, so the picture runs on across a
 * tear without being drawn in parts.
 */
const posterPiece = (name: PieceName): Plaything => ({
  ...PIECE,
  looks: [
    () => {
      const [x, y] = CORNERS[name];
      // Brings the lower middle of the window to 0,0, where a plaything has its foot. For the
      // upper right piece the shift is -84 - 138 = -222 and -200 - 0 = -200, so the poster's point
      // 222,200 becomes the foot. The white line is painted after the clipped picture, otherwise
      // the clip would cut off its outer half.
      return moved(
        -PIECE.width / 2 - x,
        -PIECE.height - y,
        clipped(path(PIECES[name]), poster()),
        path(PIECES[name], contour('#fff', 4, { 'stroke-linejoin': 'round' })),
      );
    },
  ],
});
/**
 * The letters A to D follow the same order as the places a to d of posterFrame.
 */
export const posterA = posterPiece('upperLeft');
export const posterB = posterPiece('upperRight');
export const posterC = posterPiece('lowerLeft');
export const posterD = posterPiece('lowerRight');

/** Where the foot of a piece is put. */
const home = (name: PieceName) => {
  const [x, y] = CORNERS[name];
  // Undoes the shift made in posterPiece, now in the frame's coordinates, where the poster's lower
  // edge is at -22. For the upper left piece this gives 84 - 150 = -66 and 200 - 360 - 22 = -182.
  // Its window then begins at -150,-382, exactly where the faint poster begins.
  return slot(x + PIECE.width / 2 - POSTER.width / 2, y + PIECE.height - POSTER.height - 22, 60);
};
/**
 * The border is 22 wide on all sides: 344 - 300 and 404 - 360 are both 44. The same 22 is in home
 * and in -382, so they change together. The faint poster gets its opacity as one group, because
 * shapes faded singly would show through each other.
 */
export const posterFrame: Plaything = {
  width: 344,
  height: 404,
  places: { a: home('upperLeft'), b: home('upperRight'), c: home('lowerLeft'), d: home('lowerRight') },
  looks: [
    ({ cloth, trim }) =>
      block(0, -404, 344, 404, 22, lit(gold)) +
      block(0, -382, POSTER.width, POSTER.height, 4, { fill: '#fff9ee' }) +
      moved(-POSTER.width / 2, -382, group({ opacity: 0.16 }, poster())) +
      each([-158, 158], (x) => knob(x, -390, 9, cloth) + knob(x, -14, 9, trim)) +
      gleam(-120, -398, 180),
  ],
};

/**
 * Later shapes cover earlier ones, so the planks above and below are painted after the cross and
 * hide what reaches under them. The outlines in crateTower repeat this size by hand, as 61 to each
 * side and 95 up, a little inside the 63 and 98 here.
 */
export const crate: Plaything = {
  width: 130,
  height: 100,
  looks: [
    ({ cloth, trim, wood }) =>
      block(0, -98, 126, 98, 10, lit(wood)) +
      block(0, -86, 102, 74, 6, lit(cloth)) +
      line('M-46,-80 L46,-18 M46,-80 L-46,-18', wood.main, 12) +
      block(0, -98, 126, 14, 6, lit(wood)) +
      block(0, -14, 126, 14, 6, lit(wood)) +
      knob(0, -49, 13, trim) +
      heart(0, -48, 13, { fill: '#fff' }),
  ],
};

/** Outlines of three crates that stand on each other. */
export const crateTower: Plaything = {
  width: 200,
  height: 320,
  places: { low: slot(0, -10, 120), middle: slot(0, -143, 90), high: slot(0, -242, 70) },
  looks: [
    ({ cloth, trim }) =>
      oval(0, -10, 96, 12, lit(cloth)) +
      each(
        [
          [1.35, -10],
          [1, -143],
          [0.7, -242],
        ],
        ([size, foot]) => dashed(`M${-61 * size},${foot - 3} V${foot - 95 * size} H${61 * size} V${foot - 3}Z`, trim),
      ),
  ],
};

/** How the actress wants to look: with a crown and a rose. */
export const portrait: Plaything = {
  width: 230,
  height: 260,
  looks: [
    ({ cloth, trim }) =>
      block(0, -258, 226, 258, 30, lit(gold)) +
      block(0, -240, 190, 222, 20, { fill: down('#ffffff', trim.light) }) +
      at(0, -118, 1.75, 0, kecen.head!()) +
      crown(2, -208, 74) +
      at(62, -44, 0.66, 18, emoji('rose')()) +
      bow(0, -254, 60, cloth),
  ],
};

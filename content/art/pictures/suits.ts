/** The suits: the dressing hall that lists them, and the niche for each. */
import { type Tone, tones } from '../../kit/theme/color';
import { staggered } from '../arranged';
import { letters } from '../letters';
import { bow, heart, rimmed, softShadow, star4 } from '../motifs';
import { backdrop, FULL_SCREEN, H, MIDDLE, type Picture, W } from '../picture';
import { curtain, stripes, swag } from '../scenes/furniture';
import { sparkles } from '../scenes/nature';
import { blur, box, contour, disc, down, line, moved, onBothSides, oval, path, round, times } from '../svg';

const { gold, lilac, pink, rose } = tones;

/** A room lined with satin. The list covers its middle. */
const hall: Picture = {
  path: 'res/ui/pnl_suit/hall.jpg',
  ...FULL_SCREEN,
  draw: () => {
    const cloth = { light: '#ffd9ea', main: '#fcc3dd', deep: '#f3a3c9', line: pink.line };
    const drape = curtain(
      [
        [0, 150],
        [700, 96],
        [H, 120],
      ],
      5,
      cloth,
    );
    return (
      backdrop('#cfc3fb', '#ddcdfb', '#f0d6f6', '#fbdcec') +
      stripes(64, H, { fill: '#fff', opacity: 0.16 }) +
      staggered(48, 40, 128, 92, 6, 12, (x, y) => heart(x, y, 16, { fill: '#fff', opacity: 0.4 })) +
      oval(MIDDLE, 560, 400, 640, { fill: round(['#fff8ff/.65', '#fff4fc/.3', '#fff/0']) }) +
      onBothSides(drape, W) +
      swag(W, -8, 6, 50, cloth) +
      sparkles(61, 40, W, H)
    );
  },
};

const NICHE = { width: 170, height: 292 };
/** An arch with a lit stage for one figure, and a foot for her progress. */
const niche: Picture = {
  path: 'res/ui/pnl_suit/niche.png',
  ...NICHE,
  draw: () => {
    const arch = (inset: number, foot: number) => {
      const left = 3 + inset;
      const right = NICHE.width - left;
      const top = 3 + inset;
      const bottom = foot - inset;
      const corner = 18 - inset / 2;
      return (
        `M${left},${bottom - corner} V${top + 62} C${left},${top + 16} ${left + 36},${top} ${NICHE.width / 2},${top} ` +
        `C${right - 36},${top} ${right},${top + 16} ${right},${top + 62} V${bottom - corner} ` +
        `A${corner},${corner} 0 0 1 ${right - corner},${bottom} H${left + corner} ` +
        `A${corner},${corner} 0 0 1 ${left},${bottom - corner}Z`
      );
    };
    const foot = NICHE.height - 5;
    return (
      path(arch(1, foot + 4), softShadow(0.3, 3)) +
      path(arch(0, foot), { fill: down('#ffffff', '#fff2fa', '#ffd9ec'), stroke: pink.deep, 'stroke-width': 2.5 }) +
      line(arch(5, foot), gold.main, 2) +
      // Dusk; in front of it, even the pale suits that were not collected yet stand out.
      path(arch(9, foot - 34), { fill: down('#6f58c8', '#8a6ad6', '#b184e0', '#e0a4dc') }) +
      path(`M${NICHE.width / 2 - 14},14 h28 l40,222 h-108Z`, { fill: down('#fff/.4', '#fff/.05'), filter: blur(3) }) +
      oval(NICHE.width / 2, 233, 64, 13, { fill: lilac.deep, opacity: 0.35 }) +
      oval(NICHE.width / 2, 229, 62, 12, { fill: down('#ffffff', '#ffe6f3'), stroke: pink.main, 'stroke-width': 2 }) +
      star4(34, 66, 13) +
      star4(140, 84, 16) +
      star4(126, 44, 9) +
      star4(28, 128, 9)
    );
  },
};

/** The plate with the player's progress in all suits. */
const plate: Picture = {
  path: 'res/ui/pnl_suit/plate.png',
  width: 400,
  height: 116,
  draw: () =>
    box(6, 10, 388, 102, 34, softShadow(0.34, 4)) +
    box(3, 3, 394, 104, 34, rimmed(pink, 3)) +
    box(8, 8, 384, 90, 29, contour('#fff', 2.5, { opacity: 0.8 })) +
    box(13, 13, 374, 82, 25, { fill: down('#fff', '#fff3fa') }),
};

const BOARD = { width: 556, height: 640 };
const LAMPS = 9;
/** The board of the part lottery: a stage under lamps, with space for a doll between two columns of prizes. */
const board: Picture = {
  path: 'res/ui/pnl_suit/board.png',
  ...BOARD,
  draw: () => {
    const { width, height } = BOARD;
    const lamp = (x: number, y: number, isLit: boolean) =>
      disc(x, y, 9, { fill: gold.main, opacity: isLit ? 0.6 : 0, filter: blur(3) }) +
      disc(x, y, 6, { fill: isLit ? '#fffbe0' : gold.light, stroke: gold.deep, 'stroke-width': 1.5 });
    const gapX = (width - 120) / (LAMPS - 1);
    const gapY = (height - 130) / (LAMPS - 1);
    return (
      box(8, 14, width - 16, height - 18, 62, softShadow(0.4, 5)) +
      box(4, 4, width - 8, height - 14, 62, rimmed(pink, 3)) +
      box(10, 10, width - 20, height - 28, 56, contour('#fff', 2.5, { opacity: 0.8 })) +
      box(28, 28, width - 56, height - 64, 42, {
        fill: down('#7f68d6', '#a98be8', '#e3b6ee', '#ffd8e8'),
        stroke: gold.main,
        'stroke-width': 4,
      }) +
      path(`M${width / 2 - 60},32 h120 l130,${height - 130} h-380Z`, {
        fill: down('#fff/.5', '#fff/.04'),
        filter: blur(7),
      }) +
      moved(40, 40, sparkles(83, 34, width - 80, height - 130)) +
      times(
        LAMPS,
        (index) => lamp(60 + index * gapX, 17, index % 2 === 0) + lamp(60 + index * gapX, height - 22, index % 2 === 1),
      ) +
      times(
        LAMPS,
        (index) => lamp(16, 62 + index * gapY, index % 2 === 1) + lamp(width - 16, 62 + index * gapY, index % 2 === 0),
      )
    );
  },
};

/** The two titles of the offer to try a part. */
const offerTitle = (name: string, words: string, tone: Tone): Picture => ({
  path: `res/ui/pnl_suit/${name}.png`,
  width: 400,
  height: 104,
  draw: () => letters(words, 200, 74, 58, tone) + star4(20, 30, 30) + star4(382, 76, 24) + bow(366, 24, 46, rose, 12),
});

export default [
  hall,
  niche,
  plate,
  board,
  offerTitle('title_try', '免费试穿', pink),
  offerTitle('title_want', '带回家吧', lilac),
] satisfies Picture[];

/** Marks on the cards of the card game, and the back of the cards. */
import { CARD } from '../../cards/frames';
import { backdrop } from '../../cards/places/places';
import { light } from '../../cards/places/space';
import { palette, type Tone, tones } from '../../kit/theme/color';
import { around, staggered } from '../arranged';
import { letters } from '../letters';
import { edged, heart, rimmed, shaded, softShadow, star, star4 } from '../motifs';
import { FULL_SCREEN, H, MIDDLE, type Picture, W } from '../picture';
import { cloud, sparkles } from '../scenes/nature';
import {
  at,
  blur,
  box,
  boxPath,
  contour,
  disc,
  down,
  group,
  inCorners,
  line,
  moved,
  onBothSides,
  oval,
  path,
  round,
  scaled,
  times,
} from '../svg';

const { gold, lilac, pink, rose, sky } = tones;
const SIZE = 66;

/** A round seal with a wavy rim. */
const seal = (name: string, tone: Tone, drawing: string): Picture => ({
  path: `res/ui/card/${name}.png`,
  width: SIZE,
  height: SIZE,
  draw: () => {
    const rim = around(0, 0, 12, disc(0, -36, 10.5));
    return at(
      SIZE / 2,
      SIZE / 2,
      SIZE / 100,
      0,
      group({ fill: palette.shadow, opacity: 0.45, filter: blur(2), transform: 'translate(0 3)' }, rim),
      group({ fill: tone.line, stroke: tone.line, 'stroke-width': 4 }, rim),
      group({ fill: '#fff' }, rim, disc(0, 0, 38)),
      disc(0, 0, 34, { fill: shaded(tone) }),
      drawing,
    );
  },
});

const wing = path('M8,10 C-2,20 -20,20 -30,8 C-36,0 -36,-10 -32,-18 C-20,-14 0,-12 8,10Z', {
  fill: down('#fff', sky.light),
  stroke: lilac.line,
  'stroke-width': 2.5,
});

/** The back of all cards, including those in the 3D packs. */
export const back: Picture = {
  path: 'res/ui/card/back.png',
  width: CARD.width,
  height: CARD.height,
  draw: () => {
    const { width, height, round: r } = CARD;
    const petal = path('M0,-18 C-26,-40 -24,-86 0,-104 C24,-86 26,-40 0,-18Z', {
      fill: down('#fff', '#ffe3f1', pink.light),
      stroke: gold.deep,
      'stroke-width': 2.5,
    });
    const corner = heart(30, 32, 22, { fill: gold.main, stroke: gold.line, 'stroke-width': 8 }, -45);
    return (
      box(0, 0, width, height, r, { fill: down('#cdb6ff', '#a98cf0', '#8a6be0') }) +
      staggered(26, 26, 52, 48, 5, 8, (x, y) => star4(x, y, 12, '#fff', 0.35)) +
      box(3, 3, width - 6, height - 6, r - 3, contour('#fff', 5)) +
      box(10, 10, width - 20, height - 20, r - 9, contour(gold.main, 3)) +
      inCorners(corner, width, height) +
      disc(width / 2, height / 2, 120, { fill: round(['#fff/.75', '#ffd9f0/.35', '#fff/0']) }) +
      at(width / 2, height / 2, 0.92, 0, around(0, 0, 8, petal)) +
      disc(width / 2, height / 2, 34, rimmed(gold, 3)) +
      star(width / 2, height / 2 - 1, 42, { fill: '#fff', ...edged(gold, 5) })
    );
  },
};

/** The frame of a group's picture, which covers the picture's corners. */
const groupBox: Picture = {
  path: 'res/ui/card/group_box.png',
  width: 90,
  height: 90,
  grid: [40, 40, 40, 40],
  draw: () => {
    const ring = (inset: number, radius: number) => boxPath(inset, inset, 90 - 2 * inset, 90 - 2 * inset, radius);
    return (
      path(`${ring(0, 4)}${ring(6, 18)}`, { fill: '#ffe1ef', 'fill-rule': 'evenodd' }) +
      path(`${ring(3, 20)}${ring(7, 17)}`, { fill: shaded(gold), 'fill-rule': 'evenodd' }) +
      line(ring(7, 17), '#fff', 1.5)
    );
  },
};

/** The place for the reward of a group. */
const present: Picture = {
  path: 'res/ui/card/present.png',
  width: 88,
  height: 88,
  draw: () =>
    oval(44, 47, 39, 38, softShadow(0.4, 3)) +
    disc(44, 43, 40, rimmed(gold, 2.5)) +
    disc(44, 43, 33, { fill: down('#fffdf2', '#ffeebc'), stroke: '#fff', 'stroke-width': 3 }) +
    star4(16, 16, 18) +
    star4(74, 22, 12),
};

/** The place where cards meet their guardians: the world of dreams from close up. */
const meeting: Picture = {
  path: 'res/ui/bg/card_guard.jpg',
  ...FULL_SCREEN,
  draw: () => {
    const zoom = 2.2;
    const space = { width: W / zoom, height: H / zoom, ground: 440, seed: 41 };
    /** Clouds side by side, each row in front of the one above it. */
    const clouds = (y: number, size: number, shift: number) =>
      times(6, (index) => cloud(index * 160 + shift, y + (index % 2) * 16, size, 1));
    return (
      scaled(zoom, backdrop('dream', 0, space)) +
      light(MIDDLE, 560, 330, '#ffffff', 0.4) +
      box(0, 950, W, H - 950, 0, { fill: down('#e9dcff/0', '#dccbff', '#bfa8f2', '#b79cf0') }) +
      clouds(1040, 110, -40) +
      box(0, 1040, W, H - 1040, 0, { fill: down('#f3d3f2/0', '#e7c3f0/.9', '#c9abf2') }) +
      clouds(1124, 130, 30) +
      box(0, 1136, W, H - 1136, 0, { fill: down('#f3d3f2/0', '#dcbcf2') }) +
      clouds(1216, 140, -50) +
      sparkles(8, 16, W, 200, 1000)
    );
  },
};

export default [
  groupBox,
  present,
  meeting,
  seal('liked', pink, heart(0, 2, 46, { fill: '#fff', stroke: pink.line, 'stroke-width': 6 })),
  seal('in_battle', rose, letters('出战', 0, 10, 27, rose)),
  seal('new', gold, letters('新', 0, 14, 40, gold)),
  seal('guarded', lilac, onBothSides(moved(-6, -2, wing)) + heart(0, 4, 34, rimmed(pink, 7))),
  back,
] satisfies Picture[];

/** Festive decorations: rays and lace behind rewards, the cloth of a shop, the shelf of the hub. */
import { tones } from '../../kit/theme/color';
import { around, inCircle, scalloped } from '../arranged';
import { candy } from '../candy';
import { animals } from '../items/animals';
import { sticker } from '../items/sticker';
import { heart, pale, rich, rimmed, softShadow, star4 } from '../motifs';
import { type Picture, W } from '../picture';
import { box, disc, down, each, moved, oval, path, round, times } from '../svg';

/** Rays that turn slowly behind a reward. */
function rays(): Picture {
  const size = 560;
  const beam = (wide: number) =>
    path(`M0,0 L${-wide},-278 L${wide},-278Z`, { fill: down('#ffe9f6/0', '#fff3c8/.55', '#fff3c8/.9') });
  return {
    path: 'res/ui/kit/rays.png',
    width: size,
    height: size,
    isSoft: true,
    draw: () =>
      disc(280, 280, 276, { fill: round(['#fff4d0/.95', '#ffc9ea/.6', '#c9a0ff/.22', '#b78cf0/0']) }) +
      moved(
        280,
        280,
        inCircle(14, (i) => beam(i % 2 ? 22 : 36)),
      ) +
      each(
        [
          [66, 150, 34],
          [496, 168, 46],
          [470, 420, 32],
          [84, 400, 42],
          [150, 500, 24],
          [410, 508, 28],
          [404, 60, 26],
        ],
        ([x, y, s]) => star4(x, y, s),
      ) +
      each(
        [
          [120, 96, 26],
          [520, 300, 24],
          [44, 290, 22],
          [200, 30, 24],
        ],
        ([x, y, s]) => heart(x, y, s, { fill: '#ffb3d6', stroke: '#fff', 'stroke-width': 10 }, (x % 40) - 20),
      ),
  };
}

/** A lace doily: rewards lie on it. */
function doily(): Picture {
  const size = 300;
  const middle = 150;
  const ring = (r: number, dot: number, fill: string) => around(middle, middle, 20, disc(0, -r, dot, { fill }));
  return {
    path: 'res/ui/kit/doily.png',
    width: size,
    height: size,
    draw: () =>
      disc(middle, middle + 7, 136, softShadow(0.4, 6)) +
      ring(122, 22, tones.pink.main) +
      ring(122, 19.5, '#fff') +
      ring(124, 6.5, tones.pink.light) +
      disc(middle, middle, 116, { fill: '#fff' }) +
      disc(middle, middle, 106, {
        fill: round(['#ffffff', '#fff4fa', '#ffdcec'], 0.5, 0.42, 0.6),
        stroke: tones.pink.main,
        'stroke-width': 2.5,
        'stroke-dasharray': '9 6',
      }),
  };
}

/** Light behind goods. */
const shine: Picture = {
  path: 'res/ui/kit/shine.png',
  width: 160,
  height: 150,
  draw: () =>
    oval(80, 76, 78, 72, { fill: round(['#ffffff', '#fff4c8/.8', '#ffe9a0/0']) }) +
    star4(24, 34, 20) +
    star4(136, 46, 26) +
    star4(128, 118, 16) +
    star4(30, 112, 14),
};

/** The striped cloth of a shop. */
function awning(): Picture {
  const w = 556;
  const h = 84;
  const n = 12;
  const step = (w - 12) / n;
  const stripe = (i: number) =>
    path(`M${6 + i * step},6 h${step} v44 a${step / 2},${step / 2.4} 0 0 1 ${-step},0Z`, {
      fill: i % 2 ? down('#fff', '#ffeaf4') : rich(tones.pink),
      stroke: tones.pink.line,
      'stroke-width': 2,
    });
  return {
    path: 'res/ui/kit/awning.png',
    width: w,
    height: h,
    draw: () =>
      box(8, 15, w - 16, 56, 18, softShadow(0.32, 4)) +
      times(n, stripe) +
      box(2, 2, w - 4, 14, 7, rimmed(tones.gold, 2)),
  };
}

/** The shelf of tabs in the makeup room. It is stretched to any width. */
const strip: Picture = {
  path: 'res/ui/kit/strip.png',
  width: 16,
  height: 80,
  grid: [0, 4, 0, 4],
  draw: () =>
    box(-4, 0, 24, 80, 0, { fill: down('#c9b2f7/.55', '#d9c3fb/.35') }) +
    path('M0,1 H16', { stroke: '#a98be4', 'stroke-width': 2, opacity: 0.5 }) +
    path('M0,79 H16', { stroke: '#fff', 'stroke-width': 2, opacity: 0.8 }),
};

/** The big round button of the hub: the first thing to do. */
const hero: Picture = {
  path: 'res/ui/kit/hero.png',
  width: 132,
  height: 140,
  draw: () =>
    candy(4, 4, 124, 126, 62, tones.pink, { foot: 8, lights: false }) +
    oval(66, 60, 51, 50, { fill: round(['#ffffff', '#fff2f8', '#ffd6e8']), stroke: '#fff', 'stroke-width': 3 }) +
    star4(28, 34, 18) +
    star4(106, 88, 20) +
    star4(100, 26, 12),
};

/** The shelf along the bottom edge of the hub, wide enough for every screen. It can be stretched downwards. */
function dock(): Picture {
  const h = 96;
  const step = 48;
  const lace = scalloped(W, h, 22, step, 28);
  return {
    path: 'res/ui/kit/dock.png',
    width: W,
    height: h,
    grid: [90, 0, 4, 0],
    draw: () =>
      path(lace, softShadow(0.35, 4)) +
      path(lace, { fill: '#fff', transform: 'translate(0 3)' }) +
      times(W / step, (i) => disc(i * step + step / 2, 20, 4.5, { fill: tones.pink.main })) +
      box(-4, 34, W + 8, h, 0, { fill: pale(tones.pink), stroke: tones.pink.deep, 'stroke-width': 2.5 }) +
      path(`M0,40 H${W}`, { stroke: '#fff', 'stroke-width': 2.5, opacity: 0.8 }),
  };
}

/** The rabbit's paws hang over the edge of a dialog. */
const rabbit = sticker(
  'res/ui/kit/rabbit.png',
  () =>
    animals.rabbit(tones.pearl, tones.pink) +
    each([-25, 25], (x) => oval(x, 45, 12, 9, { fill: '#fff', stroke: tones.pearl.deep, 'stroke-width': 2 })),
  108,
);

export default [rays(), doily(), shine, awning(), strip, hero, dock(), rabbit];

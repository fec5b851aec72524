/** What shows how much or how good: bars, the pill behind a currency, switches, stars. */
import { palette, type ToneName, tones } from '../../kit/theme/color';
import { eyeLights, heart, rimmed, STAR5, softShadow } from '../motifs';
import type { Picture } from '../picture';
import { at, box, contour, disc, down, line, path } from '../svg';

const { gold, mint, rose } = tones;

function bar(tone: ToneName): Picture {
  const w = 64;
  const h = 22;
  const { light, main, deep, line: edge } = tones[tone];
  return {
    path: `res/ui/kit/bar_${tone}.png`,
    width: w,
    height: h,
    grid: [0, 14, 0, 14],
    draw: () =>
      box(0.75, 0.75, w - 1.5, h - 1.5, 10.5, { fill: down(light, main, deep), stroke: edge, 'stroke-width': 1.5 }) +
      line(`M11,6.5 H${w - 11}`, '#fff', 4, { opacity: 0.65 }),
  };
}

const barBack: Picture = {
  path: 'res/ui/kit/bar_back.png',
  width: 64,
  height: 30,
  grid: [0, 18, 0, 18],
  draw: () =>
    box(1.25, 1.25, 61.5, 27.5, 14, { fill: down('#8a6cc0', '#a88ad6'), stroke: '#fff', 'stroke-width': 2.5 }) +
    line('M15,6 H49', '#4b2f80', 4, { opacity: 0.25 }),
};

/** The pill behind a currency: white paper that stays readable on any scene. */
const pill: Picture = {
  path: 'res/ui/kit/pill.png',
  width: 96,
  height: 64,
  bleed: 8,
  grid: [0, 34, 0, 34],
  draw: () =>
    box(9, 13, 78, 44, 22, softShadow(0.35, 3)) +
    box(9, 9, 78, 46, 23, { fill: down('#ffffff', '#fbeefb'), stroke: tones.lilac.deep, 'stroke-width': 2.5 }) +
    box(12.5, 12.5, 71, 39, 19.5, contour(tones.pink.light, 2)),
};

/** The small green plus beside a currency. */
const add: Picture = {
  path: 'res/ui/kit/add.png',
  width: 34,
  height: 34,
  draw: () =>
    disc(17, 17, 14.5, rimmed(mint, 2)) +
    line('M17,10.5 V23.5 M10.5,17 H23.5', mint.line, 7) +
    line('M17,10.5 V23.5 M10.5,17 H23.5', '#fff', 4.5),
};

/** A switch for settings, with its knob at x. */
const onOff = (name: string, x: number, ground: string, edge: string, sign: string): Picture => ({
  path: `res/ui/kit/switch_${name}.png`,
  width: 104,
  height: 64,
  draw: () =>
    box(4, 11, 96, 42, 21, { fill: ground, stroke: edge, 'stroke-width': 2.5 }) +
    line('M24,17 H80', palette.shadow, 4, { opacity: 0.16 }) +
    disc(x, 36, 24, softShadow(0.4, 2)) +
    disc(x, 32, 24, { fill: down('#fff', '#ffeef7'), stroke: edge, 'stroke-width': 2.5 }) +
    heart(x, 33, 22, { fill: sign }),
});

function rating(on: boolean): Picture {
  return {
    path: `res/ui/kit/star_${on ? 'on' : 'off'}.png`,
    width: 34,
    height: 34,
    draw: () =>
      at(
        17,
        17.5,
        0.3,
        0,
        path(STAR5, on ? rimmed(gold, 7) : { fill: '#e5d7f2', stroke: '#c3aede', 'stroke-width': 7 }),
        on ? eyeLights(-14, -10, 28) : '',
      ),
  };
}

export default [
  bar('pink'),
  bar('gold'),
  bar('mint'),
  bar('sky'),
  barBack,
  pill,
  add,
  onOff('on', 70, down(mint.deep, mint.main), mint.line, rose.main),
  onOff('off', 34, down('#c9b8de', '#e2d6f0'), '#a78fc8', '#d5c5e6'),
  rating(true),
  rating(false),
] satisfies Picture[];

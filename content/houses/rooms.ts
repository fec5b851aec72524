/** The backdrop of a house or stage: plain and pale, so that the things stand out. */
import { staggered } from '../art/arranged';
import { edged, flower, heart, rich, shaded, star4 } from '../art/motifs';
import { bush, cloud, sunGlow } from '../art/scenes/nature';
import { box, down, filled, group, line, oval, path, round, times } from '../art/svg';
import { type Theme, type ThemeName, themes } from './themes';

/** Draws what is behind everything in a picture of this size. `ground` is where the floor starts. */
export type Backdrop = (width: number, height: number, ground: number) => string;

/** Colours from the height `top` down to `bottom`, over the whole width. */
export const band = (width: number, top: number, bottom: number, ...colors: string[]) =>
  box(0, top, width, bottom - top, 0, { fill: down(...colors) });

type Place = readonly [share: number, height: number];
/**
 * Hills along the horizon `foot`: from the height `left` over a hill and through a valley to the height `right`. Hill
 * and valley are at a fraction of the width.
 */
export const hills = (
  width: number,
  foot: number,
  left: number,
  [hillAt, hill]: Place,
  [valleyAt, valley]: Place,
  right: number,
  ...colors: string[]
) =>
  path(
    `M0,${foot} V${foot - left} Q${width * hillAt},${foot - hill} ${width * valleyAt},${foot - valley} T${width},${foot - right} V${foot}Z`,
    { fill: down(...colors) },
  );

/** One floor of a house. */
export const STOREY = { width: 768, height: 460 };

const papers = {
  stripes: (width: number, height: number) =>
    times(Math.ceil(width / 60), (i) => box(i * 60, 0, 30, height, 0, { fill: '#fff', opacity: 0.38 })),
  hearts: (width: number, height: number) =>
    inRows(width, height, 74, (x, y) => heart(x, y, 18, { fill: '#fff', opacity: 0.75 })),
  stars: (width: number, height: number) => inRows(width, height, 70, (x, y) => star4(x, y, 24, '#fff', 0.8)),
  flowers: (width: number, height: number) =>
    inRows(width, height, 84, (x, y) => group({ opacity: 0.6 }, flower(x, y, 26))),
};
export type Paper = keyof typeof papers;

/** Covers a wall with the same thing. */
const inRows = (width: number, height: number, step: number, draw: (x: number, y: number) => string) =>
  staggered(0, step / 2, step, step, Math.ceil(width / step) + 1, Math.ceil(height / step), draw);

export const boards = (width: number, top: number, height: number, { wood }: Theme) =>
  box(0, top, width, height, 0, { fill: rich(wood) }) +
  times(9, (i) => {
    const share = i / 8 - 0.5;
    const foot = width / 2 + share * width * 1.6;
    return path(`M${width / 2 + share * width},${top} L${foot},${top + height}`, {
      ...edged(wood),
      opacity: 0.22,
    });
  }) +
  box(0, top, width, 16, 0, { fill: down(`${wood.line}/.22`, `${wood.line}/0`) });

export const skirting = (width: number, ground: number, { wall }: Theme) =>
  box(0, ground - 24, width, 26, 0, { fill: down('#ffffff', wall.main) }) +
  path(`M0,${ground - 24} H${width}`, { stroke: wall.deep, 'stroke-width': 2 });

/** A wall with wallpaper, and a wooden floor. */
export const room =
  (name: ThemeName, paper: Paper = 'stripes'): Backdrop =>
  (width, height, ground) => {
    const theme = themes[name];
    return (
      filled(width, height, shaded(theme.wall)) +
      papers[paper](width, ground) +
      oval(width / 2, ground * 0.45, width * 0.55, ground * 0.5, { fill: round(['#fff/.55', '#fff/0']) }) +
      boards(width, ground, height - ground, theme) +
      skirting(width, ground, theme)
    );
  };

/** A meadow under the sky, with hills and bushes. */
export const outdoors: Backdrop = (width, height, ground) =>
  band(width, 0, height, '#bcdcff', '#dceeff', '#fff1f6') +
  sunGlow(width * 0.8, ground * 0.2, 190) +
  cloud(width * 0.25, ground * 0.2, 90) +
  cloud(width * 0.8, ground * 0.42, 66) +
  hills(width, ground, 90, [0.25, 170], [0.55, 70], 110, '#cdeedd', '#b5e6cc') +
  times(5, (i) => bush((i / 4) * width, ground - 4, 70 + (i % 2) * 26)) +
  band(width, ground, height, '#b9ecc0', '#93dcae') +
  times(26, (i) => {
    const x = (i * 137) % width;
    const y = ground + 20 + ((i * 89) % Math.max(1, height - ground - 40));
    return i % 4 ? grass(x, y, '#69c493') : flower(x, y, 20);
  });
/** Three blades of grass. */
export const grass = (x: number, y: number, color: string) =>
  line(`M${x - 7},${y} q3,-12 2,-14 M${x},${y} V${y - 18} M${x + 7},${y} q-3,-12 -2,-14`, color, 3);

/**
 * Materials that are the same everywhere, each drawn as a ball of it under a lamp at the top left. A thing made of a
 * material takes its colour from the place on the ball that faces the same way (`Shape.of`), so a ribbon shines and
 * gold catches the light, whatever their form. Their pieces in the picture have the size `solid`.
 */
import { box, disc, filled, group, oval, path, round } from '../../art/svg';
import type { Drawing } from '../file/pictures';
import { Swatches, solid } from '../file/Swatches';
import type { ClothColors } from './colors';
import { knit, openLace } from './swatches';

const SIZE = 64;
const SHADE = '#cc90d2';

const darker = { style: 'mix-blend-mode:multiply' };
/** The shade is at the bottom right: the darker tone of its own colour, and a little violet. */
const ball = (color: string, depth: number, ...lights: string[]) => {
  const shade = (tone: string, share: number) =>
    box(0, 0, SIZE, SIZE, 0, {
      fill: round([`${tone}/0`, `${tone}/${share * 0.35}`, `${tone}/${share}`], 0.4, 0.34, 0.66),
      ...darker,
    });
  return filled(SIZE, SIZE, color) + shade(color, depth) + shade(SHADE, depth * 0.5) + lights.join('');
};
const light = (x: number, y: number, width: number, height: number, strength: number, turn = 0) =>
  oval(0, 0, width, height, {
    transform: `translate(${x} ${y}) rotate(${turn})`,
    fill: round([`#fff/${strength}`, `#fff/${strength * 0.75}`, '#fff/0']),
  });

/** Petals, wool, fur: soft light and no gloss. */
export const soft = (color: string) => ball(color, 0.5, light(26, 18, 30, 24, 0.32));
/** Ribbons: a broad sheen where the cloth bends. */
export const satin = (color: string) =>
  ball(color, 0.75, light(24, 19, 26, 13, 0.75, -28), light(46, 48, 13, 6, 0.28, -40));
/** Patent leather, beads, buttons: with the reflection of a small bright window. */
export const lacquer = (color: string) =>
  ball(color, 0.8, light(26, 20, 24, 18, 0.35), light(22, 17, 11, 7, 1, -32), light(47, 49, 13, 6, 0.35, -42));
/** Pearls shimmer in pink and blue. */
export const pearl = (color = '#fffaf6') =>
  ball(
    color,
    0,
    filled(SIZE, SIZE, round(['#fff/0', '#ffc9e0/.5', '#b9b4f0/.8'], 0.42, 0.36, 0.62)),
    light(46, 48, 14, 8, 0.7, -42),
    light(23, 18, 13, 9, 1, -30),
  );
/** Polished metal mirrors a bright sky, a dark horizon and the floor. */
export const metal = (color = '#ffd25c', horizon = '#e6a26e') =>
  ball(
    color,
    0.3,
    path('M0,0 H64 V22 Q32,34 0,24Z', { fill: '#fff', opacity: 0.28 }),
    path('M0,32 Q32,42 64,29 V41 Q32,54 0,43Z', { fill: horizon, ...darker }),
    path('M0,52 Q32,62 64,50 V64 H0Z', { fill: '#fff', opacity: 0.35 }),
    light(22, 17, 17, 8, 1, -24),
    light(46, 24, 9, 4, 0.6, -10),
  );
/** Cut stones: each flat face takes a different place of the picture, so that neighbours never look the same. */
export const stone = (color: string) => {
  const bright = (way: string, opacity: number) => path(way, { fill: '#fff', opacity });
  const dark = (way: string, opacity: number) =>
    path(way, { fill: color, opacity, ...darker }) + path(way, { fill: SHADE, opacity: opacity / 2, ...darker });
  return ball(
    color,
    0,
    bright('M32,32 L0,8 V0 H30Z', 0.85),
    bright('M32,32 L30,0 H58Z', 0.2),
    dark('M32,32 L58,0 H64 V26Z', 0.4),
    bright('M32,32 L64,26 V54Z', 0.4),
    dark('M32,32 L64,54 V64 H38Z', 0.9),
    dark('M32,32 L38,64 H10Z', 0.5),
    dark('M32,32 L10,64 H0 V38Z', 1),
    bright('M32,32 L0,38 V8Z', 0.3),
    disc(32, 32, 9, { fill: '#fff', opacity: 0.35 }),
  );
};
/** A stone that lets some light through. */
export const ice = (color: string) => group({ opacity: 0.9 }, stone(color));
/** Clear glass: its rim and the lights in it are visible; the middle is transparent. */
export const glass = (color: string, rim: string) =>
  filled(SIZE, SIZE, round([`${color}/.34`, `${color}/.4`, `${color}/.58`, '#fff/.85', `${rim}/1`], 0.5, 0.5, 0.51)) +
  light(23, 17, 15, 7, 1, -34) +
  light(14, 34, 4, 12, 0.8, 8) +
  light(46, 48, 15, 6, 0.9, -42);

/** The materials of small things, in the colours of their set. */
export const stuff = new Swatches({
  knit: [128, 128],
  lace: [128, 64],
  gold: solid,
  silver: solid,
  pearl: solid,
  leaf: solid,
  white: solid,
  gem: solid,
  gemLight: solid,
  gemDeep: solid,
  bead: solid,
  beadLight: solid,
  beadDeep: solid,
  silk: solid,
  silkLight: solid,
  silkDeep: solid,
  felt: solid,
  feltLight: solid,
  feltDeep: solid,
});
export const stuffPicture = ({ main, light, deep, under }: ClothColors): Drawing =>
  stuff.drawLayer(
    {
      gold: metal(),
      silver: metal('#dcdff6', '#a8a8e0'),
      pearl: pearl(light),
      leaf: soft('#7cc88a'),
      white: soft(under),
      gem: stone(main),
      gemLight: stone(light),
      gemDeep: stone(deep),
      bead: lacquer(main),
      beadLight: lacquer(light),
      beadDeep: lacquer(deep),
      silk: satin(main),
      silkLight: satin(light),
      silkDeep: satin(deep),
      felt: soft(main),
      feltLight: soft(light),
      feltDeep: soft(deep),
      lace: openLace(128, 64, 2, light),
      knit: knit(128, 7, 9, main),
    },
    512,
  );

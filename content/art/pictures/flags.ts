/** Small coloured flags, plain or with a word, and pictures that make text readable on a scene. */
import { palette, type Tone, type ToneName, tones } from '../../kit/theme/color';
import { letters, words } from '../letters';
import { rich, shaded, softShadow } from '../motifs';
import type { Picture } from '../picture';
import { box, down, line, oval, path } from '../svg';
import { plain } from './base';

/** A small coloured flag, on which a view puts text. */
function flag(tone: ToneName): Picture {
  return {
    path: `res/ui/kit/flag_${tone}.png`,
    width: 64,
    height: 30,
    grid: [0, 16, 0, 16],
    draw: () =>
      box(1.5, 1.5, 61, 26, 13, { fill: rich(tones[tone]), stroke: '#fff', 'stroke-width': 2.5 }) +
      line('M14,7 H50', '#fff', 2.5, { opacity: 0.45 }),
  };
}

/** A word on a small flag, as a picture. */
function wordFlag(name: string, word: string, tone: Tone): Picture {
  return {
    path: `res/ui/kit/flag_${name}.png`,
    width: 46,
    height: 24,
    draw: () =>
      box(1.5, 1.5, 43, 21, 10.5, { fill: rich(tone), stroke: '#fff', 'stroke-width': 2.5 }) +
      words(word, 23, 17.5, 15, '#fff', 'middle'),
  };
}

/** Marks what is new in a game. */
export const newBadge = (path: string): Picture => ({
  path,
  width: 80,
  height: 40,
  draw: () =>
    box(2, 2, 76, 36, 17, { fill: shaded(tones.rose), stroke: '#fff', 'stroke-width': 3 }) +
    letters('NEW', 40, 29, 24, tones.rose),
});

/** The veil makes small text readable on a scene. */
const veil: Picture = {
  path: 'res/ui/kit/veil.png',
  width: 64,
  height: 64,
  grid: [24, 24, 24, 24],
  draw: () => box(1, 1, 62, 62, 22, { fill: '#fff', opacity: 0.62 }),
};

/** Shades behind dialogs. */
const shade = (name: string, opacity: number) => plain(`res/ui/kit/${name}.png`, palette.night, opacity);

const bubble: Picture = {
  path: 'res/ui/kit/bubble.png',
  width: 120,
  height: 110,
  draw: () =>
    oval(60, 52, 52, 44, softShadow(0.35, 3)) +
    path('M60,4 C94,4 114,22 114,48 C114,74 94,90 66,91 L48,106 L50,90 C22,86 6,70 6,48 C6,22 26,4 60,4Z', {
      fill: down('#fff', '#fff0f8'),
      stroke: tones.pink.deep,
      'stroke-width': 3,
    }),
};

export default [
  flag('pink'),
  flag('gold'),
  flag('sky'),
  wordFlag('hot', '热门', tones.rose),
  wordFlag('new', '推荐', tones.rose),
  wordFlag('fresh', '新', tones.rose),
  wordFlag('free', '免费', tones.mint),
  veil,
  shade('night', 0.7),
  shade('dusk', 0.35),
  bubble,
] satisfies Picture[];

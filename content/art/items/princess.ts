/** A whole fairy with a big head: for loading screens and wherever the doll cannot stand. */
import { type Tone, tones } from '../../kit/theme/color';
import { bow, crown, star4 } from '../motifs';
import { at, down, mirrored, oval, path } from '../svg';
import { drawn } from './drawn';
import { dress, type Skirt } from './dress';
import { frontHair } from './girl';

export interface Princess {
  readonly hair: Tone;
  readonly dress: Tone;
  readonly accent: Tone;
  readonly skirt: Skirt;
}

const skin = { fill: '#ffe6d8', stroke: '#eab9a8', 'stroke-width': 1.2 };

const brush = { fill: 'none', 'stroke-linecap': 'round' };
const eye = [
  oval(13, 10, 7.6, 9.6, { fill: '#fff' }),
  oval(12.6, 10.4, 6.6, 8.8, { fill: down('#3d2c8c', '#5f7df0', '#a9dcff') }),
  oval(12.6, 10, 2.8, 4, { fill: '#2c1d63' }),
  oval(10.4, 6.6, 2.4, 3, { fill: '#fff' }),
  oval(15.2, 14.4, 1.3, 1.5, { fill: '#fff' }),
  path('M4,4 Q12,-5 21,5 L25,4', { ...brush, stroke: '#5d2a4e', 'stroke-width': 2.6 }),
  path('M21,8 L25,8.5', { ...brush, stroke: '#5d2a4e', 'stroke-width': 1.8 }),
  oval(20, 21, 5, 3, { fill: '#ff9fb0', opacity: 0.75 }),
].join('');

/** Head and crown stand about 0, 0; her feet at y 166. She is some 110 wide. */
export function princess({ hair, dress: cloth, accent, skirt }: Princess): string {
  const longHair = path(
    'M0,-46 C-38,-46 -46,-14 -42,14 C-38,40 -58,58 -50,84 C-46,100 -34,98 -28,86 C-22,76 -12,72 0,72 C12,72 22,76 28,86 C34,98 46,100 50,84 C58,58 38,40 42,14 C46,-14 38,-46 0,-46Z',
    { fill: down(hair.main, hair.main, hair.deep), stroke: hair.line, 'stroke-width': 1.2 },
  );
  const leg =
    path('M6,118 L7,152 Q11,155 15,152 L17,118Z', skin) +
    path('M5,150 Q11,155 17,150 L20,161 Q20,167 12,167 Q5,167 5,160Z', {
      fill: down(accent.light, accent.main, accent.deep),
      stroke: accent.line,
      'stroke-width': 1.2,
    }) +
    bow(11, 151, 13, cloth);
  const arm = path('M17,50 C27,52 33,66 37,80 C39,87 32,90 29,84 C25,74 20,68 15,62Z', skin);
  return [
    at(0, 52, 1.6, 0, drawn.wings(tones.sky, accent)),
    longHair,
    mirrored(leg),
    leg,
    path('M-7,30 H7 V46 Q0,52 -7,46Z', { fill: '#f9d3c3' }),
    mirrored(arm),
    arm,
    at(0, 86, 0.96, 0, dress(skirt)(cloth, accent)),
    path('M-28,-8 C-30,20 -15,35 0,35 C15,35 30,20 28,-8Z', { fill: '#ffe9dc' }),
    mirrored(eye),
    eye,
    path('M-5,25 Q0,30 5,25', { fill: 'none', stroke: '#d8485f', 'stroke-width': 2.6, 'stroke-linecap': 'round' }),
    frontHair(hair),
    crown(0, -43, 44),
    oval(-26, 26, 3, 4, { fill: accent.main, stroke: '#fff', 'stroke-width': 1 }),
    oval(26, 26, 3, 4, { fill: accent.main, stroke: '#fff', 'stroke-width': 1 }),
    star4(36, -34, 12),
  ].join('');
}

/** Three of them, to take turns. */
export const fairies: readonly Princess[] = [
  { hair: tones.gold, dress: tones.pink, accent: tones.lilac, skirt: 'petal' },
  { hair: tones.lilac, dress: tones.sky, accent: tones.pink, skirt: 'bell' },
  { hair: tones.peach, dress: tones.mint, accent: tones.gold, skirt: 'gown' },
];

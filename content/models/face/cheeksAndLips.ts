/** Blush, lips and what is painted or stuck on the face. */
import { at, down, group, oval, path, round } from '../../art/svg';
import { seeded } from '../shape/numbers';
import { both } from './eyes';
import { facePicture } from './layers';

export interface BlushStyle {
  readonly colour: string;
  readonly opacity?: number;
  readonly form?: 'strokes' | 'soft' | 'heart' | 'sun' | 'freckles' | 'lifted' | 'swirl';
}
const HEART = 'M0,42 C-52,4 -58,-36 -28,-42 C-12,-45 0,-32 0,-20 C0,-32 12,-45 28,-42 C58,-36 52,4 0,42Z';

export function blush({ colour, opacity = 0.5, form = 'strokes' }: BlushStyle) {
  const glow = round([colour, `${colour}/.8`, `${colour}/.35`, `${colour}/0`]);
  const soft = (rx = 86, ry = 52, more = {}) => oval(0, 0, rx, ry, { fill: glow, opacity, ...more });
  const lines = (places: readonly number[]) =>
    places
      .map((x) =>
        path(`M${x + 7},-10 L${x - 7},12`, { stroke: '#fff', 'stroke-width': 5, 'stroke-linecap': 'round', opacity: 0.6 }),
      )
      .join('');
  const spots = (side: number) => {
    const random = seeded(side > 0 ? 5 : 8);
    return Array.from({ length: 12 }, () => {
      const [angle, far] = [random() * 6.28, Math.sqrt(random())];
      const [x, y] = [Math.cos(angle) * far * 80, Math.sin(angle) * far * 30];
      return oval(x, y, 3 + random() * 2.6, 2.6 + random() * 2, { fill: '#c8785a', opacity: 0.45 + random() * 0.3 });
    }).join('');
  };
  const forms = {
    strokes: () => soft() + lines([-26, -4, 18]),
    soft: () => soft(),
    heart: () =>
      soft(80, 48, { opacity: opacity * 0.5 }) +
      path(HEART, { fill: colour, opacity: Math.min(opacity * 1.25, 0.85), transform: 'scale(.72) rotate(8)' }) +
      oval(-12, -14, 7, 4.5, { fill: '#fff', opacity: 0.8, transform: 'rotate(-24)' }),
    sun: () => oval(0, -6, 96, 34, { fill: glow, opacity }) + lines([-40, -20, 0, 20]),
    freckles: (side: number) => soft(80, 46, { opacity: opacity * 0.8 }) + spots(side),
    lifted: () => soft(104, 38, { transform: 'translate(14 -16) rotate(-24)' }),
    swirl: () =>
      soft(76, 50, { opacity: opacity * 0.6 }) +
      path('M4,2 C-8,-8 14,-16 18,0 C22,20 -18,24 -24,2 C-28,-26 22,-34 34,-6', {
        fill: 'none',
        stroke: colour,
        'stroke-width': 8,
        'stroke-linecap': 'round',
        opacity: Math.min(1, opacity * 1.4),
      }),
  };
  return facePicture('blush', both(forms[form], 285, 235, 0, 0.96));
}

export interface LipStyle {
  readonly colour: string;
  readonly deep: string;
  readonly form?: 'smile' | 'heart' | 'full' | 'bitten' | 'cat' | 'doll';
  readonly gloss?: number;
  readonly glitter?: boolean;
}
/** Upper lip with its bow and the lower lip; then the line between them, turned up at the corners. */
const lipForms: Record<NonNullable<LipStyle['form']>, readonly [lips: string, line: string]> = {
  smile: [
    'M-52,-20 C-36,-22 -20,-27 -9,-24 C-4,-23 -2,-21 0,-20 C2,-21 4,-23 9,-24 C20,-27 36,-22 52,-20 C44,10 24,30 0,30 C-24,30 -44,10 -52,-20Z',
    'M-64,-30 C-58,-20 -50,-15 -40,-11 C-24,-4 -10,-2 0,-2 C10,-2 24,-4 40,-11 C50,-15 58,-20 64,-30 C60,-14 50,-6 38,0 C24,6 12,8 0,8 C-12,8 -24,6 -38,0 C-50,-6 -60,-14 -64,-30Z',
  ],
  heart: [
    'M-40,-14 C-34,-30 -14,-34 0,-18 C14,-34 34,-30 40,-14 C36,12 18,32 0,34 C-18,32 -36,12 -40,-14Z',
    'M-48,-20 C-42,-12 -34,-8 -26,-5 C-14,-1 -6,0 0,0 C6,0 14,-1 26,-5 C34,-8 42,-12 48,-20 C46,-8 36,0 26,4 C16,8 8,9 0,9 C-8,9 -16,8 -26,4 C-36,0 -46,-8 -48,-20Z',
  ],
  full: [
    'M-58,-14 C-44,-24 -22,-36 -10,-32 C-5,-30 -2,-27 0,-25 C2,-27 5,-30 10,-32 C22,-36 44,-24 58,-14 C48,20 26,40 0,40 C-26,40 -48,20 -58,-14Z',
    'M-66,-22 C-58,-14 -48,-9 -38,-6 C-22,0 -10,1 0,1 C10,1 22,0 38,-6 C48,-9 58,-14 66,-22 C62,-9 50,0 38,5 C24,10 12,11 0,11 C-12,11 -24,10 -38,5 C-50,0 -62,-9 -66,-22Z',
  ],
  bitten: [
    'M-34,-16 C-24,-22 -12,-26 0,-20 C12,-26 24,-22 34,-16 C28,10 16,24 0,25 C-16,24 -28,10 -34,-16Z',
    'M-60,-28 C-52,-19 -44,-14 -34,-10 C-20,-4 -8,-3 0,-3 C8,-3 20,-4 34,-10 C44,-14 52,-19 60,-28 C56,-14 46,-6 34,-1 C22,4 10,5 0,5 C-10,5 -22,4 -34,-1 C-46,-6 -56,-14 -60,-28Z',
  ],
  cat: [
    'M-30,2 C-22,-4 -10,-10 0,-6 C10,-10 22,-4 30,2 C24,20 12,28 0,28 C-12,28 -24,20 -30,2Z',
    'M-56,-22 C-52,-4 -36,2 -22,0 C-10,-1 -4,-8 0,-14 C4,-8 10,-1 22,0 C36,2 52,-4 56,-22 C57,-2 42,10 24,9 C12,8 5,3 0,-2 C-5,3 -12,8 -24,9 C-42,10 -57,-2 -56,-22Z',
  ],
  doll: [
    'M-30,-16 C-24,-30 -8,-32 0,-20 C8,-32 24,-30 30,-16 C28,14 14,28 0,28 C-14,28 -28,14 -30,-16Z',
    'M-34,-14 C-24,-6 -10,-4 0,-4 C10,-4 24,-6 34,-14 C30,-3 14,5 0,5 C-14,5 -30,-3 -34,-14Z',
  ],
};

export function lips({ colour, deep, form = 'smile', gloss = 0.8, glitter = false }: LipStyle) {
  const [whole, line] = lipForms[form];
  const random = seeded(4);
  const sparks = glitter
    ? Array.from({ length: 14 }, () => oval((random() - 0.5) * 62, 4 + random() * 20, 1.8, 1.8, { fill: '#fff', opacity: 0.9 }))
    : [];
  const closed =
    path(whole, { fill: down(deep, colour, colour) }) +
    path(line, { fill: deep }) +
    oval(-6, 18, 15, 5, { fill: '#fff', opacity: gloss, transform: 'rotate(-3)' }) +
    oval(17, 16, 4, 3, { fill: '#fff', opacity: gloss * 0.8 }) +
    sparks.join('');
  const mouth = 'M-50,-26 C-34,-20 -16,-18 0,-18 C16,-18 34,-20 50,-26 C52,14 30,44 0,44 C-30,44 -52,14 -50,-26Z';
  const laughing =
    path(mouth, { fill: '#8e2f48', stroke: deep, 'stroke-width': 13, 'stroke-linejoin': 'round' }) +
    path('M-46,-22 C-30,-17 -14,-15 0,-15 C14,-15 30,-17 46,-22 C44,-10 38,-4 34,-3 C14,2 -14,2 -34,-3 C-38,-4 -44,-10 -46,-22Z', { fill: '#fff' }) +
    path('M-26,30 C-18,16 18,16 26,30 C18,40 8,43 0,43 C-8,43 -18,40 -26,30Z', { fill: '#ff8f9c' }) +
    path('M-34,38 C-22,50 22,50 34,38', { fill: 'none', stroke: colour, 'stroke-width': 9, 'stroke-linecap': 'round' });
  return facePicture('lips', at(0, -160, 0.883, 0, closed), at(0, -160, 0.883, 0, laughing));
}

const STAR = 'M0,-24 L6.5,-8 L23,-7.4 L10.4,3.4 L14.6,20 L0,10.8 L-14.6,20 L-10.4,3.4 L-23,-7.4 L-6.5,-8Z';
const SMALL_HEART = 'M0,22 C-26,2 -30,-18 -14,-22 C-6,-24 0,-17 0,-11 C0,-17 6,-24 14,-22 C30,-18 26,2 0,22Z';

/** A sticker with a white border; x, y on the face. */
const sticker = (x: number, y: number, size: number, turn: number, d: string, fill: string) =>
  at(
    x,
    -y,
    size * 0.96,
    turn,
    path(d, { fill, stroke: '#fff', 'stroke-width': 4, 'stroke-linejoin': 'round' }) +
      oval(-7, -9, 5, 3.4, { fill: '#fff', opacity: 0.8, transform: 'rotate(-25)' }),
  );
const gem = (x: number, y: number, r: number, fill: string) =>
  at(
    x,
    -y,
    0.96,
    0,
    oval(0, 0, r, r, { fill, stroke: '#fff', 'stroke-width': 2.4 }) +
      path(`M${-r * 0.6},0 L0,${-r * 0.7} L${r * 0.6},0 L0,${r * 0.7}Z`, { fill: '#fff', opacity: 0.45 }) +
      oval(-r * 0.35, -r * 0.4, r * 0.24, r * 0.24, { fill: '#fff' }),
  );
const blossom = (x: number, y: number, size: number, fill: string, heart = '#ffd44f') =>
  at(
    x,
    -y,
    size * 0.96,
    0,
    [0, 72, 144, 216, 288]
      .map((turn) => oval(0, -14, 9.5, 12, { fill, stroke: '#fff', 'stroke-width': 2.5, transform: `rotate(${turn})` }))
      .join('') + oval(0, 0, 7, 7, { fill: heart }),
  );
const sides = (draw: (side: 1 | -1) => string) => draw(1) + draw(-1);

/** Stickers, little gems, paint: drawn on the whole face. */
export const patterns = {
  hearts: (a: string, b: string) => sticker(315, 215, 0.95, 10, SMALL_HEART, a) + sticker(255, 180, 0.5, -8, SMALL_HEART, b),
  stars: (a: string, b: string) =>
    sides(
      (side) =>
        sticker(side * 335, 225, 0.72, side * 12, STAR, a) +
        sticker(side * 285, 190, 0.42, -side * 10, STAR, b) +
        sticker(side * 375, 275, 0.4, side * 20, STAR, b),
    ),
  gems: (a: string, b: string) =>
    sides((side) =>
      [
        [145, 232, 7, b],
        [190, 222, 9, a],
        [240, 222, 10, b],
        [290, 236, 9, a],
        [330, 262, 7, b],
      ]
        .map(([x, y, r, fill]) => gem(side * (x as number), y as number, r as number, fill as string))
        .join(''),
    ) +
    gem(0, 685, 12, a) +
    gem(0, 735, 8, b) +
    gem(35, 668, 6, b) +
    gem(-35, 668, 6, b),
  flowers: (a: string, b: string) => blossom(325, 215, 1, a) + blossom(275, 178, 0.6, '#fff0f6') + blossom(375, 262, 0.55, b),
  cat: (a: string, b: string) =>
    sides((side) =>
      [-14, 2, 18]
        .map((turn, i) =>
          path(`M${side * 238},${-(196 + i * 22)} L${side * 372},${-(196 + i * 22) + turn}`, {
            stroke: a,
            'stroke-width': 7,
            'stroke-linecap': 'round',
          }),
        )
        .join(''),
    ) + path('M-15,-276 H15 C12,-262 6,-256 0,-254 C-6,-256 -12,-262 -15,-276Z', { fill: b, stroke: b, 'stroke-width': 4, 'stroke-linejoin': 'round' }),
  moon: (a: string, b: string) =>
    path('M-22,-742 C10,-738 30,-712 24,-682 C18,-656 -10,-648 -26,-660 C-2,-664 8,-682 4,-704 C2,-722 -8,-734 -22,-742Z', {
      fill: a,
      stroke: '#fff',
      'stroke-width': 3.5,
      'stroke-linejoin': 'round',
    }) + sides((side) => gem(side * 52, 690, 7, b) + gem(side * 82, 706, 5, a) + sticker(side * 330, 220, 0.5, side * 12, STAR, a)),
  butterfly: (a: string, b: string) =>
    at(
      318,
      -212,
      1,
      14,
      group(
        { stroke: '#fff', 'stroke-width': 3.5, 'stroke-linejoin': 'round' },
        path('M0,0 C-8,-34 -44,-40 -46,-16 C-48,2 -18,8 0,0Z M0,0 C8,-34 44,-40 46,-16 C48,2 18,8 0,0Z', { fill: a }),
        path('M0,0 C-26,2 -36,20 -24,28 C-12,34 -2,16 0,0Z M0,0 C26,2 36,20 24,28 C12,34 2,16 0,0Z', { fill: b }),
      ) + path('M0,-12 V18', { stroke: '#7a4a8a', 'stroke-width': 5, 'stroke-linecap': 'round' }),
    ),
} satisfies Record<string, (a: string, b: string) => string>;
export type Pattern = keyof typeof patterns;

export const pattern = (form: Pattern, a: string, b: string) => facePicture('pattern', patterns[form](a, b));

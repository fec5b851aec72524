/** Blush, lips and what is painted or stuck on the face. */
import { star4 } from '../../art/motifs';
import { at, contour, disc, down, each, group, line, oval, path, round, times } from '../../art/svg';
import { seeded } from '../shape/numbers';
import { both } from './eyes';
import { facePicture } from './layers';

export interface BlushStyle {
  readonly color: string;
  readonly form: 'strokes' | 'soft' | 'heart' | 'sun' | 'freckles' | 'lifted' | 'swirl';
}
const HEART = 'M0,42 C-52,4 -58,-36 -28,-42 C-12,-45 0,-32 0,-20 C0,-32 12,-45 28,-42 C58,-36 52,4 0,42Z';

export function blush({ color, form }: BlushStyle) {
  const opacity = 0.6;
  const glow = round([color, `${color}/.8`, `${color}/.35`, `${color}/0`]);
  const soft = (rx = 86, ry = 52, more = {}) => oval(0, 0, rx, ry, { fill: glow, opacity, ...more });
  const lines = (places: readonly number[]) =>
    each(places, (x) => line(`M${x + 7},-10 L${x - 7},12`, '#fff', 5, { opacity: 0.6 }));
  const spots = (side: number) => {
    const random = seeded(side > 0 ? 5 : 8);
    return times(12, () => {
      const angle = random() * 6.28;
      const far = Math.sqrt(random());
      const x = Math.cos(angle) * far * 80;
      const y = Math.sin(angle) * far * 30;
      return oval(x, y, 3 + random() * 2.6, 2.6 + random() * 2, { fill: '#c8785a', opacity: 0.45 + random() * 0.3 });
    });
  };
  const forms = {
    strokes: () => soft() + lines([-26, -4, 18]),
    soft: () => soft(),
    heart: () =>
      soft(80, 48, { opacity: opacity * 0.5 }) +
      path(HEART, { fill: color, opacity: opacity * 1.25, transform: 'scale(.72) rotate(8)' }) +
      oval(-12, -14, 7, 4.5, { fill: '#fff', opacity: 0.8, transform: 'rotate(-24)' }),
    sun: () => oval(0, -6, 96, 34, { fill: glow, opacity }) + lines([-40, -20, 0, 20]),
    freckles: (side: number) => soft(80, 46, { opacity: opacity * 0.8 }) + spots(side),
    lifted: () =>
      soft(100, 48, { transform: 'translate(10 -8) rotate(-16)' }) +
      each(
        [
          [30, -22, 30],
          [54, -6, 18],
          [12, -4, 14],
        ],
        ([x, y, size]) => star4(x, y, size, '#fff', 0.85),
      ),
    swirl: () =>
      soft(76, 50, { opacity: opacity * 0.6 }) +
      path(
        'M4,2 C-8,-8 14,-16 18,0 C22,20 -18,24 -24,2 C-28,-26 22,-34 34,-6',
        contour(color, 8, { 'stroke-linecap': 'round', opacity: opacity * 1.4 }),
      ),
  };
  return facePicture('blush', both(forms[form], 285, 235, 0, 0.96));
}

export interface LipStyle {
  readonly color: string;
  readonly deep: string;
  readonly form: 'smile' | 'heart' | 'full' | 'bitten' | 'cat' | 'doll';
  readonly gloss?: number;
  readonly glitter?: boolean;
}
/** Both lips together, and the smile between them. */
const lipForms: Record<LipStyle['form'], readonly [lips: string, smile: string]> = {
  smile: [
    'M-42,-11 C-32,-20 -15,-27 0,-19 C15,-27 32,-20 42,-11 C34,13 18,27 0,28 C-18,27 -34,13 -42,-11Z',
    'M-56,-21 C-40,-5 -18,0 0,0 C18,0 40,-5 56,-21',
  ],
  heart: [
    'M-36,-10 C-32,-30 -10,-33 0,-17 C10,-33 32,-30 36,-10 C34,14 16,31 0,33 C-16,31 -34,14 -36,-10Z',
    'M-46,-15 C-32,-2 -14,1 0,1 C14,1 32,-2 46,-15',
  ],
  full: [
    'M-52,-10 C-40,-25 -20,-36 -9,-30 C-5,-28 -2,-25 0,-23 C2,-25 5,-28 9,-30 C20,-36 40,-25 52,-10 C44,20 24,38 0,38 C-24,38 -44,20 -52,-10Z',
    'M-62,-18 C-44,-3 -20,2 0,2 C20,2 44,-3 62,-18',
  ],
  bitten: [
    'M-28,-9 C-20,-19 -10,-23 0,-17 C10,-23 20,-19 28,-9 C24,10 12,20 0,21 C-12,20 -24,10 -28,-9Z',
    'M-60,-25 C-44,-6 -20,0 0,0 C20,0 44,-6 60,-25',
  ],
  cat: [
    'M-34,8 C-22,14 -8,10 0,-2 C8,10 22,14 34,8 C28,26 14,34 0,34 C-14,34 -28,26 -34,8Z',
    'M-54,-16 C-52,16 -10,18 0,-8 C10,18 52,16 54,-16 M0,-8 V-24',
  ],
  doll: [
    'M-27,-12 C-22,-28 -7,-30 0,-18 C7,-30 22,-28 27,-12 C26,12 13,26 0,26 C-13,26 -26,12 -27,-12Z',
    'M-46,-20 C-32,-5 -14,0 0,0 C14,0 32,-5 46,-20',
  ],
};

export function lips({ color, deep, form, gloss = 0.8, glitter }: LipStyle) {
  const [whole, smile] = lipForms[form];
  const sparks = star4(-17, 3, 13) + star4(13, 21, 10) + star4(20, 3, 9);
  const closed =
    path(whole, { fill: down(deep, color, color), opacity: 0.94 }) +
    path(smile, contour(deep, 6.5, { 'stroke-linecap': 'round' })) +
    oval(-4, 13, 10, 3.8, { fill: '#fff', opacity: gloss, transform: 'rotate(-3)' }) +
    oval(11, 11.5, 3, 2.4, { fill: '#fff', opacity: gloss * 0.8 }) +
    (glitter ? sparks : '');
  const mouth = 'M-50,-26 C-34,-20 -16,-18 0,-18 C16,-18 34,-20 50,-26 C52,14 30,44 0,44 C-30,44 -52,14 -50,-26Z';
  const laughing =
    path(mouth, { fill: '#8e2f48', stroke: deep, 'stroke-width': 13, 'stroke-linejoin': 'round' }) +
    path(
      'M-46,-22 C-30,-17 -14,-15 0,-15 C14,-15 30,-17 46,-22 C44,-10 38,-4 34,-3 C14,2 -14,2 -34,-3 C-38,-4 -44,-10 -46,-22Z',
      { fill: '#fff' },
    ) +
    path('M-26,30 C-18,16 18,16 26,30 C18,40 8,43 0,43 C-8,43 -18,40 -26,30Z', { fill: '#ff8f9c' }) +
    line('M-34,38 C-22,50 22,50 34,38', color, 9);
  return facePicture('lips', at(0, -160, 0.883, 0, closed), at(0, -160, 0.883, 0, laughing));
}

const STAR = 'M0,-24 L6.5,-8 L23,-7.4 L10.4,3.4 L14.6,20 L0,10.8 L-14.6,20 L-10.4,3.4 L-23,-7.4 L-6.5,-8Z';
const SMALL_HEART = 'M0,22 C-26,2 -30,-18 -14,-22 C-6,-24 0,-17 0,-11 C0,-17 6,-24 14,-22 C30,-18 26,2 0,22Z';

/** A sticker with a white border; x, y are on the face. */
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
    disc(0, 0, r, { fill, stroke: '#fff', 'stroke-width': 2.4 }) +
      path(`M${-r * 0.6},0 L0,${-r * 0.7} L${r * 0.6},0 L0,${r * 0.7}Z`, { fill: '#fff', opacity: 0.45 }) +
      disc(-r * 0.35, -r * 0.4, r * 0.24, { fill: '#fff' }),
  );
const blossom = (x: number, y: number, size: number, fill: string) =>
  at(
    x,
    -y,
    size * 0.96,
    0,
    each([0, 72, 144, 216, 288], (turn) =>
      oval(0, -14, 9.5, 12, { fill, stroke: '#fff', 'stroke-width': 2.5, transform: `rotate(${turn})` }),
    ) + disc(0, 0, 7, { fill: '#ffd44f' }),
  );
const sides = (draw: (side: 1 | -1) => string) => each([1, -1], draw);

/** Stickers, little gems, paint: drawn on the whole face. */
const patterns = {
  hearts: (a: string, b: string) =>
    sticker(312, 218, 1.2, 10, SMALL_HEART, a) + sticker(250, 180, 0.7, -8, SMALL_HEART, b),
  stars: (a: string, b: string) =>
    sides(
      (side) =>
        sticker(side * 325, 222, 1.1, side * 12, STAR, a) +
        sticker(side * 272, 186, 0.62, -side * 10, STAR, b) +
        sticker(side * 372, 275, 0.56, side * 20, STAR, b),
    ),
  gems: (a: string, b: string) =>
    sides((side) =>
      each(
        [
          [142, 236, 9, b],
          [188, 222, 12, a],
          [240, 220, 14, b],
          [292, 234, 12, a],
          [336, 264, 9, b],
        ],
        ([x, y, r, fill]) => gem(side * x, y, r, fill),
      ),
    ) +
    gem(0, 685, 12, a) +
    gem(0, 735, 8, b) +
    gem(35, 668, 6, b) +
    gem(-35, 668, 6, b),
  flowers: (a: string, b: string) =>
    blossom(320, 215, 1.25, a) + blossom(262, 178, 0.75, '#fff0f6') + blossom(374, 264, 0.7, b),
  cat: (a: string, b: string) =>
    sides((side) =>
      each([-14, 2, 18], (turn, i) =>
        line(`M${side * 238},${-(196 + i * 22)} L${side * 372},${-(196 + i * 22) + turn}`, a, 7),
      ),
    ) +
    path('M-15,-276 H15 C12,-262 6,-256 0,-254 C-6,-256 -12,-262 -15,-276Z', {
      fill: b,
      stroke: b,
      'stroke-width': 4,
      'stroke-linejoin': 'round',
    }),
  moon: (a: string, b: string) =>
    path(
      'M-22,-742 C10,-738 30,-712 24,-682 C18,-656 -10,-648 -26,-660 C-2,-664 8,-682 4,-704 C2,-722 -8,-734 -22,-742Z',
      {
        fill: a,
        stroke: '#fff',
        'stroke-width': 3.5,
        'stroke-linejoin': 'round',
      },
    ) +
    sides(
      (side) =>
        gem(side * 52, 690, 7, b) + gem(side * 82, 706, 5, a) + sticker(side * 320, 220, 0.85, side * 12, STAR, a),
    ),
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
      ) + line('M0,-12 V18', '#7a4a8a', 5),
    ),
} satisfies Record<string, (a: string, b: string) => string>;
export type Pattern = keyof typeof patterns;

export const pattern = (form: Pattern, a: string, b: string) => facePicture('pattern', patterns[form](a, b));

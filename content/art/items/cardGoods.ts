/** Things of the card game, around 0, 0 in a box of 100. */
import { type Tone, tones } from '../../kit/theme/color';
import { heart, rich, shaded, star, star4 } from '../motifs';
import { at, box, disc, down, each, line, oval, path, round, times, turned } from '../svg';

const { gold, lilac, rose } = tones;

/** A paper lantern that rises with its flame. */
export const skyLantern = () =>
  path('M-30,-38 Q0,-54 30,-38 C44,-10 36,16 25,32 H-25 C-36,16 -44,-10 -30,-38Z', {
    fill: round(['#fff8c8', '#ffd27a', '#ff9a6c', '#f2708a'], 0.5, 0.86, 0.95),
  }) +
  line('M-12,-43 C-19,-10 -15,14 -9,32 M12,-43 C19,-10 15,14 9,32', '#fff3d0', 2.5, { opacity: 0.7 }) +
  heart(0, -8, 26, { fill: '#fff6dc', opacity: 0.9 }) +
  box(-27, 30, 54, 7, 3, { fill: rich(gold) }) +
  path('M0,46 C-9,44 -8,34 0,26 C8,34 9,44 0,46Z', { fill: down('#fffbe0', gold.main, '#ff8c5c') });

/** A ticket with its own picture. */
const ticket = (tone: Tone, sign: string) =>
  turned(
    -9,
    path('M-46,-28 H46 V-9 A9,9 0 0 0 46,9 V28 H-46 V9 A9,9 0 0 0 -46,-9Z', { fill: shaded(tone) }),
    path('M-39,-21 H39 M-39,21 H39', { stroke: '#fff', 'stroke-width': 2.5, opacity: 0.7, 'stroke-dasharray': '3 5' }),
    path('M24,-17 V17', { stroke: '#fff', 'stroke-width': 3, 'stroke-dasharray': '5 5' }),
    sign,
  );
const sword = (turn: number) =>
  at(
    -10,
    0,
    1,
    turn,
    path('M-4,6 V-20 L0,-26 L4,-20 V6Z', { fill: '#fff' }),
    box(-9, 5, 18, 5, 2, { fill: gold.light }),
    box(-2.5, 9, 5, 10, 2, { fill: gold.main }),
  );

/** Opens a stage of the path. */
export const stageTicket = () => ticket(lilac, sword(42) + sword(-42) + star(33, 0, 13, { fill: '#fff' }));
export const specialTicket = () =>
  ticket(gold, star(-10, 0, 38, { fill: '#fff', stroke: gold.deep, 'stroke-width': 7 }));

/** A lotus of ice, which stands on 0, 30. */
export const iceLotus = () =>
  each(
    [
      [-76, '#8cc4ff'],
      [76, '#8cc4ff'],
      [-46, '#b4dcff'],
      [46, '#b4dcff'],
      [-18, '#dcf2ff'],
      [18, '#dcf2ff'],
      [0, '#ffffff'],
    ],
    ([turn, color]) =>
      at(
        0,
        26,
        1,
        turn,
        path('M0,0 C-17,-16 -14,-44 0,-60 C14,-44 17,-16 0,0Z', {
          fill: down('#ffffff', color),
          stroke: '#78a8f0',
          'stroke-width': 2,
        }),
      ),
  ) + star4(0, -6, 26, '#fff8d0');
export const lotusTicket = () => ticket(tones.sky, at(-10, 2, 0.5, 0, iceLotus()));

/** A torn corner of a card. */
const cardPiece = (tone: Tone, sign: string) =>
  turned(
    -10,
    path('M-32,-42 H10 L6,-24 L20,-12 L12,6 L28,18 L22,40 H-32 Q-38,40 -38,34 V-36 Q-38,-42 -32,-42Z', {
      fill: down('#fff', gold.light, gold.main),
    }),
    path('M-27,-34 H1 L-2,-21 L11,-9 L4,7 L18,20 L14,32 H-30 V-31Z', { fill: shaded(tone) }),
    sign,
  );
export const specialPiece = () => cardPiece(rose, star(-10, 3, 40, { fill: '#fff6cf' }));
export const lotusPiece = () => cardPiece(tones.sky, at(-10, 2, 0.56, 0, iceLotus()));

/** Opens a chain of a sealed card. */
export const sealKey = () =>
  turned(
    38,
    path('M-6,-12 H6 V36 L0,43 L-6,36Z', { fill: shaded(gold) }),
    box(4, 16, 17, 8, 2, { fill: gold.main }),
    box(4, 28, 12, 8, 2, { fill: gold.deep }),
    oval(0, -25, 23, 21, { fill: shaded(gold) }),
    heart(0, -24, 27, { fill: lilac.main, stroke: '#fff', 'stroke-width': 8 }),
    each([-24, 24], (x) => disc(x, -25, 5, { fill: gold.light })),
  );

const HALVES = {
  left: 'M0,42 C-14,30 -48,8 -48,-16 C-48,-34 -34,-43 -22,-43 C-11,-43 -3,-35 0,-27 L7,-12 L-7,4 L6,20Z',
  right: 'M0,42 C14,30 48,8 48,-16 C48,-34 34,-43 22,-43 C11,-43 3,-35 0,-27 L7,-12 L-7,4 L6,20Z',
};
/** Half of a heart of ice. Two of them call a winter card. */
export const winterPiece = (side: keyof typeof HALVES) => {
  const { light, main, deep } = tones.sky;
  const flake = (x: number) =>
    at(
      x,
      -10,
      1,
      12,
      times(3, (index) =>
        line('M0,-15 V15 M-5,-11 L0,-6 L5,-11 M-5,11 L0,6 L5,11', '#fff', 4, { transform: `rotate(${index * 60})` }),
      ),
    );
  return path(HALVES[side], { fill: down('#ffffff', light, main, deep) }) + flake(side === 'left' ? -25 : 26);
};

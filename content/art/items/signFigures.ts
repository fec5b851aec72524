/**
 * The star signs that the icon set draws too plainly: two fishes that swim round each other, and a friendly scorpion.
 */
import { type Tone, tones } from '../../kit/theme/color';
import { rimmed, star } from '../motifs';
import { at, disc, each, group, line, onBothSides, oval, path, round } from '../svg';
import type { Drawing } from './sticker';

const { gold, lilac, pink, rose, sky } = tones;
const INK = '#4f2a5e';
const lit = (tone: Tone) => rimmed(tone, 2.5);

/** It swims to the left. */
const fish = (tone: Tone, fins: Tone) =>
  path('M26,0 C36,-20 48,-22 50,-18 C46,-8 46,8 50,18 C48,22 36,20 26,0Z', lit(fins)) +
  path('M-8,-16 C0,-32 18,-30 20,-24 C16,-20 14,-14 14,-10Z', lit(fins)) +
  path('M-44,2 C-36,-24 6,-28 32,0 C6,26 -34,24 -44,2Z', lit(tone)) +
  line('M-16,-18 C-8,-8 -8,8 -16,18', '#fff', 3, { opacity: 0.8 }) +
  each(
    [
      [0, -5],
      [0, 7],
      [12, 1],
    ],
    ([x, y]) => line(`M${x - 4},${y - 4} q6,4 0,8`, '#fff', 2.5, { opacity: 0.8 }),
  ) +
  oval(-28, -4, 5, 6.5, { fill: INK }) +
  oval(-29.5, -6.5, 2, 2.5, { fill: '#fff' }) +
  oval(-24, 7, 5, 3, { fill: '#ff8fa9', opacity: 0.8 });

/** The second fish is turned around, and turned over as well, so that it does not lie on its back. */
const fishes = () =>
  at(0, -24, 0.92, -8, fish(pink, gold)) + at(0, 25, 0.92, 172, group({ transform: 'scale(1 -1)' }, fish(sky, lilac)));

const scorpion = () => {
  const joint = (x: number, y: number, size: number) => disc(x, y, size, lit(rose));
  const claw =
    line('M18,14 C30,10 34,2 34,-2', rose.line, 11) +
    line('M18,14 C30,10 34,2 34,-2', rose.main, 6) +
    path('M34,0 C22,-8 24,-28 36,-32 C34,-24 36,-20 39,-18 C42,-22 46,-26 48,-30 C54,-16 48,0 34,0Z', lit(pink));
  const legs = line('M18,28 L34,34 M16,36 L30,46', rose.line, 5);
  return (
    joint(10, -2, 11) +
    joint(18, -16, 10) +
    joint(17, -31, 9) +
    joint(6, -41, 8) +
    star(-9, -41, 24, lit(gold), -20) +
    onBothSides(legs + claw) +
    oval(0, 24, 25, 22, { ...lit(rose), fill: round([pink.light, rose.main, rose.deep], 0.4, 0.3, 0.8) }) +
    onBothSides(oval(9, 20, 4.6, 6, { fill: INK }) + oval(7.6, 17.6, 1.8, 2.3, { fill: '#fff' })) +
    onBothSides(oval(16, 28, 4.6, 3, { fill: '#ffd0dc', opacity: 0.9 })) +
    line('M-5,29 Q0,34 5,29', INK, 2.6)
  );
};

export const signFigures: Readonly<Record<string, Drawing>> = { fishes, scorpion };

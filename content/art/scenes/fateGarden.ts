/**
 * The garden of fate: dusk over soft hills, with a clearing of light in the middle for the character who stands there.
 */

import { tones } from '../../kit/theme/color';
import { dice } from '../../models/shape/numbers';
import { heart, star } from '../motifs';
import { backdrop, H, MIDDLE, W } from '../picture';
import { blur, disc, down, group, oval, path, round, times } from '../svg';
import { bush, castle, cloud, flowerBank, lightSpots, sparkles } from './nature';

/** The height of the ground on which the tree stands. */
const GROUND = 930;

const hill = (y: number, rise: number, colors: readonly string[], lean = 0) =>
  path(`M0,${y + lean} C${W * 0.25},${y - rise} ${W * 0.75},${y - rise} ${W},${y - lean} V${H} H0Z`, {
    fill: down(...colors),
  });

export function fateGarden(): string {
  const roll = dice(41);
  return (
    backdrop('#5d55cc', '#8370e2', '#b58cf0', '#eda8e2', '#ffcadb', '#ffe0d6') +
    lightSpots(9, 22, W, 900) +
    disc(MIDDLE, 480, 430, { fill: round(['#fff4dc/.8', '#ffd6ee/.4', '#ffc6ea/0']) }) +
    times(34, () =>
      star(
        roll() * W,
        20 + roll() * 620,
        6 + roll() * 14,
        { fill: roll() < 0.7 ? '#fff6cf' : '#ffd3ea', opacity: 0.9 },
        roll() * 60,
      ),
    ) +
    sparkles(17, 40, W, 700) +
    times(7, () =>
      heart(roll() * W, 120 + roll() * 560, 20 + roll() * 26, { fill: '#fff', opacity: 0.2 }, roll() * 40 - 20),
    ) +
    cloud(90, 250, 120, 0.45) +
    cloud(680, 330, 130, 0.45) +
    cloud(640, 140, 80, 0.35) +
    cloud(60, 560, 110, 0.4) +
    group({ filter: blur(1.4), opacity: 0.85 }, castle(112, 838, 190, tones.lilac), castle(668, 846, 170, tones.pink)) +
    hill(840, 70, ['#e9c6f6', '#c9a6ee'], 20) +
    bush(40, 872, 120, ['#e3b9f0', '#c79bea']) +
    bush(730, 880, 130, ['#e3b9f0', '#c79bea']) +
    hill(GROUND - 20, 70, ['#f6d3f4', '#d5aaf0', '#b58ce4']) +
    oval(MIDDLE, GROUND + 10, 300, 56, { fill: round(['#ffffff/.95', '#fff0fb/.5', '#ffffff/0']) }) +
    flowerBank(5, -20, 190, GROUND + 36, 46) +
    flowerBank(8, W - 190, W + 20, GROUND + 36, 46) +
    hill(GROUND + 110, 46, ['#f1c5f0', '#c796ea', '#9d77d8']) +
    oval(MIDDLE, GROUND + 170, 330, 70, { fill: round(['#ffffff/.55', '#ffffff/0']) })
  );
}

/** The arena of the card game: a round court under the evening sky, with tiers of lights and a magic circle. */
import { tones } from '../../kit/theme/color';
import { dice, pick } from '../../models/shape/numbers';
import { alongCord, around } from '../arranged';
import { star, star4 } from '../motifs';
import { backdrop, H, MIDDLE, W } from '../picture';
import { blur, disc, down, group, line, path, ring, round, times } from '../svg';
import { pennants } from './furniture';
import { sparkles } from './nature';

/** Where the court meets the tiers. */
const GROUND = 640;
const { gold, pink, sky, mint, peach } = tones;

/** A row of the stands: a wide band with a line of small lights, seen from inside. */
function tier(y: number, depth: number, colors: readonly string[], seed: number): string {
  const roll = dice(seed);
  const height = 74;
  const edge = (top: number) => `M-40,${top} Q${MIDDLE},${top + depth} ${W + 40},${top}`;
  return (
    path(`${edge(y)} V${y + height} Q${MIDDLE},${y + height + depth} -40,${y + height}Z`, { fill: down(...colors) }) +
    line(edge(y), '#fff3cf', 5, { opacity: 0.8 }) +
    alongCord([0, y + 34], [W, y + 34], depth / 2, 23, (x, top) => {
      const light = pick([gold, pink, sky, mint, peach], roll);
      return (
        disc(x, top, 17, { fill: round([`${light.light}/.8`, `${light.light}/0`]) }) +
        disc(x, top, 5.5, { fill: '#fffdf2' })
      );
    })
  );
}

/** The circle on the ground, in which the cards meet. */
function circle(): string {
  const light = '#fff6d6';
  return group(
    { transform: `translate(${MIDDLE} ${GROUND + 270}) scale(1 .56)` },
    disc(0, 0, 400, { fill: round(['#fff7df/.75', '#ffd9f1/.4', '#ffd9f1/0']) }),
    ring(0, 0, 330, light, 7, { opacity: 0.75 }),
    ring(0, 0, 300, light, 3, { opacity: 0.6, 'stroke-dasharray': '3 19' }),
    ring(0, 0, 190, light, 5, { opacity: 0.65 }),
    around(0, 0, 8, star(0, -246, 66, { fill: '#fffbe8', opacity: 0.75 })),
    around(0, 0, 2, line('M0,-186 L161,93 H-161Z', light, 4, { opacity: 0.6 })),
  );
}

const beam = (x: number, lean: number, color: string) =>
  path(`M${x - 12},${GROUND - 150} h24 L${x + lean + 90},0 H${x + lean - 90}Z`, {
    fill: down(`${color}/0`, `${color}/.3`, `${color}/.6`),
    filter: blur(8),
  });

export const arena = () =>
  backdrop('#6a63cf', '#9a83e4', '#d3a2ec', '#ffc3de', '#ffd9d2') +
  sparkles(31, 60, W, 420, 10) +
  times(16, (index) => star4(40 + ((index * 173) % W), 30 + ((index * 97) % 330), 14 + (index % 3) * 9, '#fff', 0.8)) +
  beam(130, 150, '#ffe9b0') +
  beam(W - 130, -150, '#ffd0ee') +
  beam(MIDDLE - 60, -210, '#cfe4ff') +
  beam(MIDDLE + 60, 210, '#d9f6e8') +
  tier(GROUND - 236, 130, ['#b79cf0', '#9d82e2'], 3) +
  tier(GROUND - 156, 140, ['#d0aef4', '#b592ea'], 8) +
  tier(GROUND - 76, 150, ['#eac4f6', '#cda7f0'], 14) +
  path(`M0,${GROUND} Q${MIDDLE},${GROUND + 150} ${W},${GROUND} V${H} H0Z`, {
    fill: down('#ffe6ef', '#f3cdf0', '#d6b8f6'),
  }) +
  circle() +
  pennants(0, 66, W, 66, 13, 62) +
  sparkles(5, 24, W, H - GROUND, GROUND + 60);

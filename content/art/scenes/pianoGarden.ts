/** A hill above the clouds, with a path of piano keys. In the game a tree grows on its top. */
import { type Tone, tones } from '../../kit/theme/color';
import { mix } from '../../models/shape/numbers';
import { pale, softShadow, star4 } from '../motifs';
import { H, MIDDLE, W } from '../picture';
import { down, each, line, moved, oval, path, times } from '../svg';
import { bush, castle, cloud, flowerBank, haze, lightSpots, sky, sparkles, sunGlow } from './nature';

const { lilac, pink, rose, gold } = tones;
/** Where the keys start, on top of the hill. */
const TOP = 724;

/** Five wavy lines in the sky, with notes on them. */
function stave(): string {
  const yAt = (x: number, row: number) => 300 + Math.sin(x / 130) * 46 + row * 19 - x * 0.1;
  const wave = (row: number) => `M${times(33, (i) => `${i ? 'L' : ''}${i * 24},${yAt(i * 24, row).toFixed(1)} `)}`;
  const note = (x: number, row: number, tone: Tone, isDouble = false) => {
    const head = oval(0, 0, 17, 12, {
      fill: pale(tone),
      stroke: '#fff',
      'stroke-width': 4,
      transform: 'rotate(-18 0 0)',
    });
    const stem = isDouble ? 'M15,-4 V-62 L67,-72 V-14' : 'M15,-4 V-62 Q36,-50 34,-28';
    return moved(
      x,
      yAt(x, row),
      line(stem, '#fff', 8),
      line(stem, tone.main, 4),
      head,
      isDouble ? moved(52, -10, head) : '',
    );
  };
  return (
    times(5, (row) => line(wave(row), '#fff', 3.4, { opacity: 0.75 })) +
    note(150, 3, pink) +
    note(290, 1, lilac, true) +
    note(470, 2, gold) +
    note(600, 3, rose, true)
  );
}

/** The keys get wider towards the player. */
function keys(): string {
  const count = 17;
  const depth = (i: number) => (i / count) ** 1.7;
  const yAt = (i: number) => mix(TOP, H, depth(i));
  const bend = (i: number) => Math.sin(depth(i) * Math.PI) * 34;
  const half = (i: number) => 40 + depth(i) * 236;
  const quad = (from: number, to: number, left: number, right: number) => {
    const corner = (i: number, share: number) =>
      `${(MIDDLE + bend(i) - half(i) + 2 * half(i) * share).toFixed(1)},${yAt(i).toFixed(1)}`;
    return `M${corner(from, left)} L${corner(from, right)} L${corner(to, right)} L${corner(to, left)}Z`;
  };
  return (
    path(quad(0, count, -0.05, 1.05), softShadow(0.3, 9, '#9a7bd0')) +
    times(count, (i) =>
      path(quad(i, i + 1, 0, 1), { fill: down('#ffffff', '#fdf2ff'), stroke: '#d3bdf0', 'stroke-width': 2.4 }),
    ) +
    times(count, (i) =>
      i % 7 === 2 || i % 7 === 6
        ? ''
        : path(quad(i + 0.68, i + 1.3, 0, 0.52), {
            fill: down('#8e78d6', '#6a55b4'),
            stroke: '#fff',
            'stroke-width': 1.4,
          }),
    )
  );
}

export const pianoGarden = (): string =>
  sky(W, 800) +
  sunGlow(MIDDLE, 560, 420) +
  lightSpots(4, 12, W, 520) +
  cloud(120, 170, 90) +
  cloud(650, 130, 110) +
  cloud(60, 500, 80, 0.7) +
  cloud(720, 470, 84, 0.7) +
  stave() +
  castle(116, 700, 190, lilac, 0.6) +
  castle(664, 690, 170, pink, 0.6) +
  haze(W, 600) +
  path(`M0,770 Q${MIDDLE},640 ${W},770 V${H} H0Z`, { fill: down('#d9f7cf', '#a9e6b4', '#7fd0a4') }) +
  each(
    [
      [44, 800, 60],
      [146, 780, 40],
      [724, 800, 64],
      [612, 778, 42],
    ],
    ([x, y, size]) => bush(x, y, size),
  ) +
  keys() +
  flowerBank(11, -10, 150, 940, 46) +
  flowerBank(5, 640, 790, 950, 46) +
  flowerBank(23, -10, 110, 1130, 66) +
  flowerBank(17, 680, 800, 1140, 66) +
  sparkles(8, 26, W, 620, 60) +
  star4(MIDDLE, 660, 30);

/** Hair is coloured by height, so one picture contains the roots, the shining ring and the light tips. */
import { across, box, down, filled, oval, path } from '../../art/svg';
import type { Drawing } from '../file/pictures';
import { seeded } from '../shape/numbers';

export interface HairColors {
  readonly root: string;
  readonly middle: string;
  readonly tip: string;
  readonly line: string;
  readonly light: string;
  readonly ring: string;
}

const CROWN = 1.6;
const CHIN = 1.3;
const TIPS = 0.72;
/** The height in the picture for a height in the world: the head takes the top half. */
export const hairPlace = (y: number) =>
  y > CHIN
    ? Math.max(((CROWN - y) / (CROWN - CHIN)) * 0.5, 0.01)
    : Math.min(0.5 + ((CHIN - y) / (CHIN - TIPS)) * 0.5, 0.99);

const WIDTH = 512;
const HEIGHT = 1024;
const RING = hairPlace(1.487) * HEIGHT;
/** Even locks use the left half, odd ones the right half, which is a little darker. */
const halves = [0, WIDTH / 2];
/** How many strands each half shows. */
const STRANDS = 13;

export function hairPicture({ root, middle, tip, line, light, ring }: HairColors): Drawing {
  const random = seeded(3);
  // Dark and light strands in turn, pointed at both ends like strands of combed hair.
  const strands = halves.flatMap((left) =>
    Array.from({ length: STRANDS }, (_, i) => {
      const x = left + 14 + ((i + 0.2 + 0.6 * random()) * 228) / STRANDS;
      const half = 3 + random() * 4.5;
      const top = random() * 120;
      const end = HEIGHT - random() * 180;
      const sway = (random() - 0.5) * 22;
      const way = `C${x + sway + half},${top + 260} ${x - sway + half},${end - 300}`;
      const back = `C${x - sway - half},${end - 300} ${x + sway - half},${top + 260}`;
      const isDark = i % 2 === 0;
      return path(`M${x},${top} ${way} ${x},${end} ${back} ${x},${top}Z`, {
        fill: isDark ? line : light,
        opacity: isDark ? 0.27 : 0.6,
      });
    }),
  );
  // Many fine spindles of light, so that the ring follows the strands.
  const glow = down(`${ring}/0`, `${ring}/.75`, `${ring}/.7`, `${ring}/0`);
  const spindles = halves.flatMap((left) =>
    Array.from({ length: 34 }, (_, i) => {
      const wave = Math.sin(i * 0.9 + left) * 10 + Math.sin(i * 2.3) * 7;
      const up = 12 + random() * 22;
      const low = 16 + random() * 32;
      return oval(left + 14 + i * 6.9, RING + wave + (low - up) / 2, 4 + random() * 3, (up + low) / 2, { fill: glow });
    }),
  );
  const side = (x: number, width: number, ...colors: string[]) =>
    box(x, 0, width, HEIGHT, 0, { fill: across(...colors) });
  return {
    width: WIDTH,
    height: HEIGHT,
    pixels: 512,
    body: [
      filled(WIDTH, HEIGHT, down(root, middle, middle, middle, middle, tip, tip, tip)),
      box(WIDTH / 2, 0, WIDTH / 2, HEIGHT, 0, { fill: line, opacity: 0.12 }),
      ...strands,
      ...halves.map((x) => side(x + 88, 80, `${light}/0`, `${light}/.38`, `${light}/0`)),
      ...spindles,
      ...halves.map((x) => side(x, 60, `${line}/.6`, `${line}/0`) + side(x + 196, 60, `${line}/0`, `${line}/.6`)),
    ].join(''),
  };
}

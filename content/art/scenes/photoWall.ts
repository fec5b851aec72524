/** The wall behind the doll in photographs. The photo shows only the middle, about 590 x 577 of its pixels. */
import { type Tone, tones } from '../../kit/theme/color';
import { clamp, dice } from '../../models/shape/numbers';
import { around, staggered } from '../arranged';
import { eyeLights, heart } from '../motifs';
import { box, disc, down, filled, group, oval, path, round, times } from '../svg';
import { flowerBank, sparkles } from './nature';

export const photoWallSize = { width: 768, height: 1280 };
const { width: W, height: H } = photoWallSize;
const MIDDLE = { x: W / 2, y: 640 };

const balloon = (x: number, y: number, size: number, { light, main }: Tone) =>
  oval(x, y, size, size * 1.08, { fill: round(['#ffffff', light, light, main], 0.36, 0.3, 0.8) }) +
  eyeLights(x - size * 0.34, y - size * 0.42, size * 0.55, 0.75);

/** An arch of balloons: two pillars, and a bow over the doll. */
function balloonArch(): string {
  const RADIUS = 262;
  const PILLAR = 380;
  const COUNT = 72;
  const BOW = Math.PI * RADIUS;
  const roll = dice(11);
  const colors = [tones.pink, tones.lilac, tones.pearl, tones.sky, tones.pink, tones.gold];
  return times(COUNT, (i) => {
    const run = (i / (COUNT - 1)) * (2 * PILLAR + BOW) - PILLAR;
    const angle = clamp(run / RADIUS, 0, Math.PI);
    const below = Math.max(-run, run - BOW, 0);
    const away = RADIUS + (roll() - 0.5) * 60;
    const x = MIDDLE.x - Math.cos(angle) * away;
    const y = MIDDLE.y - Math.sin(angle) * away + below;
    return balloon(x, y, 25 + roll() * 20, colors[i % colors.length]!);
  });
}

export const photoWall = () =>
  filled(W, H, down('#d9d0ff', '#eed6fb', '#ffdcec', '#ffe9ee')) +
  group(
    { opacity: 0.34 },
    around(MIDDLE.x, MIDDLE.y, 12, path('M0,0 L-92,-1000 H92Z', { fill: down('#fff', '#fff/.5') })),
  ) +
  staggered(24, 40, 120, 128, 7, 10, (x, y) => heart(x, y, 26, { fill: '#fff', opacity: 0.32 })) +
  disc(MIDDLE.x, MIDDLE.y, 330, { fill: round(['#fffdf4/.95', '#fff4f4/.6', '#ffffff/0']) }) +
  balloonArch() +
  sparkles(19, 34, W, 900, 120) +
  box(0, 1010, W, H - 1010, 0, { fill: down('#f6dcf6', '#e7cdf6') }) +
  flowerBank(5, -10, W + 10, 1016, 70);

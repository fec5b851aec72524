/** The stage on which champions are honoured. It hangs from the top edge, so that they stand in front of its arch. */
import { tones } from '../../kit/theme/color';
import { onArch, staggered } from '../arranged';
import { pale, star4 } from '../motifs';
import { backdrop, H, MIDDLE, W } from '../picture';
import { blur, box, clipped, down, each, group, onBothSides, oval, path, round, times } from '../svg';
import { curtain, joints, lamp, swag } from './furniture';
import { confetti, sparkles } from './nature';

const ARCH = { y: 330, radius: 262 };
const FLOOR = 520;
const VELVET = { light: '#ffc4dc', main: '#fb9fc6', deep: '#ea7db0', line: '#b43a78' };

const archShape = (radius: number) =>
  `M${MIDDLE - radius},${FLOOR} V${ARCH.y} A${radius},${radius} 0 0 1 ${MIDDLE + radius},${ARCH.y} V${FLOOR}Z`;

function arch(): string {
  const { y, radius } = ARCH;
  const beam = (index: number) =>
    path('M0,0 L-46,-520 L46,-520Z', {
      transform: `translate(${MIDDLE} ${FLOOR - 40}) rotate(${-96 + index * 16})`,
      fill: down('#fff8d8/0', '#fff4c8/.55'),
    });
  return (
    path(archShape(radius), { fill: pale(tones.gold), stroke: tones.gold.line, 'stroke-width': 2.5 }) +
    path(archShape(radius - 18), { fill: down('#8f7be6', '#b994ee', '#f2a9da') }) +
    clipped(
      path(archShape(radius - 20)),
      oval(MIDDLE, FLOOR - 100, 300, 270, { fill: round(['#fff3d0/.95', '#ffc9e6/.5', '#ffc9e6/0']) }),
      times(13, beam),
      sparkles(19, 44, W, 420, 60),
    ) +
    onArch(MIDDLE, y, radius - 9, radius - 9, 17, (lampX, lampY) => lamp(lampX, lampY, 9)) +
    each([-1, 1], (side) => times(3, (index) => lamp(MIDDLE + side * (radius - 9), y + 46 + index * 46, 9)))
  );
}

const CONFETTI = [tones.pink.main, tones.gold.main, tones.sky.main, tones.mint.main, '#fff'];

export function gala(): string {
  const drape = curtain(
    [
      [0, 208],
      [430, 104],
      [FLOOR + 20, 128],
    ],
    6,
    VELVET,
  );
  const spot = (x: number, lean: number) =>
    path(`M${x - 10},0 H${x + 10} L${x + lean + 120},${FLOOR} H${x + lean - 120}Z`, {
      fill: down('#fffdf0/.6', '#fff6e4/.2', '#fff/0'),
      filter: blur(5),
    });
  return (
    backdrop('#cfc0fb', '#e6cdf6', '#fbd9ec') +
    staggered(34, 60, 100, 88, 8, 6, (x, y) => star4(x, y, 20, '#fff', 0.5)) +
    arch() +
    box(0, FLOOR, W, H - FLOOR, 0, { fill: down('#f5d2ee', '#dcc6f8', '#c9b6f6') }) +
    box(0, FLOOR - 8, W, 14, 0, { fill: down('#ffffff', '#f8e2f6') }) +
    joints(FLOOR + 6, 9, { back: 90, front: 190 }, { 'stroke-width': 2.5, opacity: 0.5 }) +
    group({ opacity: 0.8 }, confetti(CONFETTI, 77, 70, W, H - FLOOR, FLOOR + 30)) +
    onBothSides(drape, W) +
    swag(W, -6, 5, 54, VELVET) +
    spot(170, 170) +
    spot(W - 170, -170)
  );
}

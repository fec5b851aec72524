/**
 * The hall of a ball: tall windows with the night behind them, a chandelier, curtains, and a floor with a glowing magic
 * circle. Dancers stand in the circle.
 */

import { type Tone, tones } from '../../kit/theme/color';
import { dice } from '../../models/shape/numbers';
import { staggered } from '../arranged';
import { shaded, star4 } from '../motifs';
import { backdrop, H, MIDDLE, W } from '../picture';
import { eightPointed } from '../polygons';
import {
  at,
  blur,
  box,
  clipped,
  disc,
  down,
  each,
  group,
  line,
  onBothSides,
  oval,
  path,
  ring,
  round,
  times,
} from '../svg';
import { curtain, joints, pleats, swag } from './furniture';
import { sparkles } from './nature';

/** Where the wall meets the floor, and where the dancers stand. */
const FLOOR = 800;
const CIRCLE = { y: 978, rx: 268, ry: 68 };

interface BallroomLook {
  /** The wall, from the ceiling to the floor. */
  readonly wall: readonly [string, string, string];
  /** The night behind the windows. */
  readonly night: readonly [string, string, string];
  readonly floor: readonly [string, string, string];
  readonly cloth: Tone;
}

const GOLD = { fill: shaded(tones.gold), stroke: '#c98a3a', 'stroke-width': 2 };

const arch = (x: number, top: number, width: number, bottom: number) =>
  `M${x - width / 2},${bottom} V${top + width / 2} A${width / 2},${width / 2} 0 0 1 ${x + width / 2},${top + width / 2} V${bottom}Z`;

function archWindow(look: BallroomLook, x: number, top: number, width: number): string {
  const bottom = FLOOR - 44;
  const roll = dice(x + 7);
  const bar = { stroke: '#fff3cf', 'stroke-width': 5, fill: 'none' };
  return (
    path(arch(x, top - 16, width + 32, bottom + 8), GOLD) +
    path(arch(x, top - 7, width + 14, bottom + 4), { fill: '#fff6e0' }) +
    path(arch(x, top, width, bottom), { fill: down(...look.night) }) +
    clipped(
      path(arch(x, top, width, bottom)),
      times(36, () => {
        const size = 0.9 + roll() * 1.9;
        return disc(x + (roll() - 0.5) * width, top + roll() * 420, size, {
          fill: '#fff',
          opacity: 0.4 + roll() * 0.6,
        });
      }),
      times(4, () => star4(x + (roll() - 0.5) * width * 0.8, top + 40 + roll() * 300, 14 + roll() * 14, '#fff', 0.9)),
      oval(x, bottom + 10, width * 0.8, 150, { fill: round(['#ffd9ea/.95', '#ffd9ea/0']) }),
    ) +
    path(`M${x},${top} V${bottom} M${x - width / 2},${top + width / 2} H${x + width / 2}`, bar) +
    path(`M${x - width / 2},${top + width / 2 + 210} H${x + width / 2}`, bar)
  );
}

const pillar = (x: number) =>
  box(x - 21, 150, 42, FLOOR - 150, 8, { fill: down('#ffffff', '#f6ebff', '#ead8f8') }) +
  times(3, (i) => box(x - 12 + i * 10, 200, 3, FLOOR - 250, 1.5, { fill: '#c9aee6', opacity: 0.5 })) +
  box(x - 32, 138, 64, 22, 9, GOLD) +
  box(x - 28, 166, 56, 12, 6, GOLD) +
  box(x - 32, FLOOR - 40, 64, 30, 8, GOLD);

/** A lamp of many candles with drops of glass. */
function chandelier(): string {
  const candle = (cx: number, cy: number) =>
    disc(cx, cy - 26, 30, { fill: round(['#fff6c8/.9', '#ffe79a/0']) }) +
    box(cx - 4.5, cy - 18, 9, 24, 3, { fill: '#fffdf4' }) +
    path(
      `M${cx},${cy - 38} C${cx + 8},${cy - 26} ${cx + 6},${cy - 18} ${cx},${cy - 18} C${cx - 6},${cy - 18} ${cx - 8},${cy - 26} ${cx},${cy - 38}Z`,
      { fill: down('#fffbe0', '#ffd25c', '#ff9f4a') },
    ) +
    box(cx - 10, cy + 4, 20, 7, 3.5, GOLD);
  const drop = (cx: number, cy: number, length: number) =>
    path(`M${cx},${cy} v${length}`, { stroke: '#fff', 'stroke-width': 1.5, opacity: 0.8 }) +
    path('M0,-9 L5,2 L0,11 L-5,2Z', {
      fill: down('#ffffff', '#cfe4ff', '#e8c8ff'),
      transform: `translate(${cx} ${cy + length + 8})`,
    });
  const tier = (radius: number, cy: number, candles: number) => {
    const arm = `M${-radius},${cy} Q0,${cy + 44} ${radius},${cy}`;
    return (
      times(candles, (i) =>
        drop(
          -radius + (2 * radius * (i + 0.5)) / candles,
          cy + 14 + 14 * Math.sin(((i + 0.5) / candles) * Math.PI),
          12,
        ),
      ) +
      line(arm, '#c98a3a', 11) +
      line(arm, tones.gold.main, 7) +
      times(candles, (i) => {
        const share = i / (candles - 1);
        return candle(-radius + 2 * radius * share, cy - 10 + 22 * Math.sin(share * Math.PI));
      })
    );
  };
  return at(
    MIDDLE,
    262,
    0.92,
    0,
    oval(0, 40, 330, 230, { fill: round(['#fff6d8/.85', '#ffe9c8/.3', '#ffe9c8/0']) }),
    path('M0,-170 V-60', { stroke: tones.gold.deep, 'stroke-width': 6 }),
    oval(0, -52, 16, 20, GOLD),
    tier(74, -22, 5),
    path('M0,-30 V70', { stroke: tones.gold.deep, 'stroke-width': 9 }),
    tier(138, 44, 7),
    disc(0, 82, 17, GOLD),
    drop(0, 96, 14),
  );
}

/** Rings, a star and small stars: what the magic circle looks like on the floor. */
function magicCircle(): string {
  const { y, rx, ry } = CIRCLE;
  const light = '#fffdf0';
  return (
    oval(MIDDLE, y, rx * 1.35, ry * 1.5, { fill: round(['#fff8e0/.95', '#ffe1f4/.5', '#ffe1f4/0']) }) +
    group(
      { transform: `translate(${MIDDLE} ${y}) scale(1 ${ry / rx})` },
      ring(0, 0, rx, light, 9, { opacity: 0.9 }),
      ring(0, 0, rx * 0.88, light, 4, { opacity: 0.8 }),
      ring(0, 0, rx * 0.94, light, 10, { opacity: 0.5, 'stroke-dasharray': '3 21' }),
      line(eightPointed(rx * 0.8), light, 5, { opacity: 0.75 }),
      ring(0, 0, rx * 0.42, light, 4, { opacity: 0.7 }),
    )
  );
}

export function ballroom(look: BallroomLook): string {
  const { wall, floor, cloth } = look;
  const drape = curtain(
    [
      [0, 150],
      [520, 78],
      [FLOOR + 70, 108],
    ],
    6,
    cloth,
  );
  return (
    backdrop(...wall) +
    staggered(20, 190, 104, 122, 8, 5, (x, y) => star4(x, y, 18, '#fff', 0.35)) +
    archWindow(look, MIDDLE - 232, 300, 150) +
    archWindow(look, MIDDLE + 232, 300, 150) +
    archWindow(look, MIDDLE, 206, 250) +
    each([MIDDLE - 142, MIDDLE + 142], pillar) +
    box(0, 92, W, 42, 0, { fill: down('#fffaf0', '#f6e3fb') }) +
    box(0, 128, W, 9, 0, GOLD) +
    box(0, FLOOR, W, H - FLOOR, 0, { fill: down(...floor) }) +
    // The reflection of the windows in the floor.
    group(
      { filter: blur(16), opacity: 0.5 },
      each([MIDDLE - 232, MIDDLE, MIDDLE + 232], (x) =>
        box(x - 58, FLOOR + 6, 116, 190, 40, { fill: down('#fff', '#fff/0') }),
      ),
    ) +
    joints(FLOOR, 11, { back: 74, front: 196 }, { 'stroke-width': 2.5, opacity: 0.4 }) +
    each([FLOOR + 46, FLOOR + 128, FLOOR + 268], (y) => box(0, y, W, 2.5, 0, { fill: '#fff', opacity: 0.4 })) +
    box(0, FLOOR - 14, W, 16, 0, { fill: down('#ffffff', '#f8e2f6') }) +
    magicCircle() +
    onBothSides(drape, W) +
    pleats(W, 66, cloth) +
    swag(W, 60, 5, 50, cloth) +
    chandelier() +
    sparkles(23, 30, W, 760, 110)
  );
}

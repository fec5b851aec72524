/** The ballroom of the new year: lanterns hang under the vault, and rockets rise behind the round window. */
import * as draw from '../../films/backdrops/drawings';
import { tones } from '../../kit/theme/color';
import { TURN } from '../../models/shape/numbers';
import { around, onOval, staggered } from '../arranged';
import { flower, shaded, star4 } from '../motifs';
import { H, MIDDLE, W } from '../picture';
import {
  type Attributes,
  at,
  box,
  clipped,
  contour,
  disc,
  down,
  filled,
  group,
  line,
  onBothSides,
  oval,
  path,
  round,
  times,
} from '../svg';
import { curtain, joints, swag } from './furniture';
import { sparkles } from './nature';

/** The edge between wall and floor, and where the dancers stand. */
const FLOOR = 868;
const DANCERS = 996;
const WINDOW = { y: 470, radius: 262 };
const VELVET = { light: '#ffb8c8', main: '#f58aa6', deep: '#d9658a', line: '#a02453' };

function rocket(x: number, y: number, size: number, tone: string): string {
  const rays = 16;
  return (
    draw.light(x, y, size * 1.2, tone) +
    times(rays, (index) => {
      const angle = (index / rays) * TURN;
      const cos = Math.cos(angle);
      const sin = Math.sin(angle);
      const reach = size * (index % 2 ? 1 : 0.72);
      return (
        line(`M${x + cos * size * 0.2},${y + sin * size * 0.2} L${x + cos * reach},${y + sin * reach}`, tone, 4) +
        star4(x + cos * reach * 1.12, y + sin * reach * 1.12, size * 0.16)
      );
    })
  );
}

function moonWindow(): string {
  const { y, radius } = WINDOW;
  return (
    disc(MIDDLE, y, radius + 70, { fill: round(['#fff3d0/.9', '#ffe0c8/.5', '#ffe0c8/0']) }) +
    disc(MIDDLE, y, radius, { fill: shaded(tones.gold) }) +
    clipped(
      disc(MIDDLE, y, radius - 14),
      box(0, y - radius, W, radius * 2, 0, { fill: down('#5a52b8', '#8c74d4', '#e0a4d4', '#ffd4c4') }),
      sparkles(31, 30, W, 420, y - radius),
      rocket(MIDDLE - 112, y - 96, 82, '#ffd27c') +
        rocket(MIDDLE + 118, y - 120, 66, '#ff9cc4') +
        rocket(MIDDLE + 20, y - 176, 48, '#a8e4ff') +
        rocket(MIDDLE + 178, y + 10, 44, '#ffe8a0'),
      at(MIDDLE - 160, y + 262, 1.5, 0, draw.pagoda('#ffe6cc', '#a0609c')),
      at(MIDDLE + 150, y + 262, 1.8, 0, draw.pagoda('#ffe6cc', '#a0609c')),
    ) +
    // The lattice is very faint; otherwise it would cover the rockets.
    around(MIDDLE, y, 8, path(`M0,${-radius + 12} V${-radius + 62}`, { stroke: '#ffe9b0', 'stroke-width': 8 }))
  );
}

const lantern = (x: number, drop: number, size: number) =>
  path(`M${x},0 V${drop}`, { stroke: tones.gold.deep, 'stroke-width': 3 }) +
  draw.light(x, drop + size * 0.5, size * 1.5, '#ffcf9c') +
  draw.paperLantern(x, drop + size * 0.5, size);

function floor(): string {
  const medallion = (share: number, attributes: Attributes) =>
    oval(MIDDLE, DANCERS, 330 * share, 92 * share, attributes);
  return (
    box(0, FLOOR, W, H - FLOOR, 0, { fill: down('#ffe2d0', '#fbc8cc', '#e8a8cc') }) +
    joints(FLOOR, 13, { back: 80, front: 190 }, { 'stroke-width': 2.5, opacity: 0.4 }) +
    box(0, FLOOR - 10, W, 16, 0, { fill: down('#fff6dc', '#ffd88c') }) +
    medallion(1.12, { fill: round(['#fff8dc/.95', '#fff0d0/.6', '#fff/0']) }) +
    medallion(0.94, contour(tones.gold.main, 7)) +
    medallion(0.86, contour('#fff', 3)) +
    onOval(MIDDLE, DANCERS, 236, 66, 12, (x, y) =>
      group({ transform: `translate(${x} ${y}) scale(1 .42)` }, flower(0, 0, 21, 0, tones.rose)),
    )
  );
}

export function newYearBall(): string {
  const drape = curtain(
    [
      [0, 190],
      [420, 96],
      [FLOOR + 12, 120],
    ],
    6,
    VELVET,
  );
  return (
    filled(W, FLOOR, down('#f08ca8', '#f8a8b4', '#ffd0c4')) +
    staggered(0, 70, 96, 140, 9, 6, (x, y) => flower(x, y, 17, 0, tones.peach)) +
    moonWindow() +
    floor() +
    onBothSides(drape, W) +
    swag(W, -6, 5, 60, VELVET) +
    lantern(176, 190, 74) +
    lantern(592, 190, 74) +
    lantern(286, 120, 52) +
    lantern(482, 120, 52) +
    sparkles(57, 34, W, 800, 60)
  );
}

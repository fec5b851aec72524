/** A little stage on which the doll shows an outfit. */
import { screen } from '../../kit/theme/metrics';
import { heart } from '../motifs';
import { blur, box, down, oval, path, round, times } from '../svg';
import { curtain, swag } from './furniture';
import { sparkles } from './nature';

const W = screen.maxWidth;
const H = screen.maxHeight;
const MIDDLE = W / 2;
const FLOOR = 860;

export function showcase(): string {
  const cloth = { light: '#ffd9ea', main: '#fcc3dd', deep: '#f3a3c9', line: '#b43a78' };
  const drape = curtain(
    [
      [0, 214],
      [620, 128],
      [FLOOR + 16, 150],
    ],
    5,
    cloth,
  );
  const beam = (x: number, lean: number) =>
    path(`M${x - 16},0 H${x + 16} L${x + lean + 150},${FLOOR + 70} H${x + lean - 150}Z`, {
      fill: down('#fffdf0/.5', '#fff6e4/.16', '#fff/0'),
      filter: blur(5),
    });
  const step = (y: number, radius: number, height: number) =>
    path(
      `M${MIDDLE - radius},${y} v${height} A${radius},${radius * 0.26} 0 0 0 ${MIDDLE + radius},${y + height} v${-height}Z`,
      {
        fill: down('#fff5fb', '#f6d6ea'),
      },
    ) + oval(MIDDLE, y, radius, radius * 0.26, { fill: round(['#ffffff', '#fff1f8', '#fde0ee']) });
  return (
    box(0, 0, W, H, 0, { fill: down('#d5d3ff', '#e6d3fb', '#fbdcef') }) +
    times(60, (i) => {
      const row = Math.floor(i / 6);
      return heart((i % 6) * 128 + (row % 2 ? 112 : 48), 40 + row * 92, 18, { fill: '#fff', opacity: 0.36 });
    }) +
    oval(MIDDLE, 470, 330, 430, { fill: round(['#fffdf6/.9', '#fff2fa/.45', '#fff/0']) }) +
    box(0, FLOOR - 40, W, H, 0, { fill: down('#e5d3f8', '#d6c3f4') }) +
    box(0, FLOOR - 52, W, 14, 0, { fill: down('#ffffff', '#f3e6fd') }) +
    drape +
    `<g transform="translate(${W} 0) scale(-1 1)">${drape}</g>` +
    swag(W, -6, 5, 58, cloth) +
    oval(MIDDLE, FLOOR + 150, 350, 92, { fill: '#8a62c9', opacity: 0.22, filter: blur(12) }) +
    step(FLOOR + 92, 320, 34) +
    step(FLOOR + 50, 252, 34) +
    beam(150, 190) +
    beam(W - 150, -190) +
    sparkles(29, 34, W, 820, 90)
  );
}

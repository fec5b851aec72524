/** The blind boxes: the room in which they stand, and the magic circle that opens them. */
import { tones } from '../../kit/theme/color';
import { onOval } from '../arranged';
import { heart, star, star4 } from '../motifs';
import { backdrop, FULL_SCREEN, H, MIDDLE, type Picture, W } from '../picture';
import { pennants } from '../scenes/furniture';
import { cloud, lightSpots, sparkles } from '../scenes/nature';
import { across, blur, box, contour, disc, down, group, moved, oval, path, round } from '../svg';

const { gold } = tones;
const pathOf = (name: string) => `res/ui/pnl_manghe/${name}`;

/** A sky of sweets with bunting at its top. */
const background: Picture = {
  path: pathOf('bg.jpg'),
  ...FULL_SCREEN,
  isSoft: true,
  draw: () =>
    backdrop('#a78bf0', '#d3b4f8', '#f7c9ea', '#ffe3ec') +
    oval(MIDDLE, H * 0.56, W * 0.62, H * 0.36, { fill: round(['#fff/.75', '#fff4fb/.35', '#fff/0']) }) +
    lightSpots(4, 26, W, H) +
    sparkles(9, 50, W, H * 0.8) +
    cloud(W * 0.08, H - 90, 190, 0.9) +
    cloud(MIDDLE, H - 50, 240, 0.95) +
    cloud(W * 0.94, H - 100, 200, 0.9) +
    group({ opacity: 0.8 }, pennants(0, 40, W, 40, 18, 70)),
};

const SIZE = 440;
/** Rings, a star of six and small signs, all of light. */
const circle: Picture = {
  path: pathOf('circle.png'),
  width: SIZE,
  height: SIZE,
  draw: () => {
    const line = contour('#fff6cf', 3);
    const triangle = (turn: number) => path('M0,-158 L137,79 L-137,79Z', { ...line, transform: `rotate(${turn})` });
    const lines =
      disc(0, 0, 206, { ...line, 'stroke-width': 5 }) +
      disc(0, 0, 192, { ...line, 'stroke-width': 2 }) +
      disc(0, 0, 158, line) +
      triangle(0) +
      triangle(180) +
      onOval(0, 0, 175, 175, 12, (x, y, i) =>
        i % 2 ? heart(x, y, 22, { fill: '#ffd0e6' }, i * 30 + 90) : star4(x, y, 30),
      );
    return moved(
      SIZE / 2,
      SIZE / 2,
      // Light shows only on something darker, and the party behind it is bright.
      disc(0, 0, 215, { fill: round(['#7a55d8/.26', '#7a55d8/.4', '#6a48cc/.66', '#6a48cc/.8', '#8a66e0/0']) }),
      group({ filter: blur(6), opacity: 0.9 }, lines),
      lines,
    );
  },
};

const point: Picture = {
  path: pathOf('point.png'),
  width: 60,
  height: 60,
  draw: () =>
    disc(30, 30, 29, { fill: round(['#fff/.9', '#ffe79a/.6', '#ffc94d/0']) }) +
    star(30, 31, 40, { fill: down('#fff', gold.light, gold.main), stroke: '#fff', 'stroke-width': 9 }),
};
/** The ends stay round, however long the line is. */
const line: Picture = {
  path: pathOf('line.png'),
  width: 30,
  height: 60,
  grid: [18, 0, 18, 0],
  draw: () =>
    box(3, 3, 24, 54, 12, { fill: across('#ffd76e/0', '#ffd76e/.7', '#ffd76e/0') }) +
    box(10, 10, 10, 40, 5, { fill: '#fffbe6' }),
};

export default [background, circle, point, line] satisfies Picture[];

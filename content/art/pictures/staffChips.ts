/** Two staves that are won in four chips: the shape of the whole, and each chip in its place in it. */
import type { Point } from '../../../src/tables/types';
import { type Tone, tones } from '../../kit/theme/color';
import { cloud, jade } from '../../models/designs/staves/ruyi';
import { flames, sunFace } from '../../models/designs/staves/sunScales';
import { ART } from '../../models/sewing/magicStaff';
import { stickerFilter } from '../items/sticker';
import type { Picture } from '../picture';
import { at, box, clipped, disc, down, group, line, moved, path } from '../svg';

const SIZE = 260;
const HALF = 60;
const corners = [
  [-HALF, -HALF],
  [0, -HALF],
  [-HALF, 0],
  [0, 0],
] as const;

const cut = ([x, y]: Point, drawing: string) => clipped(path(`M${x},${y}h${HALF}v${HALF}h${-HALF}z`), drawing);

const picture = (name: string, draw: () => string): Picture => ({
  path: `res/ui/pnl_class_room/reward/icon_${name}.png`,
  width: SIZE,
  height: SIZE,
  draw: () => at(SIZE / 2, SIZE / 2, SIZE / 128, 0, draw()),
});

/** The pictures of one staff. The list names the whole staff first, then its chips. */
const staff = ([whole, ...chips]: readonly string[], draw: () => string): Picture[] => [
  picture(whole!, () => group({ opacity: 0.28, filter: stickerFilter() }, draw())),
  ...chips.map((name, place) => picture(name, () => group({ filter: stickerFilter() }, cut(corners[place]!, draw())))),
];

/** The outline around a staff's head of this size. */
const outlineOf = (outline: readonly Point[], size: number) =>
  `M${outline.map(([x, y]) => `${x * size},${-y * size}`).join('L')}Z`;
/** What the head of the staff shows, in a square around the middle. */
const face = (art: string, size: number) => at(-size, -size, (2 * size) / ART, 0, art);
const shaft = ({ light, main, line }: Tone) =>
  box(-5, 20, 10, 39, 5, { fill: down(light, main), stroke: line, 'stroke-width': 2 });
const { gold, mint, rose } = tones;

const sun = () =>
  shaft(rose) +
  moved(
    0,
    -10,
    path(outlineOf(flames, 48), { fill: down('#fff0b0', gold.main, '#f0a63c'), stroke: gold.line, 'stroke-width': 2 }),
    clipped(disc(0, 0, 30), face(sunFace, 30)),
  );
const ruyi = () =>
  shaft(mint) +
  moved(0, -10, clipped(path(outlineOf(cloud, 46)), face(jade, 46)), line(outlineOf(cloud, 46), gold.main, 4));

export default [...staff(['06', '09', '10', '08', '07'], sun), ...staff(['01', '04', '05', '03', '02'], ruyi)];

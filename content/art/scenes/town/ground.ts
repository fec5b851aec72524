/**
 * The land of the little town: from the dark hill at the top to the sea at the bottom, with one road through it all.
 */
import { tones } from '../../../kit/theme/color';
import { dice, mix } from '../../../models/shape/numbers';
import { edged, flower, rich, star, star4 } from '../../motifs';
import { backdrop, H, MIDDLE, W } from '../../picture';
import { blur, box, down, each, group, line, oval, path, round, times } from '../../svg';
import { bush, castle, cloud, sparkles, sunGlow } from '../nature';
import { ball } from './masonry';
import { FOOT, HOUSE_SIZE, TOWN } from './plan';

const { gold, lilac, peach, pink, rose } = tones;

/** Where the steps of a house end. */
const doorOf = ({ x, y }: (typeof TOWN)[number]) =>
  [MIDDLE + x, H / 2 + y + FOOT.y - HOUSE_SIZE.height / 2 + 8] as const;

/** The top edge of a hill: heights at regular distances, from the left edge to the right one. */
function ridge(heights: readonly number[]): string {
  const step = W / (heights.length - 1);
  const curves = heights.slice(1).map((y, i) => {
    const x = (i + 1) * step;
    return `C${x - step / 2},${heights[i]} ${x - step / 2},${y} ${x},${y}`;
  });
  return `M0,${heights[0]} ${curves.join(' ')}`;
}
/** A hill with a light edge, down to the bottom of the picture. */
const hill = (heights: readonly number[], ...colors: string[]) =>
  path(`${ridge(heights)} V${H} H0Z`, { fill: down(...colors) }) + line(ridge(heights), '#fff', 5, { opacity: 0.55 });

const roundTree = (x: number, y: number, size: number, colors?: string[]) =>
  box(x - size * 0.07, y - size * 0.3, size * 0.14, size * 0.34, 3, { fill: '#d59a74' }) +
  bush(x, y - size * 0.55, size * 0.66, colors);
const fir = (x: number, y: number, size: number, light: string, deep: string) =>
  box(x - 3, y - 8, 6, 10, 2, { fill: '#b98a9f' }) +
  each([0, 0.26, 0.5], (lift) =>
    path(
      `M${x - size * (0.34 - lift * 0.26)},${y - 6 - size * lift} Q${x},${y + 2 - size * lift} ${x + size * (0.34 - lift * 0.26)},${y - 6 - size * lift} L${x},${y - size * (0.52 + lift)}Z`,
      { fill: down(light, deep) },
    ),
  );

/** The houses on land, from the top of the town to the beach. */
const BY_THE_ROAD = ['House_WGL', 'House_TTB', 'House_KC', 'House_TGZ', 'House_WHP'];

/** The road runs from door to door, and ends at the water. */
function road(): string {
  const doors = BY_THE_ROAD.map((id) => doorOf(TOWN.find((house) => house.id === id)!));
  const points = [...doors, [MIDDLE + 20, H / 2 + 270]];
  const way = points.slice(1).map(([x, y], i) => {
    const [x0, y0] = points[i]!;
    const middle = (y0 + y) / 2;
    return `C${x0 + (x - x0) * 0.1},${middle + 14} ${x - (x - x0) * 0.1},${middle - 14} ${x},${y}`;
  });
  const d = `M${points[0]} ${way.join(' ')}`;
  return (
    line(d, '#a98ad0', 40, { opacity: 0.2, transform: 'translate(0 5)' }) +
    line(d, '#fff', 40) +
    line(d, '#ffeccf', 31) +
    line(d, '#f6d3ab', 17, { 'stroke-dasharray': '1 27', opacity: 0.9 })
  );
}

function waves(from: number, to: number, seed: number): string {
  const roll = dice(seed);
  return times(26, () => {
    const x = roll() * W;
    const y = mix(from, to, roll());
    const size = 12 + roll() * 18;
    return line(`M${x},${y} q${size / 2},-7 ${size},0 t${size},0`, '#fff', 3, { opacity: 0.4 + roll() * 0.4 });
  });
}

const meadow = (seed: number, count: number, top: number, height: number) => {
  const roll = dice(seed);
  const petals = [undefined, pink, lilac, undefined, rose];
  return times(count, (i) => flower(roll() * W, top + roll() * height, 9 + roll() * 8, roll() * 72, petals[i % 5]));
};

/** A small boat, which stands on the water at 0, 0. */
export const sail = () =>
  path('M0,-6 V-58 C22,-44 30,-24 28,-8Z', { fill: down('#fff', '#ffd9e8') }) +
  path('M-4,-8 V-48 C-18,-36 -24,-22 -24,-8Z', { fill: down('#fff', '#ffe9c2') }) +
  path('M-32,-4 H34 C30,10 20,14 2,14 C-16,14 -28,8 -32,-4Z', { fill: rich(peach) }) +
  path('M-28,0 H30', { stroke: '#fff', 'stroke-width': 3, opacity: 0.8 });

/** A bright place behind each house, so that it stands out. */
const places = () =>
  each(TOWN.map(doorOf), ([x, y]) => oval(x, y - 66, 150, 120, { fill: round(['#fff/.7', '#fff/.3', '#fff/0']) }));

export function townGround(): string {
  // The heights below are those of a picture that is 1280 high. The middle of the town is always in the middle.
  const y = (value: number) => value + (H - 1280) / 2;
  const heights = (...values: number[]) => values.map(y);
  const sea = `${ridge(heights(856, 862, 884, 934, 914, 900))} V${H} H0Z`;
  return (
    backdrop('#8f9cf4', '#b6adfa', '#e5c0f3', '#ffd6e4') +
    sunGlow(180, y(250), 260) +
    group({ opacity: 0.55 }, castle(384, y(214), 120, lilac), castle(316, y(222), 70, pink)) +
    sparkles(11, 46, W, y(280)) +
    each(
      [
        [30, 176, 60, 0.7],
        [720, 60, 70, 0.7],
        [470, 190, 52, 0.6],
        [250, 92, 60, 0.6],
      ],
      ([x, top, size, opacity]) => cloud(x, y(top), size, opacity),
    ) +
    hill(heights(262, 232, 246, 214, 196, 226), '#cdbcf7', '#bfa9f2') +
    each([470, 498, 652, 688, 712, 744, 30], (x) =>
      fir(x, y(262 + ((x * 7) % 23)), 46 + (x % 3) * 8, '#d8ccff', '#9c86e0'),
    ) +
    hill(heights(300, 330, 368, 402, 410, 372), '#d3f3c9', '#b3e6ba') +
    each(
      [
        [24, 322, 66],
        [70, 346, 84],
        [376, 384, 58],
        [36, 410, 92],
      ],
      ([x, top, size]) => roundTree(x, y(top), size),
    ) +
    hill(heights(540, 552, 520, 478, 462, 470), '#e3f9cc', '#c3edb9') +
    each(
      [
        [716, 486, 84],
        [754, 520, 70],
        [400, 512, 50],
      ],
      ([x, top, size]) => roundTree(x, y(top), size, ['#ffd3e4', '#ff9fc4']),
    ) +
    hill(heights(566, 560, 584, 640, 690, 670), '#fff4fa', '#ffdcec', '#ffe9d6') +
    each([28, 62, 14, 330, 360], (x) => fir(x, y(604 + ((x * 5) % 37)), 58, '#ffffff', '#f7b6d3')) +
    each(
      [
        [96, 770, pink],
        [44, 738, gold],
        [350, 668, lilac],
      ],
      ([x, top, tone]) => ball(x, y(top), 9, tone),
    ) +
    hill(heights(800, 806, 790, 742, 716, 730), '#fff6d9', '#fbe3b1') +
    road() +
    path(sea, { fill: '#fff', opacity: 0.75, transform: 'translate(0 -9)' }) +
    path(sea, { fill: down('#b9ecf7', '#8ed3f4', '#7db9f2', '#8fa6f0') }) +
    waves(y(900), H, 5) +
    each(
      [
        [470, 812, 18, 20],
        [320, 836, 15, -14],
        [716, 880, 20, 8],
      ],
      ([x, top, size, turn]) => star(x, y(top), size, { fill: peach.main, ...edged(peach, 8) }, turn),
    ) +
    meadow(3, 22, y(420), 90) +
    meadow(8, 16, y(560), 60) +
    places() +
    each(
      [
        [0, 1190, 130],
        [W, 1180, 120],
        [300, 1250, 150],
        [560, 1240, 130],
      ],
      ([x, top, size]) => cloud(x, y(top), size),
    ) +
    group(
      { filter: blur(1) },
      times(9, (i) => star4(60 + i * 82, y(960 + ((i * 67) % 260)), 16, '#fff', 0.8)),
    )
  );
}

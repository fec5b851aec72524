/** The places of the fire and the water trial. */
import * as draw from '../../films/backdrops/drawings';
import { tones } from '../../kit/theme/color';
import { rimmed } from '../motifs';
import { at, box, disc, down, each, group, moved, oval, path, round, times } from '../svg';
import { place } from './sealPlaces';

const { gold, lilac, peach, pink, rose } = tones;

/** A temple on a warm mountain, where lilies of fire grow. */
export function fireTemple(): string {
  const mountain = (x: number, width: number, height: number, ...colors: string[]) =>
    path(
      `M${x - width},10 C${x - width * 0.5},-20 ${x - width * 0.2},${-height} ${x},${-height} C${x + width * 0.2},${-height} ${x + width * 0.5},-20 ${x + width},10Z`,
      { fill: down(...colors) },
    );
  const bowl = (x: number) =>
    moved(
      x,
      250,
      path('M0,-400 V-30', { stroke: gold.main, 'stroke-width': 4 }),
      draw.light(0, -10, 76, '#ffe29a'),
      draw.fireLily(),
      path('M-44,-10 H44 C40,22 20,32 0,32 C-20,32 -40,22 -44,-10Z', rimmed(gold, 3)),
    );
  return place({
    sky: ['#6a4cc0', '#b868c8', '#ff90a4', '#ffc48c', '#ffeec0'],
    ground: ['#ffe2b8', '#e888a0'],
    glow: '#fff2c4',
    far:
      draw.light(0, -330, 300, '#fff0b0') +
      mountain(-250, 260, 300, '#d884c4', '#f4b0b0') +
      mountain(250, 270, 340, '#c87cc8', '#f4b0b0') +
      mountain(0, 300, 210, '#f0a0b4', '#ffd4b0') +
      at(0, 8, 1.7, 0, draw.pagoda('#fff0dc', rose.main)),
    tall: draw.column(peach) + at(0, -190, 0.5, 0, draw.fireLily()),
    low: draw.fireLily(),
    over: bowl(160) + bowl(608),
  });
}

/** A grotto with a waterfall and a pond of lilies. */
export function waterGrotto(): string {
  const fall = (x: number, width: number, height: number) =>
    box(x - width / 2, -height, width, height + 10, width * 0.2, { fill: down('#ffffff', '#c4f0ff', '#ffffff') }) +
    times(5, (index) =>
      box(x - width * 0.38 + index * width * 0.18, -height + 12 + (index % 3) * 30, 5, height - 70, 3, {
        fill: '#fff',
        opacity: 0.8,
      }),
    );
  const rock = (x: number, width: number, height: number, ...colors: string[]) =>
    path(
      `M${x - width / 2},12 C${x - width * 0.56},${-height * 0.6} ${x - width * 0.3},${-height} ${x},${-height} C${x + width * 0.34},${-height} ${x + width * 0.54},${-height * 0.5} ${x + width / 2},12Z`,
      { fill: down(...colors) },
    );
  const bubbles = each(
    [
      [96, 330, 34],
      [180, 190, 20],
      [60, 480, 18],
      [680, 300, 30],
      [596, 170, 22],
      [704, 470, 22],
      [140, 590, 14],
      [640, 600, 16],
    ],
    ([x, y, size]) =>
      disc(x, y, size, { fill: round(['#fff/.05', '#fff/.15', '#fff/.7']), stroke: '#fff', 'stroke-width': 2 }) +
      oval(x - size * 0.35, y - size * 0.4, size * 0.22, size * 0.16, { fill: '#fff' }),
  );
  return place({
    sky: ['#4468d8', '#5ca4f0', '#9cdcf8', '#e0fff4'],
    ground: ['#d4fbf8', '#62b4e4'],
    glow: '#e4fffc',
    far:
      rock(-290, 360, 460, '#8c94ec', '#a8d4f4') +
      rock(290, 360, 430, '#8c94ec', '#a8d4f4') +
      rock(0, 420, 350, '#9ca8f4', '#b8e4f4') +
      fall(0, 120, 340) +
      fall(-236, 54, 400) +
      fall(240, 60, 380) +
      group(
        { opacity: 0.9 },
        times(9, (index) => at(-400 + index * 100, 26, 0.9, 0, draw.cloud('#ffffff', '#c8f0fc'))),
      ),
    tall: draw.coral(lilac) + at(16, 0, 0.7, 0, draw.coral(pink)),
    low: draw.waterLily(pink),
    over: bubbles,
  });
}

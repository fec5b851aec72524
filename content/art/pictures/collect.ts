/** The collection: its five islands in the evening sky, and the pages of its picture scroll. */
import { tones } from '../../kit/theme/color';
import { edged, flower, heart, rimmed, softShadow } from '../motifs';
import { FULL_SCREEN, H, type Picture, W } from '../picture';
import { collectionSky } from '../scenes/collectionSky';
import { gala } from '../scenes/gala';
import {
  crystalIsland,
  flowerRim,
  houseIsland,
  islandShade,
  nestIsland,
  railIsland,
  stageIsland,
} from '../scenes/islands';
import { classroom, night } from '../scenes/places';
import { garden } from '../scenes/scenes';
import { showcase } from '../scenes/showcase';
import { at, box, contour, down, filled, moved, oval, path, times } from '../svg';

const { gold, pink } = tones;

const icon = (name: string) => `content/taken/res/icon/${name}.png`;

/** An island's picture. The middle of its meadow is at `MEADOW`, and photographed things stand on it. */
const WIDTH = 240;
const HEIGHT = 260;
const MEADOW = 182;
type Thing = readonly [file: string, middle: number, bottom: number, width: number, height: number];
const island = (name: string, draw: () => string, things: readonly Thing[] = []): Picture => ({
  path: `res/ui/pnl_collect_main/${name}.png`,
  width: WIDTH,
  height: HEIGHT,
  draw: () => moved(WIDTH / 2, MEADOW, islandShade(210), draw()),
  paste: things.map(([file, middle, bottom, width, height]) => ({
    file: icon(file),
    x: WIDTH / 2 + middle - width / 2,
    y: MEADOW + bottom - height,
    width,
  })),
});
/** Figures are photographed in a frame of 348 x 498, all other things in a square. */
const figure = (character: number, middle: number, bottom: number, height: number): Thing => [
  `character/${character}`,
  middle,
  bottom,
  (height * 348) / 498,
  height,
];
const square = (file: string, middle: number, bottom: number, size: number): Thing => [
  file,
  middle,
  bottom,
  size,
  size,
];

/** How complete a collection is: a glass heart that fills from the bottom. */
const heartOf = (name: string, draw: () => string): Picture => ({
  path: `res/ui/pnl_collect_main/${name}.png`,
  width: 56,
  height: 52,
  draw,
});
const HEART = [28, 28, 52] as const;
const glassHeart = heartOf(
  'heart_glass',
  () =>
    heart(...HEART, { fill: down('#fff6fb', '#f3dcef'), stroke: '#fff', 'stroke-width': 9 }) +
    heart(...HEART, contour(tones.pink.main, 4)),
);
const fullHeart = heartOf(
  'heart_full',
  () =>
    heart(...HEART, { fill: down(tones.pink.main, tones.rose.main), stroke: tones.rose.line, 'stroke-width': 4 }) +
    oval(17, 17, 6, 4, { fill: '#fff', opacity: 0.9, transform: 'rotate(-35 17 17)' }),
);

/** The landscape of a page in the picture scroll. It is hazy, so that the characters stand out. */
const PAGE = { width: 528, height: 752 };
const SCALE = PAGE.width / W;
const scrollPage = (draw: () => string, i: number): Picture => ({
  path: `res/ui/pnl_collect_role/page_${i + 1}.jpg`,
  ...PAGE,
  isSoft: true,
  draw: () =>
    at(0, (PAGE.height - H * SCALE) * 0.25, SCALE, 0, draw()) +
    filled(PAGE.width, PAGE.height, down('#fff8ff/.2', '#fff4fb/.45')),
});

/** A wooden roller of the scroll, with golden knobs. */
const roller: Picture = {
  path: 'res/ui/pnl_collect_role/roller.png',
  width: 576,
  height: 58,
  draw: () => {
    const knob = (x: number) => box(x - 13, 9, 26, 36, 10, rimmed(gold, 2));
    return (
      box(20, 16, 536, 36, 16, softShadow(0.3, 3)) +
      knob(16) +
      knob(560) +
      box(22, 5, 532, 42, 18, { fill: down('#ffd9ea', pink.main, pink.deep), ...edged(pink, 2.5) }) +
      box(34, 11, 508, 8, 4, { fill: '#fff', opacity: 0.6 }) +
      times(9, (i) => flower(60 + i * 57, 28, i % 2 ? 20 : 26, i * 30))
    );
  },
};

/** A step for a row of characters, with their names on its front. */
const tier: Picture = {
  path: 'res/ui/pnl_collect_role/tier.png',
  width: 520,
  height: 60,
  draw: () =>
    oval(260, 52, 250, 7, softShadow(0.3, 3)) +
    path('M6,16 V34 Q6,52 40,52 H480 Q514,52 514,34 V16Z', {
      fill: down('#fff', tones.lilac.light, tones.lilac.main),
    }) +
    oval(260, 16, 254, 14, { fill: down('#fff', '#fbf2ff'), stroke: tones.lilac.main, 'stroke-width': 2.5 }) +
    oval(260, 16, 236, 9, contour(gold.main, 2, { 'stroke-dasharray': '3 9' })),
};

export default [
  tier,
  glassHeart,
  fullHeart,
  roller,
  ...[classroom, garden, gala, night, showcase].map(scrollPage),
  { path: 'res/ui/pnl_collect_main/sky.jpg', ...FULL_SCREEN, draw: collectionSky },
  island('house', houseIsland),
  island('suit', railIsland, [
    square('part/12054', -48, -14, 118),
    square('part/12049', 48, -14, 118),
    square('part/12001', 0, -8, 126),
  ]),
  island('role', () => stageIsland() + flowerRim(210, 25), [
    figure(20, -52, 2, 138),
    figure(25, 52, 2, 138),
    figure(1, 0, 9, 160),
  ]),
  island('staff', () => crystalIsland() + flowerRim(196, 35), [
    square('part/26003', -52, -6, 120),
    square('part/26008', 50, -6, 118),
    square('part/26001', 0, -4, 150),
  ]),
  island('pet', () => nestIsland() + flowerRim(204, 45), [
    square('pet/1', -46, -12, 108),
    square('pet/3', 46, -4, 92),
    square('pet/6', 2, 6, 70),
  ]),
] satisfies Picture[];

/** The curtain before a floor that is still closed, its locks and their key, and the floor on which things stand. */
import { heart, star4 } from '../../art/motifs';
import { at, down, each, mirrored, oval, path, times } from '../../art/svg';
import { tones } from '../../kit/theme/color';
import { STOREY } from '../rooms';
import type { Theme } from '../themes';
import { block, gleam, knob, line, lit, type Plaything, slot, top } from './plaything';

const { gold } = tones;

const HALF = STOREY.width / 2;

/** The left half, with its upper left corner at 0, 0. */
const drape = ({ cloth, trim }: Theme) =>
  path(`M0,8 H${HALF} V440 ${times(8, () => `q-24,26 -48,0 `)}V8Z`, {
    fill: down(cloth.light, cloth.main, cloth.deep),
    stroke: cloth.line,
    'stroke-width': 3,
  }) +
  times(8, (i) =>
    path(
      `M${i * 48 + 12},12 C${i * 48 + 4},160 ${i * 48 + 18},300 ${i * 48 + 8},436 h20 C${i * 48 + 36},300 ${i * 48 + 20},160 ${i * 48 + 30},12Z`,
      {
        fill: '#fff',
        opacity: 0.2,
      },
    ),
  ) +
  line(`M${HALF},410 ${times(8, () => 'q-24,26 -48,0 ')}`, trim.light, 9) +
  times(12, (i) =>
    star4(40 + (i % 4) * 96 + (Math.floor(i / 4) % 2) * 40, 90 + Math.floor(i / 4) * 110, 30, '#fff', 0.75),
  );

/** Half of the rod, with its knob on the left. */
const rod = ({ trim }: Theme) =>
  line(`M26,20 H${HALF + 12}`, gold.line, 20) +
  line(`M26,20 H${HALF + 12}`, gold.main, 15) +
  line(`M26,16 H${HALF + 12}`, '#fff', 4, { opacity: 0.7 }) +
  knob(24, 20, 17, trim);
const otherHalf = (drawing: string) => at(HALF, 0, 1, 0, mirrored(drawing));

export const floorCurtain: Plaything = {
  ...STOREY,
  looks: [],
  places: { lock1: slot(-96, -170, 84), lock2: slot(0, -150, 84), lock3: slot(96, -170, 84) },
  // The code that opens the curtain moves these.
  pieces: {
    view_l: { x: -HALF, y: -STOREY.height, width: HALF, height: STOREY.height, draw: drape },
    view_r: { x: 0, y: -STOREY.height, width: HALF, height: STOREY.height, draw: (theme) => otherHalf(drape(theme)) },
    view_gan_l: { x: -HALF, y: -STOREY.height, width: HALF, height: 44, draw: rod },
    view_gan_r: { x: 0, y: -STOREY.height, width: HALF, height: 44, draw: (theme) => otherHalf(rod(theme)) },
  },
};

/** Invisible. What nothing else takes falls onto it. */
export const ground: Plaything = { width: 576, height: 96, looks: [], places: { floor: top(0, -92, 560, 88) } };

/** What a riddle of a floor leads to. */
export const key: Plaything = {
  width: 50,
  height: 76,
  looks: [
    ({ trim }) =>
      line('M0,-42 V-6 M0,-8 H13 M0,-20 H10', gold.line, 12) +
      line('M0,-42 V-6 M0,-8 H13 M0,-20 H10', gold.main, 8) +
      heart(0, -56, 40, { ...lit(gold), 'stroke-width': 6 }) +
      heart(0, -57, 18, { ...lit(trim), 'stroke-width': 8 }) +
      gleam(-12, -64, 9, 6, 0.9),
  ],
};

export const padlock: Plaything = {
  width: 70,
  height: 86,
  looks: [
    ({ trim }) =>
      line('M-18,-46 V-60 C-18,-84 18,-84 18,-60 V-46', gold.line, 13) +
      line('M-18,-46 V-60 C-18,-84 18,-84 18,-60 V-46', gold.light, 8) +
      block(0, -52, 64, 52, 18, lit(trim)) +
      gleam(-22, -46, 30, 6) +
      heart(0, -24, 26, { fill: '#fff' }) +
      oval(0, -26, 4, 4, { fill: trim.line }) +
      line('M0,-25 v8', trim.line, 4) +
      each([[-24], [24]], (x) => oval(x, -8, 2.5, 2.5, { fill: '#fff', opacity: 0.8 })),
  ],
};

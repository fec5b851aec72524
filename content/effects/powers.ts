/**
 * The fire and the water of contracts with a power. Sizes and places are in centimetres from where the character
 * stands.
 */
import type { ModelFile } from '../../src/platform/files3d/write';
import { flat } from '../films/backdrops/scenery';
import { tones } from '../kit/theme/color';
import { modelOfShape } from '../models/file/modelOfShape';
import { ringOf } from '../models/shape/ringOf';
import { withLights } from '../rooms/props/lights';
import { loop, playing } from '../rooms/props/motion';
import { signsOfBook } from './contracts';
import { ALL_ROUND, burst, type Effects, flash, inRoom, SOFTLY, STEADY, shine, stream, TWINKLE, trail } from './kit';

const { gold } = tones;

/** The parts of the two powers. */
interface Matter {
  /** The picture of its particles. */
  readonly piece: string;
  /** What flies off her body. Flames there would look as if she were burning. */
  readonly offHer: string;
  /** The picture of its spirit's wings. */
  readonly wings: string;
  readonly colors: readonly [string, string];
  readonly light: string;
  /** Flames rise and drops fall. */
  readonly gravity: number;
  readonly turn: readonly [number, number];
}
const fire: Matter = {
  piece: 'flame',
  offHer: 'star',
  wings: 'wings_fire',
  colors: [gold.main, '#ff7a4c'],
  light: '#ffe2a0',
  gravity: -70,
  turn: [-14, 14],
};
const water: Matter = {
  piece: 'bubble',
  offHer: 'bubble',
  wings: 'wings_water',
  colors: ['#ffffff', '#a8f4f8'],
  light: '#c4f6ff',
  gravity: 36,
  turn: ALL_ROUND,
};

/** What flows from her hands while she flies. */
const fromHands = ({ piece, colors, light, gravity, turn }: Matter) =>
  inRoom(
    trail({ width: 13, seconds: 0.55, colors: [light, colors[1], colors[1]] }),
    stream(piece, {
      rate: 34,
      size: [5, 11],
      life: [0.4, 0.8],
      radius: 3,
      left: true,
      gravity: gravity / 2,
      turn,
      colors,
    }),
  );

/**
 * Wings appear behind the spirit, and keep beating softly. After every beat, the next pair takes the place of the one
 * before, so that the last pair can fade away.
 */
function wingsAt({ wings, light }: Matter, x: number, y: number, z: number, size: number, delay = 0) {
  const pair = {
    delay,
    size,
    life: 2,
    at: [x, y, z],
    grow: [0, 0.95, 0.25, 1.05, 0.5, 0.95, 0.75, 1.05, 1, 0.95],
    fade: [0, 0, 0.3, 1, 0.7, 1, 1, 0],
  } as const;
  return [
    shine('glow', {
      delay,
      size: size * 0.9,
      at: [x, y - 10, z - 6],
      colors: light,
      opacity: 0.55,
    }),
    stream('rays', {
      delay,
      rate: 0.7,
      size: size * 1.25,
      life: 3.2,
      at: [x, y, z - 8],
      colors: light,
      turn: ALL_ROUND,
      spin: 12,
      grow: STEADY,
      fade: [0, 0, 0.35, 0.6, 0.65, 0.6, 1, 0],
    }),
    flash(wings, pair),
    stream(wings, { rate: 1, ...pair }),
  ];
}

/** The element erupts where the spirit rises. */
const eruption = ({ piece, colors, light, gravity, turn }: Matter, z: number, delay = 0) =>
  inRoom(
    flash('glow', { delay: delay + 0.75, size: 330, life: 0.7, at: [0, 120, z + 15], colors: light }),
    stream('glow', {
      delay,
      rate: 46,
      seconds: 1.5,
      size: [8, 18],
      life: [0.6, 1],
      area: [54, 10, 20],
      at: [0, 0, z],
      speed: [150, 300],
      stretch: 0.2,
      colors: [light, colors[1]],
    }),
    stream(piece, {
      delay,
      rate: 60,
      seconds: 1.6,
      size: [10, 26],
      life: [0.6, 1.1],
      area: [60, 10, 20],
      at: [0, 0, z],
      speed: [110, 260],
      gravity: gravity / 3,
      turn,
      colors,
    }),
  );

/** The spirit leaves in a whirl of sparks. */
const farewell = ({ piece, colors, gravity, turn }: Matter, z: number) =>
  inRoom(
    stream('sparkle', {
      rate: 46,
      seconds: 2.6,
      size: [5, 13],
      life: [0.6, 1.1],
      area: [90, 150, 30],
      at: [0, 120, z],
      speed: [10, 40],
      grow: TWINKLE,
      colors: ['#ffffff', colors[0]],
    }),
    burst(piece, {
      delay: 2.3,
      count: 34,
      size: [6, 14],
      life: [0.8, 1.4],
      speed: [50, 190],
      radius: 20,
      drag: 2,
      gravity: gravity / 2,
      turn,
      at: [0, 120, z],
      colors,
    }),
  );

/** Seconds until the power erupts from her, and until she lands. */
const BREAKS_OUT = 2.75;
const LANDS = 4.5;
/** The light of the contract. At its brightest moment the character gets the clothes of her power. */
const contractLight = ({ piece, offHer, wings, colors, light, gravity, turn }: Matter, veil: number) =>
  inRoom(
    stream('glow', {
      rate: 34,
      seconds: 4.4,
      size: [4, 9],
      life: [0.8, 1.3],
      area: [120, 10, 90],
      at: [0, 4, 0],
      speed: [110, 230],
      stretch: 0.22,
      colors: [light, colors[1]],
    }),
    stream(piece, {
      delay: 0.4,
      rate: 36,
      seconds: 2.6,
      size: [6, 13],
      life: [0.7, 1.2],
      area: [130, 10, 100],
      at: [0, 4, 0],
      speed: [90, 200],
      turn,
      colors,
    }),
    flash('rays', {
      delay: BREAKS_OUT,
      size: 460,
      life: 1.7,
      at: [0, 130, -60],
      colors: light,
      spin: 40,
    }),
    flash(wings, {
      delay: BREAKS_OUT + 0.1,
      size: 330,
      life: 1.9,
      at: [0, 150, -45],
      grow: [0, 0.15, 0.16, 1.08, 0.24, 1, 1, 1.12],
      fade: [0, 1, 0.6, 1, 1, 0],
    }),
    flash('glow', { delay: BREAKS_OUT - 0.15, size: veil, life: 0.75, at: [0, 120, 55], colors: light }),
    flash('ring', { delay: BREAKS_OUT, size: 330, life: 0.6, at: [0, 120, 45], colors: light }),
    burst(offHer, {
      delay: BREAKS_OUT,
      count: 60,
      size: [8, 20],
      life: [0.9, 1.7],
      speed: [120, 340],
      radius: 12,
      drag: 2.2,
      gravity,
      turn,
      at: [0, 120, 30],
      colors,
    }),
    burst('stars', {
      delay: LANDS,
      count: 34,
      size: [5, 10],
      life: [1.1, 1.8],
      speed: [60, 230],
      radius: 12,
      drag: 1.9,
      gravity: 30,
      turn: ALL_ROUND,
      spin: [-140, 140],
      at: [0, 100, 20],
    }),
  );

/** Moves slowly through the whole scene. */
const ROUND = { area: [300, 20, 240], at: [0, 0, -60], fade: SOFTLY } as const;

/** Flames stand in a wide ring on the ground. */
const ringOfFire = ringOf(8, (angle) =>
  stream('flame', {
    rate: 16,
    size: [14, 34],
    life: [0.6, 1],
    area: [90, 2, 34],
    at: [140 * Math.sin(angle), 8, -140 * Math.cos(angle)],
    speed: [16, 44],
    turn: [-12, 12],
    colors: fire.colors,
  }),
);

/** The signs on the ground, drawn once more around the ring of flames, and slowly turning. */
function groundSigns(): ModelFile {
  const texture = 'res/texture/film/embers_circle.webp';
  // They are drawn after the floor of the sky's scenery.
  const material = { type: 'unlit', texture, mode: 'transparent', renderQueue: 2900 } as const;
  const clip = loop(48, (t) => ({ signs: { turn: [0, 360 * t, 0] } }));
  return modelOfShape('ground', 'signs', flat(2.9, -0.014), material, { animator: playing('turn', clip) });
}

export default {
  // Fire: a doll.
  /** A ring of flames, and embers that rise everywhere. */
  '203': withLights(groundSigns(), 'signs', {
    air: inRoom(
      ...ringOfFire,
      stream('flame', {
        ...ROUND,
        rate: 9,
        size: [5, 11],
        life: [2.4, 3.6],
        speed: [40, 90],
        turn: [-20, 20],
        colors: fire.colors,
      }),
      stream('glow', {
        ...ROUND,
        rate: 26,
        size: [2, 5],
        life: [2, 3.4],
        speed: [50, 120],
        colors: [gold.light, '#ff9a5c'],
      }),
    ),
  }),
  '204': eruption(fire, -72),
  '205': inRoom(...wingsAt(fire, 0, 158, -88, 300)),
  '206': farewell(fire, -60),
  '207': fromHands(fire),
  '208': contractLight(fire, 420),
  /** The flame in her hand. */
  '209': inRoom(
    shine('glow', { size: 34, life: 0.8, colors: fire.light, opacity: 0.6 }),
    stream('flame', {
      rate: 22,
      size: [9, 17],
      life: [0.3, 0.55],
      area: [4, 2, 4],
      speed: [20, 46],
      colors: fire.colors,
    }),
  ),
  // Fire: a human character.
  '271': eruption(fire, -46, 0.9),
  '272': inRoom(
    stream('flame', {
      rate: 26,
      size: [5, 11],
      life: [0.4, 0.8],
      area: [34, 40, 12],
      speed: [16, 44],
      turn: [-12, 12],
      colors: fire.colors,
    }),
  ),
  '273': inRoom(...wingsAt(fire, 0, 194, -72, 360)),
  '274': contractLight(fire, 420),
  '275': farewell(fire, -40),
  '276': fromHands(fire),

  // Water: a doll.
  '218': fromHands(water),
  /** The fins on the spirit's back. */
  '219': inRoom(...wingsAt(water, 0, 26, -16, 210)),
  '220': contractLight(water, 640),
  // Water: a human character.
  '277': inRoom(
    ...wingsAt(water, -46, 140, -48, 210, 3.2),
    stream('bubble', { ...ROUND, rate: 16, size: [4, 12], life: [1.8, 3], speed: [40, 100], grow: STEADY }),
  ),
  '278': contractLight(water, 640),

  // The light of the contract book, the same for every power.
  '281': inRoom(flash('glow', { delay: 1, size: 110, life: 0.9, colors: '#fff6d8' }), ...signsOfBook(0.7)),
} satisfies Effects;

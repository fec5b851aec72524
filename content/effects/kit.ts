/**
 * Words for effects. An effect is a list of layers, each a trail or a swarm of one picture from "res/effect":
 *
 *     export default {
 *       '106': onScreen(flash('ring', { size: 90 }), burst('stars', { count: [5, 7], size: [14, 24], speed: [90, 200] })),
 *     } satisfies Effects;
 *
 * Sizes and ways are design pixels on the screen, centimetres in a room. Effects that others add go into files of their
 * own here; the table `effect_db` finds them.
 */
import type { Curve, EmitterShape, ModelFile, ParticleData, Span, TrailData } from '../../src/platform/files3d/write';

/** By their ids. */
export type Effects = Readonly<Record<string, ModelFile>>;

/** How many tiles a sheet has. */
const TILES: Readonly<Record<string, number>> = { stars: 4, hearts: 4, petals: 4, confetti: 8 };

interface Look {
  /** Smallest and largest, or one for all. */
  size: Span | number;
  life?: Span | number;
  /** For white pictures: each particle gets a colour between the two. */
  colors?: readonly [string, string];
  /** Adds its light. Not before bright backgrounds: nothing would be seen. */
  glows?: boolean;
  /** How it grows and fades over its life: place, factor, ... */
  grow?: Curve;
  fade?: Curve;
  /** Degrees, and degrees a second. */
  turn?: Span;
  spin?: Span;
  delay?: number;
  /** From the middle of the effect. */
  at?: readonly [x: number, y: number, z?: number];
}
interface Flight extends Look {
  speed?: Span;
  /** Pulls down, each second. */
  gravity?: number;
  /** Share of the speed lost each second. */
  drag?: number;
  /** They begin inside of it, or on its edge. */
  radius?: number;
  edge?: boolean;
  /** Or in a box, all upwards; with a negative speed downwards. */
  area?: readonly [width: number, height: number, depth: number];
  /** Stay behind when the effect moves. */
  left?: boolean;
  stretch?: number;
}

/** What a layer shows: a swarm or a ribbon. */
type Shown = { particles: ParticleData } | { trail: TrailData };
type Layer = (unit: number) => { picture: string; glows: boolean; at: readonly number[] } & Shown;

const span = (value: Span | number): Span => (typeof value === 'number' ? [value, value] : value);
const channels = (hex: string) => [1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16) / 255);

const POP: Curve = [0, 0.2, 0.15, 1, 0.6, 0.9, 1, 0];
const FADE: Curve = [0, 1, 0.7, 1, 1, 0];

function layer(picture: string, look: Flight, emission: Partial<ParticleData>): Layer {
  const { size, life = [0.5, 0.9], colors, glows = false, grow = POP, fade = FADE, delay = 0, at = [0, 0, 0] } = look;
  const { turn, spin, speed = [0, 0], gravity, drag, radius = 0, edge = false, area, left, stretch } = look;
  const [min, max] = (colors ?? ['#ffffff', '#ffffff']).map((color) => [...channels(color), 1]);
  return (unit) => {
    const lengths = (values: Span | number): Span => [span(values)[0] * unit, span(values)[1] * unit];
    const shape: EmitterShape = area
      ? { type: 'box', size: [area[0] * unit, area[1] * unit, area[2] * unit] }
      : { type: 'circle', radius: radius * unit, onEdge: edge };
    const particles: ParticleData = {
      duration: 1,
      startDelay: [delay, delay],
      startLifetime: span(life),
      startSize: lengths(size),
      startSpeed: lengths(speed),
      shape,
      sizeOverLife: grow,
      colorOverLife: fade.flatMap((value, i) => (i % 2 ? [1, 1, 1, value] : [value])),
      startColorMin: min,
      startColorMax: max,
      ...(turn && { startRotation: turn }),
      ...(spin && { spin }),
      ...(gravity !== undefined && { gravity: gravity * unit }),
      ...(drag !== undefined && { drag }),
      ...(left && { inWorld: true }),
      ...(stretch !== undefined && { stretch }),
      ...(TILES[picture] && { tiles: { columns: TILES[picture], rows: 1, cycles: 0 } }),
      ...emission,
    };
    return { picture, glows, particles, at: [at[0] * unit, at[1] * unit, (at[2] ?? 0) * unit] };
  };
}

/** Some at once. */
export const burst = (picture: string, { count, ...look }: Flight & { count: Span }) =>
  layer(picture, look, { duration: 0.2, bursts: [{ time: 0, min: count[0], max: count[1] }], maxParticles: count[1] });
/** So many a second, without end or for some seconds. */
export const stream = (picture: string, { rate, seconds, ...look }: Flight & { rate: number; seconds?: number }) =>
  layer(picture, look, {
    rate,
    looping: seconds === undefined,
    duration: seconds ?? 1,
    maxParticles: Math.ceil(rate * span(look.life ?? 1)[1]) + 2,
  });
/** One that opens and is gone. */
export const flash = (picture: string, look: Look) =>
  layer(
    picture,
    { life: 0.4, grow: [0, 0.2, 1, 1], fade: [0, 1, 0.4, 0.9, 1, 0], ...look },
    {
      duration: 0.2,
      bursts: [{ time: 0, min: 1, max: 1 }],
      maxParticles: 1,
    },
  );
/** One that stays, breathing in and out once in its life. */
export const shine = (picture: string, look: Look) => {
  const life = span(look.life ?? 2)[1];
  return layer(
    picture,
    { grow: [0, 0.9, 0.5, 1.1, 1, 0.9], fade: [0, 1, 1, 1], ...look, life: life + 0.02 },
    {
      duration: life,
      looping: true,
      bursts: [{ time: 0, min: 1, max: 1 }],
      maxParticles: 2,
    },
  );
};

interface Ribbon {
  /** At its head; it narrows to a point. */
  width: number;
  /** How long the way stays to be seen. */
  seconds?: number;
  /** From its head to its end. */
  colors: readonly [string, string, ...string[]];
  glows?: boolean;
}

/** A ribbon along the way that the effect has come. It shows only while the effect moves. */
export const trail =
  ({ width, seconds = 0.4, colors, glows = false }: Ribbon): Layer =>
  (unit) => ({
    picture: 'ribbon',
    glows,
    at: [0, 0, 0],
    trail: {
      time: seconds,
      width: [0, 0.5 * width * unit, 0.1, width * unit, 1, 0],
      color: colors.flatMap((color, index) => {
        const place = index / (colors.length - 1);
        return [place, ...channels(color), 1 - place ** 3];
      }),
    },
  });

function effect(unit: number, layers: readonly Layer[]): ModelFile {
  const made = layers.map((make) => make(unit));
  return {
    root: {
      name: 'effect',
      // The first layer is the lowest.
      children: made.map((layer, material) => ({
        name: `${layer.picture}${material}`,
        position: layer.at,
        ...('trail' in layer
          ? { trail: { trail: layer.trail, material } }
          : { particles: { particles: layer.particles, material } }),
      })),
    },
    materials: made.map(({ picture, glows, ...shown }, index) => ({
      type: 'trail' in shown ? 'trail' : 'particles',
      texture: `res/effect/${picture}.png`,
      renderQueue: 3000 + index,
      ...(glows && { mode: 'additive' }),
    })),
  };
}
/** Before the interface. */
export const onScreen = (...layers: Layer[]) => effect(1 / 102.4, layers);
/** Among the models. */
export const inRoom = (...layers: Layer[]) => effect(1 / 100, layers);

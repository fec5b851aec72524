/**
 * The kit for effects. An effect is a list of layers, each a trail or a swarm of one picture from "res/effect":
 *
 *     export default {
 *       '106': onScreen(flash('ring', { size: 90 }), burst('stars', { count: 6, size: [14, 24], speed: 90 })),
 *     } satisfies Effects;
 *
 * Sizes and distances are in design pixels on the screen, and in centimetres in a room. To add effects, add files to
 * this folder; the table `effect_db` finds them.
 */
import type { Curve, EmitterShape, ModelFile, ParticleData, Span, TrailData } from '../../src/platform/files3d/write';
import { channelsOf, tones } from '../kit/theme/color';

/** Effects by their ids. */
export type Effects = Readonly<Record<string, ModelFile>>;

/** The number of tiles in each picture that is a sheet of several. */
const TILES: Readonly<Record<string, number>> = { stars: 4, hearts: 4, petals: 4, coins: 4, confetti: 8 };

/** One value for all particles, or the smallest and the largest. */
export type Values = number | Span;

interface Look {
  size: Values;
  life?: Values;
  /** For white pictures: one colour for all particles, or two, between which each gets its own. */
  colors?: string | readonly [string, string];
  /** The layer adds its light to what is behind it, so it is invisible in front of a bright background. */
  glows?: boolean;
  /** How opaque the particles are before they fade, from 0 to 1. */
  opacity?: number;
  /** How a particle grows and fades: pairs of a time in its life (0 to 1) and a factor. */
  grow?: Curve;
  fade?: Curve;
  /** A particle starts turned by `turn` degrees, and spins by `spin` degrees per second. */
  turn?: Values;
  spin?: Values;
  delay?: number;
  /** The layer's offset from the middle of the effect. */
  at?: readonly [x: number, y: number, z?: number];
}
interface Flight extends Look {
  speed?: Values;
  /** The downward speed that a particle gains per second. */
  gravity?: number;
  /** The fraction of its speed that a particle loses per second. */
  drag?: number;
  /** Particles start inside a circle of this radius, or with `edge` on its edge. */
  radius?: number;
  edge?: boolean;
  /** With an area, particles start in this box instead and fly upwards or, with a negative speed, downwards. */
  area?: readonly [width: number, height: number, depth: number];
  /** Particles stay behind if the effect moves. */
  left?: boolean;
  stretch?: number;
}

/** What a layer shows: a swarm or a ribbon. */
type Shown = { particles: ParticleData } | { trail: TrailData };
type Layer = (unit: number) => { picture: string; glows: boolean; at: readonly number[] } & Shown;

const span = (values: Values): Span => (typeof values === 'number' ? [values, values] : values);
const scaled = ([x, y, z = 0]: NonNullable<Look['at']>, unit: number) => [x * unit, y * unit, z * unit];
const channels = (color: string) => channelsOf(color).map((channel) => channel / 255);

/** For `colors`: white and pale gold. */
export const GLITTER = ['#ffffff', tones.gold.light] as const;
/** For `turn`: each particle starts at any angle. */
export const ALL_ROUND = [0, 360] as const;
/** For `grow`: each particle appears, and vanishes again. */
export const TWINKLE = [0, 0, 0.4, 1, 1, 0] as const;
/** For `grow` and `fade`: each particle keeps its size, and stays as clear as it is. */
export const STEADY = [0, 1, 1, 1] as const;
/** For `fade`: each particle appears softly, and disappears in the same way. */
export const SOFTLY = [0, 0, 0.15, 1, 0.8, 1, 1, 0] as const;
/** For `grow`: each particle is small for a moment, and then keeps its size. */
export const EMERGE = [0, 0.4, 0.15, 1, 1, 0.9];
const POP: Curve = [0, 0.2, 0.15, 1, 0.6, 0.9, 1, 0];
const FADE: Curve = [0, 1, 0.7, 1, 1, 0];
/** How many seconds a particle lives if nothing else is said. */
const LIFE = [0.5, 0.9] as const;

function layer(picture: string, look: Flight, emission: Partial<ParticleData>): Layer {
  const { size, colors = '#ffffff', life = LIFE, glows = false, grow = POP, fade = FADE } = look;
  const { opacity = 1, turn, spin, speed = 0, gravity, drag, left, stretch } = look;
  const { delay = 0, at = [0, 0], radius = 0, edge = false, area } = look;
  const [min, max] = (typeof colors === 'string' ? [colors, colors] : colors).map((color) => [...channels(color), 1]);
  return (unit) => {
    const lengths = (values: Values): Span => [span(values)[0] * unit, span(values)[1] * unit];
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
      colorOverLife: fade.flatMap((value, i) => (i % 2 ? [1, 1, 1, opacity * value] : [value])),
      startColorMin: min,
      startColorMax: max,
      ...(turn !== undefined && { startRotation: span(turn) }),
      ...(spin !== undefined && { spin: span(spin) }),
      ...(gravity !== undefined && { gravity: gravity * unit }),
      ...(drag !== undefined && { drag }),
      ...(left && { inWorld: true }),
      ...(stretch !== undefined && { stretch }),
      ...(TILES[picture] && { tiles: { columns: TILES[picture], rows: 1, cycles: 0 } }),
      ...emission,
    };
    return { picture, glows, particles, at: scaled(at, unit) };
  };
}

/** A layer that sends out all its particles at once. */
export const burst = (picture: string, { count, ...look }: Flight & { count: Values }) => {
  const [min, max] = span(count);
  return layer(picture, look, { duration: 0.2, bursts: [{ time: 0, min, max }], maxParticles: max });
};
/** A layer that sends out `rate` particles per second, without end or for some seconds. */
export const stream = (picture: string, { rate, seconds, ...look }: Flight & { rate: number; seconds?: number }) =>
  layer(picture, look, {
    rate,
    looping: seconds === undefined,
    duration: seconds ?? 1,
    maxParticles: Math.ceil(rate * span(look.life ?? LIFE)[1]) + 2,
  });
/** A layer of one particle that grows and fades away. */
export const flash = (picture: string, look: Look) =>
  burst(picture, { count: 1, life: 0.4, grow: [0, 0.2, 1, 1], fade: [0, 1, 0.4, 0.9, 1, 0], ...look });
/** A layer of one particle that stays, and swells and shrinks once in every `life` seconds. */
export const shine = (picture: string, look: Look) => {
  const life = span(look.life ?? 2)[1];
  return layer(
    picture,
    { grow: [0, 0.9, 0.5, 1.1, 1, 0.9], fade: STEADY, ...look, life: life + 0.02 },
    {
      duration: life,
      looping: true,
      bursts: [{ time: 0, min: 1, max: 1 }],
      maxParticles: 2,
    },
  );
};

interface Ribbon {
  /** The width at the ribbon's head. It narrows to a point. */
  width: number;
  /** How long each part of the ribbon stays visible. */
  seconds: number;
  /** The colours from the ribbon's head to its end. */
  colors: readonly [string, string, ...string[]];
  glows?: boolean;
  at?: Look['at'];
}

/** A ribbon along the path of the effect. It is visible only while the effect moves. */
export const trail =
  ({ width, seconds, colors, glows = false, at = [0, 0] }: Ribbon): Layer =>
  (unit) => ({
    picture: 'ribbon',
    glows,
    at: scaled(at, unit),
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
/** An effect in front of the interface, measured in design pixels. */
export const onScreen = (...layers: Layer[]) => effect(1 / 102.4, layers);
/** The same, on a node that the game enlarges by this factor. */
export const enlargedBy =
  (factor: number) =>
  (...layers: Layer[]) =>
    effect(1 / 102.4 / factor, layers);
/** An effect among the 3D models, measured in centimetres. */
export const inRoom = (...layers: Layer[]) => effect(1 / 100, layers);

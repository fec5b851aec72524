/**
 * A plaything is drawn around the middle of its foot: x 0 is its middle, y 0 the ground, and its top is at a negative
 * y. A friend beside it is about 130 pixels tall.
 */
import type { Point } from '../../../src/tables/types';
import { rimmed } from '../../art/motifs';
import { type Attributes, box, contour, disc, each, effect, line, oval, path, round } from '../../art/svg';
import { type Tone, tones } from '../../kit/theme/color';
import { TURN } from '../../models/shape/numbers';
import type { BonePose } from '../../skeletons/keys';
import type { Theme } from '../themes';

/** Where other things can be put. All numbers are in units of the drawing. */
export interface Place {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
  /** Whether it holds a single thing, in its middle. */
  readonly isSingle?: true;
  /** Only for things: a friend has no room there, would have to climb up, or could be shut in. */
  readonly isForThings?: true;
  /** It can only be reached while this picture is visible. */
  readonly look?: number;
  /** What a friend does there. In other places friends stand. */
  readonly pose?: 'sit' | 'sleep';
  /** The node's name, if code looks for it. Otherwise it follows from the thing and the place. */
  readonly node?: string;
}

export interface Plaything {
  readonly width: number;
  readonly height: number;
  /** It hangs by its top edge, where it is also placed, and swings from there. */
  readonly hangs?: boolean;
  /** Its pictures, such as closed and open. The first one shows at the start. */
  readonly looks: readonly ((theme: Theme) => string)[];
  /** It has feelings: its second picture shows it after it has got what it wants. */
  readonly isAlive?: boolean;
  readonly places?: Readonly<Record<string, Place>>;
  /** How it moves as a toy (toys.ts). */
  readonly life?: { readonly seconds: number; readonly layers: readonly Layer[] };
  /** Pictures that the game moves one by one, by the names that the game uses. */
  readonly pieces?: Readonly<Record<string, Piece>>;
}

/** A part of a toy. Together its layers are the toy's picture. */
export interface Layer {
  readonly draw: (theme: Theme) => string;
  /**
   * What it does while a friend plays with the toy, by the phase of the motion from 0 to 1. It starts and ends at rest.
   */
  readonly moves?: (phase: number) => BonePose;
  /** The point around which it turns. */
  readonly about?: Point;
  /** The places that move with it. */
  readonly carries?: readonly string[];
  /** Lights and water: visible only while the toy moves. */
  readonly isSpark?: true;
}
export interface Piece {
  /** Its top left corner. */
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
  /** Draws it from 0, 0. */
  readonly draw: (theme: Theme) => string;
}

/** The pictures and the life of a toy, from its layers. */
export const living = (seconds: number, ...layers: Layer[]): Pick<Plaything, 'looks' | 'life'> => {
  const drawn = (shown: readonly Layer[]) => (theme: Theme) => each(shown, ({ draw }) => draw(theme));
  const calm = layers.filter(({ isSpark }) => !isSpark);
  return {
    looks: calm.length < layers.length ? [drawn(calm), drawn(layers)] : [drawn(calm)],
    life: { seconds, layers },
  };
};
const wave = (phase: number, times = 1) => Math.sin(TURN * phase * times);
/** Back and forth by this many degrees. */
export const rocking =
  (degrees: number) =>
  (phase: number): BonePose => ({ rotate: [degrees * wave(phase)] });
/** Up and down by this many pixels; `lag` is the fraction of a wave by which it is late. */
export const bobbing =
  (height: number, times = 1, lag = 0) =>
  (phase: number): BonePose => ({ move: [0, -height * (1 - Math.cos(TURN * (phase * times - lag))) * 0.5] });
/** Once round. */
export const spinning = (phase: number): BonePose => ({ rotate: [360 * phase] });
/** It rattles along. */
export const rattling = (phase: number): BonePose => ({
  move: [5 * wave(phase), -3 * Math.abs(wave(phase, 4))],
  rotate: [1.2 * wave(phase, 4)],
});

/** A surface on which friends and things stand side by side; `y` is the height of their feet. */
export const top = (y: number, width: number, depth: number): Place => ({ x: 0, y, width, height: depth });

/** The same for things only: a board in a cupboard or on the wall, or the top of something high. */
export const board = (y: number, width: number, depth: number): Place => ({
  ...top(y, width, depth),
  isForThings: true,
});

/** A place for one thing, whose foot is put at x, y. */
export const slot = (x: number, y: number, size: number): Place => ({
  x,
  y: y - size / 2,
  width: size,
  height: size,
  isSingle: true,
});

export const seat = (x: number, y: number, size = 70): Place => ({ ...slot(x, y, size), pose: 'sit' });
/** A friend who is let go anywhere on it lies down in its middle, with her head 50 to the left. */
export const berth = (x: number, y: number, width: number): Place => ({ ...slot(x, y, 90), width, pose: 'sleep' });

/** A place behind a door, which opens with the second picture. */
export const behindDoor = (place: Place): Place => ({ ...place, look: 1 });

/** Pictures with different numbers of things, or after each of several steps, starting with none. */
export const upTo = (most: number, draw: (count: number, theme: Theme) => string): Plaything['looks'] =>
  Array.from({ length: most + 1 }, (_, count) => (theme) => draw(count, theme));

/** Two pictures: closed and open, dark and lit. */
export const beforeAndAfter = (draw: (isAfter: boolean, theme: Theme) => string): Plaything['looks'] =>
  [false, true].map((isAfter) => (theme) => draw(isAfter, theme));

const { rose, peach, gold, mint, sky, lilac } = tones;
export const RAINBOW: readonly Tone[] = [rose, peach, gold, mint, sky, lilac];
/** The colour of eyes and mouths. */
export const DARK = '#7a3d5e';
/** The colour of an animal's eyes and mouth. */
export const INK = '#4f2a5e';

type Paint = Record<string, string | number>;
/** Lit from above, with a fine line in its own colour. */
export const lit = (tone: Tone, more: Paint = {}): Paint => ({ ...rimmed(tone), ...more });
/** A recess: darker at the top, in the shadow of its edge. */
export const hollow = (tone: Tone): Paint => lit({ ...tone, light: tone.deep, deep: tone.main });
/** A shallow recess, such as the panel of a door. */
export const shallow = ({ light, main, line }: Tone): Paint => lit({ light: main, main: light, deep: light, line });

/** A board or cushion around x, with its top at y. */
export const block = (x: number, y: number, width: number, height: number, rx: number, attributes: Attributes) =>
  box(x - width / 2, y, width, height, rx, attributes);

/** A thick line with a thinner one along its middle. */
export const inlaid = (d: string, color: string, width: number, inner: string, innerWidth: number) =>
  line(d, color, width) + line(d, inner, innerWidth);

/** A pole, a rope or a branch: a thick line with an outline. `inner` is its width without that. */
export const outlined = (d: string, tone: Tone, width: number, inner: number) =>
  inlaid(d, tone.line, width, tone.main, inner);

/** The light on everything glossy. */
export const gleam = (x: number, y: number, width: number, height = 6, opacity = 0.65) =>
  box(x, y, width, height, Math.min(width, height) / 2, { fill: '#fff', opacity });

export const knob = (x: number, y: number, r: number, tone: Tone) =>
  disc(x, y, r, lit(tone)) + oval(x - r * 0.3, y - r * 0.35, r * 0.32, r * 0.26, { fill: '#fff', opacity: 0.9 });

/** One bubble of foam. */
export const foam = (x: number, y: number, r: number) =>
  disc(x, y, r, { fill: round(['#ffffff', '#f5fbff', '#cfe7ff']), stroke: '#a9cdf0', 'stroke-width': 1.5 });

/** The two eyes and the smile of living things. */
export const smile = (x: number, y: number, size: number, color = DARK) =>
  each([-0.32, 0.32], (share) => oval(x + size * share, y, size * 0.08, size * 0.11, { fill: color })) +
  line(`M${x - size * 0.12},${y + size * 0.1} q${size * 0.12},${size * 0.14} ${size * 0.24},0`, color, size * 0.06) +
  each([-0.5, 0.5], (share) =>
    oval(x + size * share, y + size * 0.13, size * 0.11, size * 0.07, { fill: '#ff7fa8', opacity: 0.55 }),
  );

/** A filter that turns a drawing into its shadow. */
export const shadowIn = (color: string) =>
  effect(
    `shadow${color}`,
    (id) =>
      `<filter id="${id}"><feFlood flood-color="${color}"/><feComposite in2="SourceAlpha" operator="in"/></filter>`,
  );

/** The empty place of a piece that is still missing. */
export const dashed = (d: string, tone: Tone) =>
  path(d, { fill: '#fffdf8', stroke: tone.light, 'stroke-width': 7, 'stroke-linejoin': 'round' }) +
  path(d, contour(tone.deep, 4, { 'stroke-dasharray': '11 9' }));

/** The magic of films, each in any colour. It happens around the middle of an actor; sizes are in centimetres. */
import type { SoundId } from '../../../src/contracts/rows';
import type { ModelFile } from '../../../src/platform/files3d/write';
import type { Triple } from '../../../src/tables/types';
import { ALL_ROUND, burst, flash, GLITTER, inRoom, shine, stream, TWINKLE, trail } from '../../effects/kit';
import { type Tone, tones } from '../../kit/theme/color';
import { TURN } from '../../models/shape/numbers';

export interface Magic {
  readonly effect: (tone: Tone) => ModelFile;
  /** After this many frames everything has disappeared. Without this it continues. */
  readonly frames?: number;
  readonly sound?: SoundId;
  /** Where it is relative to its actor, from its start at 0 to its end at 1. */
  readonly way?: (share: number) => Triple;
}

const TUMBLING = { turn: ALL_ROUND, spin: [-140, 140] } as const;

/**
 * A firework opens into rays, a ring of stars and a ring of glitter. All pieces of a ring have the same speed, so it
 * stays round.
 */
function firework({ light, main }: Tone, at: Triple, delay: number) {
  const flight = { at, delay, life: [1.2, 1.5], drag: 3.4, gravity: 16, radius: 2, edge: true } as const;
  return [
    burst('glow', { ...flight, count: 60, size: 5, speed: [90, 150], stretch: 0.5, colors: ['#ffffff', light] }),
    burst('star', { ...flight, ...TUMBLING, count: 34, size: [7, 10], speed: [165, 175], colors: [main, light] }),
    burst('sparkle', { ...flight, count: 24, size: [10, 16], speed: [100, 112], colors: GLITTER }),
  ];
}

/** A flash, a ring and stars. */
const flashAndStars = ({ light, main }: Tone) =>
  inRoom(
    flash('glow', { size: 150, colors: light }),
    flash('ring', { size: 170, colors: light }),
    burst('sparkle', { count: 44, size: [4, 12], life: [0.7, 1.4], speed: [60, 260], radius: 4, drag: 2.4 }),
    burst('star', {
      ...TUMBLING,
      count: 18,
      size: [3, 7],
      life: [0.8, 1.4],
      speed: [80, 220],
      radius: 4,
      drag: 2.4,
      colors: [main, tones.gold.light],
    }),
  );

export const magics = {
  /** The reaction to a tap. */
  burst: { frames: 50, sound: 'zlvsd_26', effect: flashAndStars },
  /** The same where another sound belongs to the moment. */
  quietBurst: { frames: 50, effect: flashAndStars },
  /** A light that hides her for a moment, so that she can appear, disappear or change her clothes six frames later. */
  dazzle: {
    frames: 40,
    effect: ({ light }) => {
      const veil = { at: [0, 0, 50], life: 0.9, grow: [0, 0.3, 0.2, 1, 1, 1.2], fade: [0, 1, 0.35, 1, 1, 0] } as const;
      return inRoom(flash('glow', { ...veil, size: 620, colors: light }), flash('glow', { ...veil, size: 460 }));
    },
  },
  petals: {
    frames: 80,
    effect: () =>
      inRoom(
        burst('petals', {
          ...TUMBLING,
          count: 46,
          size: [6, 12],
          life: [1.6, 2.5],
          speed: [50, 210],
          radius: 14,
          drag: 1.8,
          gravity: 36,
          at: [0, 10, 15],
        }),
      ),
  },
  hearts: {
    frames: 70,
    effect: () =>
      inRoom(
        burst('hearts', {
          count: 14,
          size: [5, 10],
          life: [1.4, 2.2],
          speed: [10, 40],
          radius: 22,
          edge: true,
          drag: 1,
          gravity: -10,
          turn: [-20, 20],
          at: [0, 50, 8],
        }),
      ),
  },
  fireworks: {
    frames: 105,
    sound: 'film_fireworks',
    effect: (tone) =>
      inRoom(
        ...firework(tones.gold, [-48, 135, -120], 0),
        ...firework(tone, [50, 160, -130], 0.35),
        ...firework(tones.sky, [-28, 180, -140], 0.9),
        ...firework(tones.gold, [52, 125, -120], 1.35),
        ...firework(tone, [-50, 140, -130], 1.7),
      ),
  },
  /** A comet that rises around her in a spiral. */
  ribbon: {
    frames: 80,
    way: (share) => {
      const radius = 0.52 - 0.16 * share;
      return [radius * Math.sin(share * 4 * TURN), -0.8 + 2.5 * share ** 1.4, radius * Math.cos(share * 4 * TURN)];
    },
    effect: ({ light, main }) =>
      inRoom(
        trail({ width: 15, seconds: 0.9, colors: [light, main, main] }),
        trail({ width: 6, seconds: 0.8, colors: ['#ffffff', '#ffffff'] }),
        stream('sparkle', {
          rate: 60,
          seconds: 1.9,
          size: [5, 13],
          life: [0.5, 0.8],
          radius: 6,
          left: true,
          colors: GLITTER,
        }),
      ),
  },
  /** It is drawn over her from the left to the right. */
  rainbow: {
    frames: 130,
    way: (share) => {
      const angle = Math.PI * Math.min(1, share * 3.4);
      return [-0.85 * Math.cos(angle), -0.55 + 1.55 * Math.sin(angle), -0.5];
    },
    effect: () =>
      inRoom(
        ...[tones.rose, tones.peach, tones.gold, tones.mint, tones.sky, tones.lilac].map(({ main }, band) =>
          trail({ width: 9, seconds: 2.8, colors: [main, main], at: [0, -7 * band] }),
        ),
        stream('sparkle', { rate: 60, seconds: 1.3, size: [6, 16], radius: 16, left: true, colors: GLITTER }),
      ),
  },
  notes: {
    frames: 90,
    effect: ({ light, main }) =>
      inRoom(
        stream('note', {
          rate: 12,
          seconds: 1.6,
          size: [9, 15],
          life: [1, 1.4],
          area: [130, 40, 50],
          at: [0, -20, 10],
          speed: [50, 100],
          turn: [-20, 20],
          spin: [-30, 30],
          colors: [light, main],
        }),
      ),
  },
  bubbles: {
    frames: 90,
    effect: () =>
      inRoom(
        stream('bubble', {
          rate: 26,
          seconds: 1.5,
          size: [5, 16],
          life: [1, 1.5],
          area: [120, 60, 70],
          at: [0, -40, 10],
          speed: [60, 130],
          grow: [0, 0.2, 0.2, 1, 1, 1],
        }),
      ),
  },
  /** Rings of sound. */
  waves: {
    frames: 80,
    effect: ({ light }) =>
      inRoom(
        stream('ring', {
          rate: 3.5,
          seconds: 1.5,
          size: 260,
          life: 1.1,
          grow: [0, 0.1, 1, 1],
          fade: [0, 0, 0.15, 0.9, 1, 0],
          colors: light,
        }),
        stream('note', { rate: 9, seconds: 1.5, size: [8, 13], life: [0.9, 1.1], speed: [70, 140], colors: GLITTER }),
      ),
  },
  /** Snow that whirls around her. */
  flurry: {
    frames: 90,
    effect: ({ light }) =>
      inRoom(
        stream('glow', {
          rate: 80,
          seconds: 1.6,
          size: [4, 9],
          life: [1, 1.4],
          area: [170, 190, 120],
          speed: [-60, 50],
          colors: ['#ffffff', light],
        }),
        stream('sparkle', { rate: 30, seconds: 1.6, size: [6, 14], area: [150, 180, 90], colors: ['#ffffff', light] }),
      ),
  },
  /** Glitter behind a flying thing. */
  stardust: {
    effect: ({ light }) =>
      inRoom(
        stream('sparkle', {
          rate: 46,
          size: [4, 11],
          life: [0.7, 1.3],
          radius: 9,
          left: true,
          gravity: 22,
          grow: TWINKLE,
          colors: ['#ffffff', light],
        }),
      ),
  },
  sparkle: {
    effect: ({ light, main }) => {
      const round = { life: [0.7, 1.3], area: [95, 160, 60], speed: [6, 24], grow: TWINKLE } as const;
      return inRoom(
        stream('sparkle', { ...round, rate: 36, size: [4, 12], colors: GLITTER }),
        stream('star', { ...round, rate: 10, size: [2, 5], turn: ALL_ROUND, colors: [main, light] }),
      );
    },
  },
  /** Light that streams up from the floor. */
  fountain: {
    effect: ({ light }) => {
      const rising = { life: [0.8, 1.3], area: [110, 10, 80], at: [0, -80, -10], speed: [120, 240] } as const;
      return inRoom(
        stream('glow', { ...rising, rate: 34, size: [3, 7], stretch: 0.22, colors: ['#ffffff', light] }),
        stream('sparkle', { ...rising, rate: 26, size: [6, 14], colors: GLITTER }),
      );
    },
  },
  /** Rays that turn behind her. */
  glory: {
    effect: ({ light }) => {
      const behind = { at: [0, 18, -70], life: 30, grow: [0, 0, 0.015, 1, 1, 1], colors: light } as const;
      return inRoom(
        shine('glow', { ...behind, size: 260, opacity: 0.8 }),
        shine('rays', { ...behind, size: 340, spin: 14, opacity: 0.85 }),
      );
    },
  },
  /** Rings that ask for a tap. */
  invite: {
    effect: ({ light }) =>
      inRoom(
        stream('ring', {
          rate: 1.5,
          size: 50,
          life: 1.2,
          grow: [0, 0.35, 1, 1],
          fade: [0, 0, 0.2, 1, 1, 0],
          colors: light,
        }),
        stream('sparkle', { rate: 14, size: [4, 10], radius: 17, edge: true, grow: TWINKLE, colors: GLITTER }),
      ),
  },
  /** The small light of a magic thing or of a hand. */
  shimmer: {
    effect: ({ light }) =>
      inRoom(
        shine('glow', { size: 26, life: 1.4, colors: light, opacity: 0.55 }),
        stream('sparkle', {
          rate: 14,
          size: [3, 7],
          radius: 7,
          left: true,
          gravity: 10,
          grow: TWINKLE,
          colors: GLITTER,
        }),
      ),
  },
} satisfies Record<string, Magic>;
export type MagicName = keyof typeof magics;

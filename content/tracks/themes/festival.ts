import { box } from '../../art/svg';
import { type Look, type Piece, placed } from '../../rooms/build/piece';
import type { HurdleKind } from '../course';
import type { Theme } from '../theme';
import { balloon, balloonArch, cheering, line, party } from './forms';
import { sky } from './land';
import { prizes } from './prizes';

type Pair = readonly [string, string];

/** What is special about one festival on the ice. */
interface Festival {
  readonly ground: string;
  /** From the darkest shade to the light. */
  readonly shades: Theme['light']['shades'];
  readonly things: Readonly<Record<HurdleKind, readonly Piece[]>>;
  readonly sides: (stretch: number) => readonly Piece[];
  /** What is above the ground. */
  readonly heaven: Parameters<typeof sky>[0];
  readonly balloons: readonly Look[];
  readonly startLine: string;
  readonly finishLine: string;
  /** The two colours of each friend who waits behind the finish. */
  readonly bear: Pair;
  readonly rabbit: Pair;
  readonly carpet: Pair;
}

/** A track that starts between two balloons, and ends under an arch of them with friends who cheer. */
export const festival = ({ ground, shades, things, sides, heaven, balloons, ...colors }: Festival): Theme => ({
  light: { main: [-0.42, 0.75, 0.6], mainStrength: 0.45, reach: 1.2, shades, lamps: [] },
  ground,
  things: {
    ...things,
    ...prizes,
    sides1: sides(1),
    sides2: sides(2),
    sky: [sky((w, h, horizon) => heaven(w, h, horizon) + box(0, horizon + 60, w, h, 0, { fill: ground }))],
    start: [
      line(colors.startLine),
      ...balloons.slice(0, 2).flatMap((look, i) => placed({ x: i ? 2.8 : -2.8, y: 2 }, balloon(look))),
    ],
    finish: [line(colors.finishLine), ...balloonArch(balloons)],
    stage: party(balloons, [cheering(...colors.bear, 'bear'), cheering(...colors.rabbit, 'rabbit')], colors.carpet),
  },
});

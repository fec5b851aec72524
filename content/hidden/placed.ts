/**
 * Things with their places in a picture. The middle of the picture is 0, 0, so that the places are the same as on the
 * screen; a thing is placed by its foot.
 */
import { at, mirrored } from '../art/svg';
import { type PlaythingName, playthings } from '../houses/playthings/all';
import { finished } from '../houses/playthings/finish';
import { type ThemeName, themes } from '../houses/themes';
import { drawAtRest, type Moment } from '../skeletons/atRest';
import type { Puppet } from '../skeletons/puppet';

export interface Placed {
  /** Its foot. */
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
  /** How many degrees it is tilted around its foot. */
  readonly turn: number;
  readonly draw: () => string;
}

interface Manner {
  readonly size?: number;
  readonly turn?: number;
  readonly isMirrored?: true;
}
export type Spot = readonly [x: number, y: number];

const placed = (
  [x, y]: Spot,
  [width, height]: readonly [number, number],
  { size = 1, turn = 0, isMirrored }: Manner,
  draw: () => string,
): Placed => {
  const drawing = () => finished(draw());
  return {
    x,
    y,
    width: width * size,
    height: height * size,
    turn,
    draw: () => at(x, y, size, turn, isMirrored ? mirrored(drawing()) : drawing()),
  };
};

/** One of the playthings of the houses, in the colours of any theme. */
export function thing(
  name: PlaythingName,
  spot: Spot,
  { theme = 'candy', ...manner }: Manner & { theme?: ThemeName } = {},
): Placed {
  const { width, height, looks } = playthings[name];
  return placed(spot, [width, height], manner, () => looks[0]!(themes[theme]));
}

/** A figure of `content/skeletons/spine`, as tall as a friend in the houses, at rest or in a moment of a motion. */
export const someone = (
  figure: Puppet,
  spot: Spot,
  { moment, ...manner }: Manner & { moment?: Moment } = {},
): Placed => {
  const size = 0.55 * (manner.size ?? 1);
  return placed(spot, [150, 300], { ...manner, size }, () => drawAtRest(figure, moment));
};

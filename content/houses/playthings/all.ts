/** All playthings by name, and their pictures. */
import type { Picture } from '../../art/picture';
import { moved } from '../../art/svg';
import { type ThemeName, themes } from '../themes';
import * as closers from './closers';
import * as cottage from './cottage';
import * as court from './court';
import * as critters from './critters';
import * as fair from './fair';
import * as finery from './finery';
import { finished } from './finish';
import * as fun from './fun';
import * as furniture from './furniture';
import * as garden from './garden';
import * as goods from './goods';
import * as hours from './hours';
import * as kitchen from './kitchen';
import * as lessons from './lessons';
import * as materials from './materials';
import * as meadows from './meadows';
import * as palace from './palace';
import * as pastimes from './pastimes';
import type { Plaything } from './plaything';
import * as reef from './reef';
import * as sea from './sea';
import * as shore from './shore';
import * as sunset from './sunset';
import * as theatre from './theatre';
import * as wear from './wear';
import * as wishes from './wishes';
import * as wonders from './wonders';

/**
 * With equal names the later spread would win without an error. Using satisfies checks the values
 * but keeps the exact keys, from which PlaythingName is made.
 */
const all = {
  ...closers,
  ...cottage,
  ...court,
  ...critters,
  ...fair,
  ...finery,
  ...fun,
  ...furniture,
  ...garden,
  ...goods,
  ...hours,
  ...kitchen,
  ...lessons,
  ...materials,
  ...meadows,
  ...reef,
  ...sea,
  ...palace,
  ...pastimes,
  ...shore,
  ...sunset,
  ...theatre,
  ...wear,
  ...wishes,
  ...wonders,
} satisfies Record<string, Plaything>;
export type PlaythingName = keyof typeof all;
export const playthings: Readonly<Record<PlaythingName, Plaything>> = all;

/** The space around a plaything for its outline and shadow, and for doors that open beyond its width. */
export const MARGIN = 14;

/** The path of one of its looks, below "res/house/". */
export const spriteOf = (name: PlaythingName, theme: ThemeName, look: number) => `${theme}/${name}${look || ''}.png`;

/**
 * The dash keeps pieces apart from looks, which append their number directly.
 */
export const spriteOfPiece = (name: PlaythingName, theme: ThemeName, piece: string) => `${theme}/${name}-${piece}.png`;

/**
 * The looks come first, then the pieces, if there are some.
 */
export const picturesOf = (name: PlaythingName, theme: ThemeName): Picture[] => {
  const { looks, pieces = {} } = playthings[name];
  // Pieces keep their own size and are drawn as they are, without the margin, the shift and the
  // finish that looks get.
  return [
    ...looks.map((_, look) => pictureOf(name, theme, look)),
    ...Object.entries(pieces).map(([piece, { width, height, draw }]) => ({
      path: `res/house/${spriteOfPiece(name, theme, piece)}`,
      width,
      height,
      draw: () => draw(themes[theme]),
    })),
  ];
};

/**
 * The look must be an index into looks, since drawing relies on it without a check.
 */
export function pictureOf(name: PlaythingName, theme: ThemeName, look: number): Picture {
  const { width, height, looks } = playthings[name];
  return {
    path: `res/house/${spriteOf(name, theme, look)}`,
    width: width + 2 * MARGIN,
    height: height + 2 * MARGIN,
    // Looks are drawn around the middle of their lower edge. For 100 x 80 the picture is 128 x 108
    // and that point lies at 64, 94. The finish is applied before the shift, and nothing is drawn
    // until draw is called.
    draw: () => moved(width / 2 + MARGIN, height + MARGIN, finished(looks[look]!(themes[theme]))),
  };
}

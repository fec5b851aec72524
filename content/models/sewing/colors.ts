/** The colours of clothes: for the dress, for what is under or over it, and for ribbons and trimmings. */
export interface ClothColors {
  /**
   * In each set `deep`, `main` and `light` go from dark to light. A new set should keep that
   * order, because a picture is given the whole set and picks its tones by these names.
   */
  readonly deep: string;
  readonly main: string;
  readonly light: string;
  /**
   * Paler than `underDeep` in each set, but not always different from `light`: in `white` both are
   * #ffffff, so a border between the two would vanish there.
   */
  readonly under: string;
  readonly underDeep: string;
  /**
   * Not always a pale tone: it is plain white in `sun` and `sky`, but a clear pink in `ink`.
   */
  readonly trim: string;
  readonly accent: string;
}

/**
 * `satisfies` checks that each set has all seven colours, yet keeps the names of the sets as they
 * are written. With a plain `Record<string, ClothColors>` as its type, `ClothColor` below would
 * accept any string.
 */
export const clothColors = {
  pink: {
    deep: '#ff6fa8',
    main: '#ff9ec6',
    light: '#ffd0e2',
    under: '#fff0f8',
    underDeep: '#ffd3ea',
    trim: '#fff4c9',
    accent: '#ffd05e',
  },
  mint: {
    deep: '#3fc0a4',
    main: '#84e0c4',
    light: '#d6f8e4',
    under: '#f6fff6',
    underDeep: '#bff0dc',
    trim: '#fff8d8',
    accent: '#ffd76e',
  },
  sun: {
    deep: '#ff8a4a',
    main: '#ffb866',
    light: '#ffe9a0',
    under: '#fffbe8',
    underDeep: '#ffe0a8',
    trim: '#ffffff',
    accent: '#ff8fa8',
  },
  sky: {
    deep: '#5b9cf2',
    main: '#8fc2ff',
    light: '#d2e8ff',
    under: '#f4faff',
    underDeep: '#c8e2ff',
    trim: '#ffffff',
    accent: '#ffd76e',
  },
  lilac: {
    deep: '#8f74e6',
    main: '#b8a2f8',
    light: '#e2d6ff',
    under: '#faf4ff',
    underDeep: '#ddc9fb',
    trim: '#fff0fb',
    accent: '#ffd77a',
  },
  rose: {
    deep: '#d8447c',
    main: '#f082ac',
    light: '#ffc6d4',
    under: '#fff4ec',
    underDeep: '#ffd9d2',
    trim: '#ffe9b8',
    accent: '#ffd77a',
  },
  night: {
    deep: '#4a4aa8',
    main: '#7272d4',
    light: '#a9a4f4',
    under: '#eee8ff',
    underDeep: '#c8bcf4',
    trim: '#ffe9a8',
    accent: '#ffd76e',
  },
  white: {
    deep: '#d9c8ee',
    main: '#f6efff',
    light: '#ffffff',
    under: '#ffffff',
    underDeep: '#f0e2fa',
    trim: '#ffc6dc',
    accent: '#ffd77a',
  },
  red: {
    deep: '#c8303c',
    main: '#ee5a5e',
    light: '#ffc2b4',
    under: '#fff6ea',
    underDeep: '#ffdcc0',
    trim: '#ffe6a0',
    accent: '#ffcf5a',
  },
  cocoa: {
    deep: '#96604e',
    main: '#c68e74',
    light: '#f2d2ba',
    under: '#fffaf2',
    underDeep: '#f8e2cc',
    trim: '#ffe9ee',
    accent: '#ff9fb4',
  },
  ink: {
    deep: '#3c3260',
    main: '#5e4f8c',
    light: '#b0a0dc',
    under: '#f2e8fa',
    underDeep: '#ccb6e6',
    trim: '#f49ac0',
    accent: '#e8609c',
  },
  aqua: {
    deep: '#2aa6c8',
    main: '#6cd0e6',
    light: '#c4f2fa',
    under: '#f2feff',
    underDeep: '#bcecf4',
    trim: '#fff4d8',
    accent: '#ffa98e',
  },
} satisfies Record<string, ClothColors>;
/**
 * Follows from the sets above: a new one is allowed as soon as it is added, and a removed one
 * shows up as a type error where its name is still used.
 */
export type ClothColor = keyof typeof clothColors;

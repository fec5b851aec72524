/**
 * What a film and the code that plays it must agree on. The rows are next to that code, as `FILM_CUES` in a file named
 * "filmCues.ts", and the builder in content/films reads the same rows.
 */
import type { ModelId } from '../../contracts/rows';

export interface FigureCue {
  /** The placeholder that the figure's body replaces. */
  readonly path: string;
  /** The contract index of the character. Without one, the figure wears what the player has chosen. */
  readonly role?: number;
  /** Whether the figure has human skin under any contract. */
  readonly isHuman?: boolean;
  /** The name by which the film's clips find her face. Without one, her face keeps its own name. */
  readonly face?: string;
  /** The figure turns around the placeholder's parent; this is the height of her feet above it. */
  readonly height?: number;
  /** The model of an animal that replaces the placeholder instead of a character. */
  readonly animal?: ModelId;
  /**
   * The name of an effect that waits under each collarbone of the placeholder, and moves to the hand of the figure on
   * that side.
   */
  readonly handEffect?: string;
  /** If this is set, the effect is only for this hand. */
  readonly effectHand?: (typeof SIDES)[number];
}

/** A place where the film waits. */
export interface StopCue {
  /** These frames repeat meanwhile. A range of one frame holds the picture. */
  readonly window: readonly [start: number, end: number];
  /** The film continues at this frame. */
  readonly jump: number;
  /**
   * Where the finger asks for a tap, in design pixels from the middle of the screen. Without it, the film continues
   * after a time.
   */
  readonly finger?: readonly [right: number, down: number];
}

export interface FilmCues {
  readonly figures: readonly FigureCue[];
  readonly stops: readonly StopCue[];
  /** The names of other nodes that code looks up, for example to dissolve them. */
  readonly nodes?: readonly string[];
  /** Other frames to which code jumps. */
  readonly jumps?: readonly number[];
}

/** The cues of a film, with the name of its file. */
export type NamedCues = FilmCues & { readonly film: string };
export const named = <const Films extends Readonly<Record<string, FilmCues>>>(films: Films) =>
  Object.fromEntries(Object.entries(films).map(([film, cues]) => [film, { ...cues, film }])) as {
    readonly [Film in keyof Films]: Films[Film] & NamedCues;
  };

export const SIDES = ['L', 'R'] as const;
/** The path from a placeholder to the node with its hand effect. */
export const collarbonePath = (side: (typeof SIDES)[number]) =>
  `Bip001/Bip001 Pelvis/Bip001 Spine/Bip001 Spine1/Bip001 ${side} Clavicle`;

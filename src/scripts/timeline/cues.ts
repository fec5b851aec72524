/**
 * What the code that plays a film and the film itself must agree on. The rows stand beside that code, as `FILM_CUES` in a
 * file named "filmCues.ts", and the builder of content/films reads the same rows.
 */

import type { ModelId } from '../../contracts/rows';

export interface FigureCue {
  /** The placeholder that the figure's body replaces. */
  readonly path: string;
  /** The contract index of the character. Without one, the figure wears what the player has chosen. */
  readonly role?: number;
  /** Whether she has human skin under any contract. */
  readonly isHuman?: boolean;
  /** The new name of the face's node. */
  readonly face?: string;
  /** She turns round the placeholder's parent, above which her feet are at this height. */
  readonly height?: number;
  /** An animal stands here, and no character: its model. */
  readonly animal?: ModelId;
  /** The name of an effect that waits under each collarbone of the placeholder, and goes to that hand of the figure. */
  readonly handEffect?: string;
  /** The effect is only for this hand. */
  readonly effectHand?: (typeof SIDES)[number];
}

/** A place where the film waits. */
export interface StopCue {
  /** These frames repeat meanwhile. A window of one frame holds the picture. */
  readonly window: readonly [start: number, end: number];
  /** The film goes on at this frame. */
  readonly jump: number;
  /** Where the finger asks for a tap, in design pixels from the middle of the screen. Without it, a timer goes on. */
  readonly finger?: readonly [right: number, down: number];
}

export interface FilmCues {
  readonly figures: readonly FigureCue[];
  readonly stops: readonly StopCue[];
  /** The names of further nodes that code looks for, to dissolve them for example. */
  readonly nodes?: readonly string[];
  /** Further frames to which code jumps. */
  readonly jumps?: readonly number[];
}

export const SIDES = ['L', 'R'] as const;
/** The path from a placeholder to the node under which its hand effect waits. */
export const collarbonePath = (side: (typeof SIDES)[number]) =>
  `Bip001/Bip001 Pelvis/Bip001 Spine/Bip001 Spine1/Bip001 ${side} Clavicle`;

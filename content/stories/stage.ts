/** The places on a story's stage, in design pixels from the middle of the screen. The views follow them. */

/** The talk box. Its top left corner is the origin of the places for names. */
export const BOX = { x: -274, y: 326, width: 548, height: 172 };

const GROUND = 296;

/** These are the rows of `cinema_anchor_db`. */
export const ANCHORS = {
  /** The middle of a backdrop. */
  center: { x: 0, y: 0 },
  /** The middle of a picture, above all heads. */
  above: { x: 0, y: -316 },

  // Where the feet are. The two outer places are outside the widest screen.
  left: { x: -146, y: GROUND },
  middle: { x: 0, y: GROUND },
  right: { x: 146, y: GROUND },
  offLeft: { x: -560, y: GROUND },
  offRight: { x: 560, y: GROUND },

  // The middle of the name, on the top edge of the talk box.
  nameLeft: { x: 112, y: 0 },
  nameRight: { x: BOX.width - 112, y: 0 },
} as const;
export type Anchor = keyof typeof ANCHORS;

/** The places at which an actor can stand, and the two ways off the stage. */
export type Place = 'left' | 'middle' | 'right';
export type Side = 'left' | 'right';

export interface Layout {
  /** The size of the actors, and how many pixels further out the actors at the sides stand. */
  readonly scale: number;
  readonly aside: number;
  /** Where pictures and effects are, as scripts write a position, and how large pictures are. */
  readonly pictureAt: string;
  readonly pictureScale: number;
}

export const LAYOUTS = {
  pair: { scale: 1.38, aside: 0, pictureAt: 'above', pictureScale: 1 },
  /** In a story with three actors or more, three must fit side by side. */
  group: { scale: 1.05, aside: 36, pictureAt: 'above,0,60', pictureScale: 1 },
  /** Without a backdrop everything is close to the talk box, so that the film or screen behind is visible. */
  overScreen: { scale: 0.8, aside: 46, pictureAt: 'middle,0,-110', pictureScale: 0.8 },
} satisfies Record<string, Layout>;

/** How many pixels the tip of a bubble is above the feet of a figure; this is above a child's crown. */
export const BUBBLE_HEIGHT = 326;

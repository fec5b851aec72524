/** The places of a story's stage, in design pixels from the middle of the screen. The views follow them. */

/** The talk box. Its upper left corner is the origin of the places for names. */
export const BOX = { x: -274, y: 326, width: 548, height: 172 } as const;

const GROUND = 296;

/** These are the rows of `cinema_anchor_db`. */
export const ANCHORS = {
  /** The middle of a backdrop. */
  center: { x: 0, y: 0 },
  /** The middle of a picture, above all heads. */
  above: { x: 0, y: -316 },

  // Where feet stand. The outer two lie beyond the widest screen.
  left: { x: -146, y: GROUND },
  middle: { x: 0, y: GROUND },
  right: { x: 146, y: GROUND },
  offLeft: { x: -560, y: GROUND },
  offRight: { x: 560, y: GROUND },

  // The middle of the name, on the upper edge of the talk box.
  nameLeft: { x: 112, y: 0 },
  nameRight: { x: BOX.width - 112, y: 0 },
} as const;
export type Anchor = keyof typeof ANCHORS;

/** The places at which an actor can stand, and the two ways off the stage. */
export type Place = 'left' | 'middle' | 'right';
export type Side = 'left' | 'right';

/** How large actors are, and how far they step aside from the middle. Without a backdrop they leave room for what is behind. */
export const ACTOR_SIZES = {
  pair: { scale: 1.38, aside: 0 },
  /** In a story with three actors or more, three must fit side by side. */
  group: { scale: 1.05, aside: 36 },
  overScreen: { scale: 0.8, aside: 54 },
} as const;

/** The tip of a bubble is so many pixels above the feet of a figure, which is clear of a child's crown. */
export const BUBBLE_HEIGHT = 326;

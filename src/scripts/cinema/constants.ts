/** The codes of story scripts, and those that the story screen shares with its stage. */

/** What a resource node shows, by its number in scripts. */
export const ResourceType = {
  /** The id is the path of a picture. */
  sprite: 1,
  /** The id is that of a 2D figure. */
  spine: 2,
  /** The id is that of an effect. */
  particle: 3,
  /** Nothing is shown for this kind. */
  animNode: 4,
} as const;

/** A line in any other style than `box` is shown in the bubble. */
export const TALK_STYLE = { box: 0, bubble: 1 } as const;

/** A clip starts in normal play, or because its step is cut short: by a tap, or by the skip button. */
export const SKIP_TYPE_NONE = 0;
export const SKIP_TYPE_CLICK = 1;
export const SKIP_TYPE_AUTO = 2;
export type SkipType = typeof SKIP_TYPE_NONE | typeof SKIP_TYPE_CLICK | typeof SKIP_TYPE_AUTO;

export const ORDER_TALK_BOX = 1000;
export const ORDER_TALK_MENU = 2000;
export const ORDER_TALK_EFFECT = 3000;

/** The ids of all stories, for developers. */
export const CINEMA_LIST = 'res/cfg/cinema/_fileList.json';
export const cinemaFile = (cinemaId: string) => `res/cfg/cinema/${cinemaId}.json`;

/** The prints on the balloons of a dream. Each print is also a separate picture, and is on two balloons. */
import { emoji } from '../art/items/emoji';
import type { Drawing } from '../art/items/sticker';

export const prints = {
  butterfly: emoji('butterfly'),
  rabbit: emoji('rabbit-face'),
  whale: emoji('spouting-whale'),
  rainbow: emoji('rainbow'),
  star: emoji('glowing-star'),
  blossom: emoji('cherry-blossom'),
  unicorn: emoji('unicorn'),
  strawberry: emoji('strawberry'),
  snow: emoji('snowflake'),
} satisfies Record<string, Drawing>;
export type PrintName = keyof typeof prints;

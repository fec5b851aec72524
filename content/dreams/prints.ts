/** The prints on the balloons of a dream. Each print is also a separate picture, and is on two balloons. */
import { emoji } from '../art/items/emoji';
import type { Drawing } from '../art/items/sticker';

export const prints = {
  butterfly: { name: '蝶梦', draw: emoji('butterfly') },
  rabbit: { name: '月兔', draw: emoji('rabbit-face') },
  whale: { name: '鲸歌', draw: emoji('spouting-whale') },
  rainbow: { name: '虹桥', draw: emoji('rainbow') },
  star: { name: '星愿', draw: emoji('glowing-star') },
  blossom: { name: '樱语', draw: emoji('cherry-blossom') },
  unicorn: { name: '独角兽', draw: emoji('unicorn') },
  strawberry: { name: '莓莓', draw: emoji('strawberry') },
  snow: { name: '初雪', draw: emoji('snowflake') },
} satisfies Record<string, { name: string; draw: Drawing }>;
export type PrintName = keyof typeof prints;

/**
 * The looks of the card packs. Each has colours, a character on its front, things that fly around her, a cut of its
 * edge and a jewel. `front.ts` draws them, and `rooms/props/cardPacks.ts` makes the packs that are torn open.
 */
import { emoji } from '../../art/items/emoji';
import { own } from '../../art/items/own';
import type { Drawing } from '../../art/items/sticker';
import type { ToneName } from '../../kit/theme/color';
import type { Cut } from '../../rooms/props/stones';

export interface PackLook {
  readonly name: string;
  /** The rarities in the pack, as written on its label. */
  readonly range: string;
  readonly tone: ToneName;
  /** The sky behind her, from the top down. */
  readonly sky: readonly string[];
  /** The number of the character on the front. */
  readonly character: number;
  readonly things: readonly Drawing[];
  readonly edge: 'teeth' | 'waves' | 'steps';
  readonly jewel: Cut;
}

/** By the id of the pack's model. */
export const packLooks = {
  kb_01: {
    name: '魔法卡包',
    range: 'N R SR',
    tone: 'mint',
    sky: ['#2fb48f', '#7fe3c0', '#e9fff2'],
    character: 14,
    things: [emoji('magic-wand'), emoji('star'), emoji('four-leaf-clover')],
    edge: 'teeth',
    jewel: 'star',
  },
  kb_02: {
    name: '桐眸卡包',
    range: 'R SR SSR',
    tone: 'lilac',
    sky: ['#7d55d8', '#c39cff', '#ffe6fb'],
    character: 23,
    things: [own('flower', 'lilac'), emoji('butterfly'), own('flower', 'pink')],
    edge: 'waves',
    jewel: 'oval',
  },
  kb_03: {
    name: '晶钻卡包',
    range: 'SR SSR UR',
    tone: 'sky',
    sky: ['#3f6fe0', '#8fc4ff', '#eefcff'],
    character: 9,
    things: [own('diamond'), emoji('snowflake'), emoji('gem-stone')],
    edge: 'teeth',
    jewel: 'brilliant',
  },
  kb_04: {
    name: '经典卡包',
    range: 'N R SR SSR UR TR',
    tone: 'rose',
    sky: ['#d8325f', '#ff8aa4', '#fff1d8'],
    character: 36,
    things: [emoji('rose'), own('crown'), emoji('heart-suit')],
    edge: 'steps',
    jewel: 'heart',
  },
  kb_05: {
    name: '稀有卡包',
    range: 'SR SSR UR TR',
    tone: 'gold',
    sky: ['#3c2a8c', '#8a5bd6', '#ffd98a'],
    character: 15,
    things: [emoji('crescent-moon'), emoji('glowing-star'), own('crown')],
    edge: 'waves',
    jewel: 'crystal',
  },
  kb_06: {
    name: '梦境卡包',
    range: 'N R SR SSR UR TGR',
    tone: 'pink',
    sky: ['#8f8bff', '#ffb5e4', '#fff6d6'],
    character: 1,
    things: [emoji('rainbow'), emoji('cloud'), emoji('unicorn')],
    edge: 'waves',
    jewel: 'drop',
  },
} as const satisfies Readonly<Record<string, PackLook>>;

export type PackModel = keyof typeof packLooks;

/**
 * The suits of the nail shop. Each is a finished hand: one varnish on the thumb, the middle and the little finger, and
 * another one with more decoration on the two fingers between them. A number is the index of a part in the shop's list
 * of its type.
 */
import { type ManicureShopSuitRow, MPartType } from '../../src/tables/manicure';
import { idOf, type PartType } from './parts';

interface Suit {
  readonly name: string;
  readonly gid: 1 | 2;
  readonly diamonds: number;
  readonly shape: number;
  readonly varnish: readonly [plain: number, fine: number];
  /** It covers the two decorated nails. */
  readonly pattern?: number;
  /** It lies on the plain nails. */
  readonly sticker?: number;
  /** It lies on the decorated nails. */
  readonly jewel: number;
  readonly ring: number;
  readonly hand?: number;
  readonly wrist?: number;
}

const SWEET = 1;
const MAGIC = 2;
const suits: Readonly<Record<string, Suit>> = {
  1001: {
    name: '草莓甜心',
    gid: SWEET,
    diamonds: 10,
    shape: 2,
    varnish: [2, 1],
    pattern: 6,
    sticker: 5,
    jewel: 1,
    ring: 1,
  },
  1002: {
    name: '蝴蝶结公主',
    gid: SWEET,
    diamonds: 15,
    shape: 1,
    varnish: [15, 2],
    pattern: 5,
    jewel: 2,
    ring: 4,
    wrist: 4,
  },
  1003: {
    name: '海边假日',
    gid: SWEET,
    diamonds: 25,
    shape: 3,
    varnish: [26, 5],
    pattern: 10,
    jewel: 6,
    ring: 5,
    wrist: 5,
  },
  1004: { name: '萌宠派对', gid: SWEET, diamonds: 15, shape: 4, varnish: [16, 9], sticker: 8, jewel: 3, ring: 2 },
  1005: { name: '樱桃汽水', gid: SWEET, diamonds: 25, shape: 2, varnish: [3, 19], sticker: 2, jewel: 14, ring: 9 },
  1006: {
    name: '彩虹独角兽',
    gid: MAGIC,
    diamonds: 30,
    shape: 3,
    varnish: [29, 4],
    pattern: 8,
    sticker: 14,
    jewel: 16,
    ring: 7,
  },
  1007: {
    name: '冰雪公主',
    gid: MAGIC,
    diamonds: 30,
    shape: 5,
    varnish: [5, 21],
    sticker: 12,
    jewel: 13,
    ring: 10,
    wrist: 5,
  },
  1008: {
    name: '金色王冠',
    gid: MAGIC,
    diamonds: 20,
    shape: 3,
    varnish: [3, 14],
    jewel: 7,
    ring: 6,
    hand: 4,
  },
  1009: {
    name: '星夜魔法',
    gid: MAGIC,
    diamonds: 30,
    shape: 5,
    varnish: [30, 28],
    sticker: 13,
    jewel: 11,
    ring: 8,
    hand: 2,
  },
  1010: {
    name: '花园蕾丝',
    gid: MAGIC,
    diamonds: 30,
    shape: 3,
    varnish: [25, 1],
    pattern: 7,
    jewel: 10,
    ring: 2,
    hand: 6,
  },
};

const NAILS = [1, 2, 3, 4, 5];
const PLAIN = [1, 3, 5];
const FINE = [2, 4];
const RING_FINGER = [4];
const WHOLE = [1];

function rowOf(id: string, suit: Suit): ManicureShopSuitRow {
  const { SHAPE, VARNISH, DECAL_BOTTOM, DECAL_FRONT, NAIL_DECORATION, RING, HAND_DECORATION, WRIST_DECORATION } =
    MPartType;
  const worn: readonly (readonly [type: PartType, place: number | undefined, slots: readonly number[]])[] = [
    [SHAPE, suit.shape, NAILS],
    [VARNISH, suit.varnish[0], PLAIN],
    [VARNISH, suit.varnish[1], FINE],
    [DECAL_BOTTOM, suit.pattern, FINE],
    [DECAL_FRONT, suit.sticker, PLAIN],
    [NAIL_DECORATION, suit.jewel, FINE],
    [RING, suit.ring, RING_FINGER],
    [HAND_DECORATION, suit.hand, WHOLE],
    [WRIST_DECORATION, suit.wrist, WHOLE],
  ];
  const parts: Record<string, Record<string, { partId: number }>> = {};
  const partIds: number[] = [];
  /** Without the shapes, because every player has them all. */
  const lotteryPartIds: number[] = [];
  for (const [type, place, slots] of worn) {
    if (!place) continue;
    const partId = idOf(type, place);
    partIds.push(partId);
    if (type !== SHAPE) lotteryPartIds.push(partId);
    parts[type] ??= {};
    for (const slot of slots) parts[type][slot] = { partId };
  }
  const { gid, name, diamonds } = suit;
  return { id, gid, name, partIds, parts, lotteryPartIds, diamondCount: diamonds };
}

export const suitRows = Object.entries(suits).map(([id, suit]) => rowOf(id, suit));

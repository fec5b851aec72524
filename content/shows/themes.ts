/**
 * The themes of the runway duel. Each has five rounds with three things to choose from, from the one that fits worst to
 * the one that fits best. A child must recognise the best one at a glance. No theme offers a parasol: it would hide the
 * head of whoever stands behind it.
 */
import type { PieceName } from './pieces';

type Round = readonly [worst: PieceName, fair: PieceName, best: PieceName];
interface ShowTheme {
  readonly title: string;
  /** An icon of `emoji` that says the same to a child who cannot read. */
  readonly sign: string;
  readonly rounds: readonly [Round, Round, Round, Round, Round];
}
const theme = (title: string, sign: string, ...rounds: ShowTheme['rounds']): ShowTheme => ({ title, sign, rounds });

export const signOf = (sign: string) => `res/icon/theme/${sign}.png`;

/** How many points the three things of a round bring, in their order. */
export const ROUND_SCORES = [1, 3, 6];

export const themes: readonly ShowTheme[] = [
  theme(
    '参加舞会穿什么？',
    'castle',
    ['pinafore sky', 'lace cocoa', 'gown pink'],
    ['sneakers sky', 'maryJanes pink', 'glass pink'],
    ['sunhat sky', 'ribbon rose', 'crown rose'],
    ['scarf rose', 'heartPendant rose', 'jewelCollar rose'],
    ['candyStaff mint', 'lantern lilac', 'bouquet pink'],
  ),
  theme(
    '去海边玩穿什么？',
    'beach-with-umbrella',
    ['coat sky', 'lace mint', 'sailor sky'],
    ['furBoots sky', 'boots lilac', 'sandals sky'],
    ['veil white', 'tiara sky', 'sunhat sun'],
    ['scarf sky', 'jewelCollar ink', 'flowerLei aqua'],
    ['lantern rose', 'bookStaff lilac', 'whaleShell'],
  ),
  theme(
    '下雪天穿什么？',
    'snowflake',
    ['petals sun', 'sailor mint', 'coat rose'],
    ['sandals lilac', 'maryJanes sky', 'furBoots rose'],
    ['bangles mint', 'lacy white', 'mittens rose'],
    ['flowerLei pink', 'pearlString white', 'scarf rose'],
    ['fan pink', 'flowerStaff mint', 'snowStaff sky'],
  ),
  theme(
    '过新年穿什么？',
    'red-envelope',
    ['jacket ink', 'tutu sky', 'qipao red'],
    ['short blue', 'tails mint', 'buns red'],
    ['sunhat aqua', 'tiara white', 'hairpin red'],
    ['boots ink', 'sneakers lilac', 'maryJanes red'],
    ['candyStaff pink', 'balloons sky', 'lantern rose'],
  ),
  theme(
    '今天我当新娘！',
    'wedding',
    ['jacket lilac', 'pinafore cocoa', 'gown white'],
    ['sneakers ink', 'boots cocoa', 'glass white'],
    ['kitten ink', 'ribbon cocoa', 'veil rose'],
    ['cherries rose', 'moons white', 'pearls white'],
    ['balloons pink', 'fan pink', 'bouquet white'],
  ),
  theme(
    '去郊游穿什么？',
    'camping',
    ['gown night', 'hanfu lilac', 'pinafore cocoa'],
    ['glass night', 'slippers rose', 'sneakers sun'],
    ['veil aqua', 'tiara mint', 'sunhat sun'],
    ['jewelCollar sky', 'starChoker sky', 'flowerLei sun'],
    ['moonStaff night', 'snowStaff white', 'balloons sky'],
  ),
  theme(
    '跳芭蕾舞穿什么？',
    'ballet-shoes',
    ['coat cocoa', 'sailor red', 'tutu pink'],
    ['furBoots cocoa', 'sneakers mint', 'slippers rose'],
    ['short pink', 'tails pink', 'buns pink'],
    ['kitten sky', 'sunhat red', 'tiara rose'],
    ['imp ink', 'backBow night', 'angel white'],
  ),
  theme(
    '变成小美人鱼！',
    'tropical-fish',
    ['coat night', 'pinafore mint', 'mermaid lilac'],
    ['short black', 'braids brown', 'long blue'],
    ['sunhat sky', 'ribbon sun', 'crown lilac'],
    ['scarf cocoa', 'bowChoker sky', 'pearlString white'],
    ['lantern lilac', 'balloons lilac', 'crystalStaff lilac'],
  ),
  theme(
    '古风诗会穿什么？',
    'scroll',
    ['jacket sky', 'sailor mint', 'hanfu sky'],
    ['tails blonde', 'short silver', 'straight black'],
    ['kitten lilac', 'crown sky', 'hairpin sky'],
    ['sneakers rose', 'boots sky', 'slippers sky'],
    ['candyStaff mint', 'balloons pink', 'fan mint'],
  ),
  theme(
    '变成星星公主！',
    'glowing-star',
    ['pinafore sky', 'qipao mint', 'starlight night'],
    ['furBoots sky', 'sandals sun', 'glass lilac'],
    ['cherries red', 'hearts rose', 'stars lilac'],
    ['sunhat aqua', 'ribbon pink', 'tiara lilac'],
    ['fan mint', 'bouquet pink', 'moonStaff lilac'],
  ),
  theme(
    '花仙子聚会穿什么？',
    'tulip',
    ['jacket ink', 'coat sky', 'petals mint'],
    ['boots ink', 'sneakers sky', 'slippers pink'],
    ['kitten ink', 'tiara ink', 'wreath pink'],
    ['imp lilac', 'backBow pink', 'fairy pink'],
    ['lantern red', 'bookStaff lilac', 'flowerStaff mint'],
  ),
  theme(
    '糖果派对穿什么？',
    'candy',
    ['hanfu night', 'lace ink', 'candy pink'],
    ['straight black', 'long silver', 'tails pink'],
    ['hairpin aqua', 'veil lilac', 'ribbon sun'],
    ['boots night', 'glass night', 'stockings sun'],
    ['fan ink', 'lantern rose', 'candyStaff pink'],
  ),
];

/** The id of a thing of a round; all numbers start at 1. */
export const unitOf = (stage: number, round: number, place: number) => `${stage}0${round}0${place}`;

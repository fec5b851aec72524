/** The six packs. Their odds are published in the game, in `PanelDialogCardRatioTip`. */
import type { CardDrawRow } from '../../src/tables/cards';
import type { TableContent } from '../../src/tables/registry';
import { byId } from '../pipeline/byId';
import { type Odds, pools } from './balance';

interface Pack extends Pick<CardDrawRow, 'id' | 'name' | 'price' | 'drawChipRewardCount' | 'festivalItemDropCount'> {
  /**
   * Percentages by rarity, which add up to 100 in each pack, as 63 + 32 + 5 do in the first. The
   * test beside this table compares the resulting pools with the published text.
   */
  readonly odds: Odds;
  /** How many cards are in it. */
  readonly cards: number;
}

const packs: readonly Pack[] = [
  { id: 1, name: '魔法卡包', price: 10, cards: 5, odds: { N: 63, R: 32, SR: 5 }, festivalItemDropCount: 1 },
  { id: 2, name: '桐眸卡包', price: 20, cards: 5, odds: { R: 56, SR: 40, SSR: 4 }, festivalItemDropCount: 1 },
  { id: 3, name: '晶钻卡包', price: 40, cards: 3, odds: { SR: 48, SSR: 48, UR: 4 }, festivalItemDropCount: 2 },
  {
    id: 4,
    name: '经典卡包',
    price: 30,
    cards: 5,
    odds: { N: 20, R: 33, SR: 33, SSR: 6, UR: 4, TR: 4 },
    festivalItemDropCount: 2,
    drawChipRewardCount: 1,
  },
  {
    id: 5,
    name: '稀有卡包',
    price: 45,
    cards: 3,
    odds: { SR: 54, SSR: 38, UR: 4, TR: 4 },
    festivalItemDropCount: 3,
    drawChipRewardCount: 1,
  },
  {
    id: 6,
    name: '梦境卡包',
    price: 35,
    cards: 5,
    odds: { N: 20, R: 33, SR: 33, SSR: 6, UR: 4, TGR: 4 },
    festivalItemDropCount: 2,
  },
];
/** The packs that the shop shows as new in the new-year edition. */
const NEW = [5, 6];
/**
 * Read by position, as pack id minus one, so the ids must run from 1 without gaps and a new pack
 * needs its entry here.
 */
const STATISTICS = [29007, 29008, 29009, 29010, 29026, 29027];

/**
 * The odds and the card count are taken out because they only feed the pools; the remaining fields
 * go into the row unchanged. Pictures and model are found by id: pack 3 uses kb_03, a key of
 * packLooks.
 */
function row({ odds, cards, ...pack }: Pack): CardDrawRow {
  return {
    ...pack,
    order: pack.id,
    ...pools(odds, cards),
    img: `res/icon/pack/${pack.id}.png`,
    rangeIcon: `res/icon/pack/range${pack.id}.png`,
    nameIcon: `res/icon/pack/name${pack.id}.png`,
    modelId: `kb_0${pack.id}`,
    statisticsId: STATISTICS[pack.id - 1]!,
  };
}
const rows = packs.map(row);

export const usualPacks: TableContent<'card_draw_db'> = byId(rows);
/**
 * Each row is copied before it gets its flag, so the usual packs stay without one while both
 * tables share the same pools.
 */
export const newYearPacks: TableContent<'card_draw_new_year_db'> = byId(
  rows.map((pack) => ({ ...pack, bNewFlag: NEW.includes(pack.id) })),
);

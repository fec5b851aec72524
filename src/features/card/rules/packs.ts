/** What comes out of packs. */
import type { CardId, PackId } from '../../../contracts/rows';
import { _G } from '../../../core/_G';
import { Logger } from '../../../core/Logger';
import { FileRecord } from '../../../core/save/FileRecord';
import { Timer } from '../../../core/Timer';
import { Mathf } from '../../../core/tools/Mathf';
import { randomOne } from '../../../core/tools/picks';
import { db } from '../../../data/tables/db';
import { mgrAlert } from '../../../hub/mgrAlert';
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import type { ValueOf } from '../../../tables/types';
import { FIRST_PACK, NEW_YEAR_EDITION } from '../constants';
import { SAVED } from '../saved';
import { poolEntries } from './pools';
import { cardRecord, changeCardRecord } from './record';

export function isNewYearEdition() {
  return db.cop.b_version_open.includes(NEW_YEAR_EDITION);
}
/** The packs of this edition. */
export function getCardDraws() {
  return isNewYearEdition() ? db.get_card_draw_new_year_db_map() : db.get_card_draw_db_map();
}
export function getCardDraw(packId: PackId) {
  return isNewYearEdition() ? db.get_card_draw_new_year_db(packId) : db.get_card_draw_db(packId);
}

/** Draws the cards of one pack. The caller must add them to the player's cards. */
export function getCardDrawResultIds(packId: PackId): CardId[] {
  const scripted = packId === FIRST_PACK ? scriptedCards() : undefined;
  if (scripted) return [...scripted];
  const pack = getCardDraw(packId);
  if (!pack) return [];
  return [
    ...drawFrom(pack.normalRewardDropArr, pack.normalRewardNum),
    ...drawFrom(pack.betterRewardDropArr, pack.betterRewardNum),
  ];
}
/** The first two packs of a player's life hold fixed cards. */
function scriptedCards() {
  const config = db.get_card_config_db(1);
  return [config.firstCradIds, config.secondCardIds][cardRecord().openCardDrawCount];
}
function drawFrom(pool: readonly string[], count: number): CardId[] {
  const entries = poolEntries(pool);
  return Array.from({ length: count }, () => {
    const entry = entries[Mathf.arrCircleRandom(entries.map(({ weight }) => weight))];
    return randomOne(entry?.cardIds);
  }).filter((cardId) => {
    if (cardId === null) Logger.error('a pack has an empty pool', pool);
    return cardId !== null;
  });
}

/** Counts one more opening. */
export function addOpenCardDrawCount() {
  changeCardRecord((record) => {
    record.openCardDrawCount += 1;
  });
}

/** How many draws count towards a reward card of the special packs. */
export function getCardSpecialDrawNum() {
  return FileRecord.getData(SAVED.card_special_draw_num);
}
export function addCardSpecialDrawNum(change: number) {
  FileRecord.setData(SAVED.card_special_draw_num, Math.max(0, getCardSpecialDrawNum() + change));
  _G.sendMsg('CARD_SPECIAL_DRAW_NUM_CHANGE');
}

/** Where a free pack may be offered. */
export const AD_DRAW_PLACE = { stages: 0, arena: 1, book: 2, fightWon: 3, fightLost: 4 } as const;

/** Offers a free pack for an ad, if it is time for one. The player first sees what she has just won. */
export function alertCardAdDraw(place: ValueOf<typeof AD_DRAW_PLACE>) {
  const { show_card_ad_draw_ratios: chances, show_card_ad_draw_cd: pause } = db.cop;
  if (mgrGuide.isGuiding || !Mathf.randomEnable(chances[place]) || !mgrAdv.checkActive('free_draw_card')) return;
  if (Timer.time - cardRecord().lastShowAdDrawTime < pause) return;
  changeCardRecord((record) => {
    record.lastShowAdDrawTime = Timer.time;
  });
  mgrAlert.openUnasked('PanelCardAdDraw');
}

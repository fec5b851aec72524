/** The player's level. Experience raises it, and its row in the table has everything that depends on it. */
import { ITEM_REASON } from '../../contracts/ITEM_REASON';
import type { Messages } from '../../contracts/messages';
import { registry } from '../../core/registry';
import { models } from '../../data/models/models';
import { COUNTER, CURRENCY } from '../../tables/items';
import { mgrRank } from '../ranks/mgrRank';
import { showFirst } from './afterGame';

const ROLE_LEVEL = 'role_level';
/** The ranking that lists players by their level. */
const LEVEL_BOARD = 1;
/** The doll is tired if her mood is at most this share of the full one. */
const TIRED = 0.3;

export const getRoleLevel = () => models.mUp.getLevel(ROLE_LEVEL);
export const getCurRoleUpDb = () => models.mUp.getUpDb(ROLE_LEVEL);

/** The progress towards the next level, from 0 to 1. */
export function getRoleProgress() {
  if (models.mUp.isMax(ROLE_LEVEL)) return 1;
  return models.mItem.getItemCount(CURRENCY.experience) / (getCurRoleUpDb()?.reqCnt1 || 1);
}
export function isTired() {
  return models.mItem.getItemCount(COUNTER.mood) <= TIRED * (getCurRoleUpDb()?.xinQingMax ?? 0);
}

/** However much experience is gained at once, it raises the level only by one. */
export function onMsgItemChange({ itemId, changeCount }: Messages['ITEM_CHANGE']) {
  if (itemId === CURRENCY.experience && changeCount > 0) models.mUp.lvupAttr(ROLE_LEVEL);
}
export function onMsgUpStateChange({ itemId, level }: Messages['UP_STATE_CHANGE']) {
  if (itemId !== ROLE_LEVEL) return;
  mgrRank.commit(level, LEVEL_BOARD);
  const row = models.mUp.getUpDb(ROLE_LEVEL, level);
  models.mItem.setItem(COUNTER.gamePlaysToday, row?.playMax ?? 0);
  if (level <= 1 || !row?.itemId) return;
  const reward = { itemId: row.itemId, count: row.itemCount ?? 0 };
  models.mItem.give(reward, ITEM_REASON.playerLevel);
  showFirst(() => registry.PanelRoleLvupShow.openPanel(reward, level));
}

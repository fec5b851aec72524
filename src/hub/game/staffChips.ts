/** Two staves, each of which is won by four chips. */
import type { ItemId } from '../../contracts/rows';
import { _G } from '../../core/_G';
import { countOf, countUp } from '../../core/save/marks';
import { Timer } from '../../core/Timer';
import { Mathf } from '../../core/tools/Mathf';
import { STAFFID_NAME_MAP } from '../../data/constants/collectIds';
import { models } from '../../data/models/models';
import { GameStatistics } from '../../data/statistics/GameStatistics';
import { db } from '../../data/tables/db';
import { CHIPS_OF_STAFF } from '../constants';
import { mgrAlert } from '../mgrAlert';
import { SAVED } from '../saved';

/** The staves in the order in which they are offered, with the statistics events for completing them. */
const STAVES: Readonly<Record<ItemId, number>> = { [STAFFID_NAME_MAP.ZYQ]: 25106, [STAFFID_NAME_MAP.YRY]: 25112 };

let nextAlertTime = 0;

export const getItemChipCount = (itemId: ItemId) => countOf(SAVED.KEY_ITEM_CHIP_COUNT, itemId);

/** Adds a chip. Returns true if it was the last one, so that the player now has the staff. */
export function addItemChipCount(itemId: ItemId) {
  const count = countUp(SAVED.KEY_ITEM_CHIP_COUNT, itemId);
  _G.sendMsg('ITEM_CHIP_COUNT_CHANGE');
  if (count < CHIPS_OF_STAFF || models.mItem.isOwned(itemId)) return false;
  models.mItem.addItem(itemId, 1);
  const event = STAVES[itemId];
  if (event) GameStatistics.statisCommonEvent(event);
  return true;
}

/**
 * Sometimes offers a chip of a staff that the player does not have yet.
 * @public For screens that end a game.
 */
export function tryAlertGetItemChip() {
  const { alert_get_item_chip_ratio, alert_get_item_chip_ratiot_cd } = db.cop;
  if (_G.isGuiding || Timer.time < nextAlertTime || !Mathf.randomEnable(alert_get_item_chip_ratio)) return;
  const itemId = Object.keys(STAVES).find((id) => !models.mItem.isOwned(id));
  if (!itemId) return;
  if (getItemChipCount(itemId) >= CHIPS_OF_STAFF) return models.mItem.addItem(itemId, 1);
  nextAlertTime = Timer.time + alert_get_item_chip_ratiot_cd;
  mgrAlert.openPanelLoading('PanelItemChipGet', { itemId });
}

/**
 * What quests and prizes change in the houses. `mgrRoleHouse` notes the names of these events, and the house makes the
 * changes the next time that it is shown.
 */
import { Logger } from '../../core/Logger';
import { models } from '../../data/models/models';
import { db } from '../../data/tables/db';
import type { HouseMapEvent } from '../../tables/codes';
import { remove } from './events/acts';
import type { HouseCenter } from './scene/HouseCenter';

/** A hidden node that appears, and the node that it replaces. */
interface Change {
  readonly appears?: string;
  readonly leaves?: string;
}
const add = (...names: string[]): readonly Change[] => names.map((appears) => ({ appears }));
const replace = (leaves: string, appears: string): readonly Change[] => [{ appears, leaves }];
const takeAway = (...names: string[]): readonly Change[] => names.map((leaves) => ({ leaves }));
/** These events would change waste that was planned, but does not exist. */
const nothing: readonly Change[] = [];

export const MAP_EVENTS: Readonly<Record<HouseMapEvent, readonly Change[]>> = {
  spgRubbish_1: nothing,
  spgRubbish_2: nothing,
  spgRubbish_3: nothing,
  ltwRubbish_1: nothing,
  ltwRubbish_2: nothing,
  ltwRubbish_3: nothing,
  wglRubbish_1: nothing,
  wglRubbish_2: nothing,
  wglRubbish_3: nothing,
  ttbRubbish_1: nothing,
  ttbRubbish_2: nothing,
  ttbRubbish_3: nothing,

  spgSpe1: add('syringe'),
  spgSpe2: add('paint'),
  spgSpe3: add('scarf'),
  spgSpe4: [...add('bc_01', 'bc_01_01'), ...takeAway('dashu', 'lianzi')],
  spgSpe5: replace('lianhuatai', 'bc_02'),
  spgSpe6: add('bc_03'),
  spgSpe7: add('bc_04'),
  spgSpe8: add('bc_05'),

  ltwSpe1: add('watermelon'),
  ltwSpe2: replace('penquan', 'ltw_fountain'),
  ltwSpe3: add('head_flower'),
  ltwSpe4: replace('qiuqian', 'bc_06'),
  ltwSpe5: add('bc_07'),
  ltwSpe6: add('bc_08'),
  ltwSpe7: add('bc_09'),
  ltwSpe8: add('bc_10'),

  wglSpe1: add('glasses'),
  wglSpe2: add('horse'),
  wglSpe3: add('wgl_fountain'),
  wglSpe4: add('s_xin1_1'),
  wglSpe5: add('s_xin2_1'),
  wglSpe6: add('s_xin3_1'),
  wglSpe7: add('s_xin1_2'),
  wglSpe8: add('s_xin2_2'),

  ttbSpe1: add('bose'),
  ttbSpe2: replace('carousel_old', 'carousel'),
  ttbSpe3: add('broom'),
  ttbSpe4: add('xin2_2', 'xin2_3', 'xin2_1'),
  ttbSpe7: replace('tv_down', 'xin2_4'),
  ttbSpe8: add('xin1_1'),
  ttbSpe9: add('xin1_2'),
  ttbSpe10: add('xin3_1'),

  whpSpe1: [
    ...replace('whp_roller_front', 'whp_roller_front_levelup'),
    ...replace('whp_roller_back', 'whp_roller_back_levelup'),
  ],
  whpSpe2: replace('whp_slide', 'whp_slide_levelup'),
  whpSpe3: replace('whp_bed', 'whp_bed_levelup'),
  whpSpe4: add('whp_crab'),
  whpSpe5: add('whp_ball'),
  whpSpe6: add('whp_conch'),
  whpSpe7: add('whp_tortoise'),
  whpSpe8: add('whp_inkfish'),
  whpSpe9: add('whp_head4'),
  whpSpe10: add('whp_head3'),
  whpSpe11: add('whp_head2'),

  shcSpe1: replace('shc_tree', 'b_xin1_1'),
  shcSpe2: replace('shc_chair', 'b_xin2_1'),
  shcSpe3: add('b_xin3_1'),
  shcSpe4: replace('shc_circle2', 'b_xin1_2'),
  shcSpe5: replace('shc_stairs', 'b_xin2_2'),

  kcSpe1: add('cj1_1', 'banzi'),
  kcSpe2: add('cj1_2'),
  kcSpe3: add('cj2_1', 'shiping3'),
  kcSpe4: add('cj2_2'),
  kcSpe5: add('cj3_1'),
};

/** Makes the changes of an event, and saves the house. Unknown names do nothing. */
export function triggerHouseMapEvent(house: HouseCenter, name: string) {
  if (!Object.hasOwn(MAP_EVENTS, name)) return;
  const changes = MAP_EVENTS[name as HouseMapEvent];
  for (const { appears, leaves } of changes) {
    if (appears) house.createHideNode(appears, true);
    const old = leaves && house.findAnywhere(leaves);
    if (old) remove(house, old);
  }
  if (changes.length > 0) house.saveData();
  Logger.log('触发娃娃屋地图事件:', name);
}

/**
 * Brings back the prizes that she owns if the house no longer has them. It is stored apart from her record, and only on
 * this device.
 */
export function restorePrizes(house: HouseCenter) {
  for (const { id, events } of Object.values(db.get_item_db_map())) {
    if (events?.[0] !== house.houseId || !models.mItem.isOwned(id)) continue;
    const [, event] = events;
    const things = MAP_EVENTS[event].flatMap(({ appears }) => appears ?? []);
    if (!things.some((name) => house.findAnywhere(name))) triggerHouseMapEvent(house, event);
  }
}

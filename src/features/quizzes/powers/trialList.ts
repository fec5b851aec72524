import { POWER, type Power } from '../../../contracts/shared';
import type { ReuseScrollList } from '../../../ui/components/ReuseScrollList';
import { fadeInEntry } from '../../../ui/effects/entrances';
import { mgrPowerTest } from '../mgrPowerTest';
import { PowerTestQuestItem } from './PowerTestQuestItem';

/** Shows the quests of a trial in a list. They fade in after `delay` seconds. */
export function showTrials(list: ReuseScrollList<PowerTestQuestItem>, power: Power, delay = 0) {
  list.onItemCreate = () =>
    fadeInEntry(new PowerTestQuestItem({ bFire: power === POWER.fire, bWater: power === POWER.water }), delay);
  list.onItemChange = (item, index) => {
    const id = mgrPowerTest.questsOf(power)[index];
    if (id) item.refreshItem(id, index);
  };
  list.updateList(mgrPowerTest.questsOf(power).length);
}

import type { QuestId } from '../../contracts/rows';
import { COLOR_EGGS_QUEST } from '../../data/constants/features';
import { GameStatistics } from '../../data/statistics/GameStatistics';
import type { ValueOf } from '../../tables/types';
import { EggGetPanel } from './EggGetPanel';
import { mgrColorEggs } from './mgrColorEggs';

/**
 * Statistics event of the first egg of the glass slipper; the others follow it. The value says how the player got the
 * egg.
 */
const EVENT = 2606;
const GOT = { byAd: 1, free: 2 } as const;

/** A colour egg of the glass slipper. No way leads here yet. */
export class PanelColorEggGet extends EggGetPanel {
  constructor(questId: QuestId) {
    super('get_shoe_color_egg', questId);
  }

  protected onWatched() {
    this.collect(GOT.byAd);
  }
  protected onClaimed() {
    this.collect(GOT.free);
  }
  private collect(how: ValueOf<typeof GOT>) {
    GameStatistics.statisCommonEvent(EVENT + Number(this.context) - Number(COLOR_EGGS_QUEST.HUAI_BIAO), how);
    mgrColorEggs.commit(this.context, how === GOT.byAd);
  }
}

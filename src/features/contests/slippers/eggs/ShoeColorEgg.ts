import { COLOR_EGGS_QUEST } from '../../../../data/constants/features';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { mgrColorEggs } from '../../../../hub/eggs/mgrColorEggs';
import { WallEgg } from '../../../../hub/eggs/WallEgg';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { withNodes } from '../../../../ui/base/withNodes';

const AD = 'get_shoe_color_egg';
/** Statistics event of the first egg; the others follow it. */
const EVENT = 2606;
const BY_AD = 1;

const NODES = { cc_buttonAdvGet: 'UIButton' } as const;

/** An egg of the slipper. */
export class ShoeColorEgg extends withNodes(WallEgg, NODES) {
  static readonly RESOURCE = 'res/prefab/ShoeColorEgg.json';

  /** The ad counts even if the wall has been closed meanwhile. */
  private readonly ad = this.own(
    new AskedAd(AD, (questId) => {
      if (questId !== this.questId || mgrColorEggs.isFinished(questId)) return false;
      GameStatistics.statisCommonEvent(EVENT + Number(questId) - Number(COLOR_EGGS_QUEST.HUAI_BIAO), BY_AD);
      mgrColorEggs.commit(questId, true);
      return true;
    }),
  );

  override onCreateComplete() {
    super.onCreateComplete();
    this.registerMsg({ QUEST_STATE_CHANGE: ({ questId }) => questId === this.questId && this.refresh() });
  }
  protected override refresh() {
    super.refresh();
    this.buttonAdvGet.node.visible = !mgrColorEggs.isFinished(this.questId) && mgrAdv.checkActive(AD);
  }
  on_click_buttonAdvGet() {
    this.ad.play(this.questId);
  }
}

import type { QuestId } from '../../../../contracts/rows';
import { COLOR_EGGS_QUEST } from '../../../../data/constants/features';
import { models } from '../../../../data/models/models';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { mgrColorEggs } from '../../../../hub/eggs/mgrColorEggs';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { ViewBase } from '../../../../ui/base/ViewBase';
import { withNodes } from '../../../../ui/base/withNodes';

const AD = 'get_shoe_color_egg';
/** Statistics event of the first egg; the others follow it. */
const EVENT = 2606;
const BY_AD = 1;

const NODES = { cc_spriteEgg: 'Sprite', cc_buttonAdvGet: 'UIButton', cc_spriteAdFlag: 'Sprite' } as const;

/** An egg of the slipper, with a look at what is in it. An ad opens it, however far its search has come. */
export class ShoeColorEgg extends withNodes(ViewBase<void>, NODES) {
  static readonly RESOURCE = 'res/prefab/ShoeColorEgg.json';
  override resourceName = ShoeColorEgg.RESOURCE;

  private questId: QuestId = '';
  /** The ad also pays when the wall has closed meanwhile. */
  private readonly ad = new AskedAd(AD, (questId) => {
    if (questId !== this.questId || mgrColorEggs.isFinished(questId)) return;
    GameStatistics.statisCommonEvent(EVENT + Number(questId) - Number(COLOR_EGGS_QUEST.HUAI_BIAO), BY_AD);
    mgrColorEggs.commit(questId, true);
  });

  override onCreateComplete() {
    mgrAdv.setAdFlag(this.spriteAdFlag);
    this.registerMsg({ QUEST_STATE_CHANGE: ({ questId }) => questId === this.questId && this.refresh() });
    this.startProcMsg();
  }
  fillData(questId: QuestId) {
    this.questId = questId;
    this.callIfLoaded(() => this.refresh());
  }
  private refresh() {
    const [award] = models.mQuest.getAwardItems(this.questId);
    const icon = award && db.get_item_db(award.itemId)?.icon;
    if (icon) this.spriteEgg.loadImage(icon);
    this.buttonAdvGet.node.visible = !mgrColorEggs.isFinished(this.questId) && mgrAdv.checkActive(AD);
  }
  on_click_buttonAdvGet() {
    this.ad.play(this.questId);
  }

  override dispose() {
    this.stopProcMsg();
    this.ad.dispose();
    super.dispose();
  }
}

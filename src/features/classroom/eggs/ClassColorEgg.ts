import type { QuestId } from '../../../contracts/rows';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import { mgrColorEggs } from '../../../hub/eggs/mgrColorEggs';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';

const AD = 'open_class_egg';

const NODES = {
  cc_spriteLight: 'Sprite',
  cc_spriteEgg: 'Sprite',
  cc_buttonOpen: 'UIButton',
  cc_spriteAdFlag: 'Sprite',
} as const;

/** A colour egg on the wall of the classroom, with a look at what is in it. An ad opens it, whether it was found or not. */
export class ClassColorEgg extends withNodes(ViewBase<void>, NODES) {
  static readonly RESOURCE = 'res/prefab/ClassColorEgg.json';
  override resourceName = ClassColorEgg.RESOURCE;

  private questId: QuestId = '';
  private readonly ad = new AskedAd(AD, (questId) => {
    if (questId === this.questId && !mgrColorEggs.isFinished(questId)) this.open();
  });

  override onCreateComplete() {
    mgrAdv.setAdFlag(this.spriteAdFlag);
  }
  fillData(questId: QuestId) {
    this.questId = questId;
    this.callIfLoaded(() => this.refresh());
  }
  private refresh() {
    const [award] = models.mQuest.getAwardItems(this.questId);
    const icon = award && db.get_item_db(award.itemId)?.icon;
    if (icon) this.spriteEgg.loadImage(icon);
    const isOffered = !mgrColorEggs.isFinished(this.questId) && mgrAdv.checkActive(AD);
    if (isOffered) mgrAdv.statisVideoShow(AD);
    this.buttonOpen.node.visible = isOffered;
    this.spriteLight.visible = !mgrColorEggs.isFinished(this.questId);
  }
  /** The ad also pays when the wall has closed meanwhile. */
  private open() {
    mgrColorEggs.accept(this.questId);
    mgrColorEggs.commit(this.questId, true);
    if (!this.isDisposed) this.refresh();
  }
  on_click_buttonOpen() {
    if (!mgrColorEggs.isFinished(this.questId)) this.ad.play(this.questId);
  }

  override dispose() {
    this.ad.dispose();
    super.dispose();
  }
}

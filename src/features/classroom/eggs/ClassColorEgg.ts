/*
 * Draws one egg and opens it in return for an ad. The tap hands the current quest id to the ad,
 * whose callback checks it again before the quest is accepted and committed.
 */
import { mgrColorEggs } from '../../../hub/eggs/mgrColorEggs';
import { WallEgg } from '../../../hub/eggs/WallEgg';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { withNodes } from '../../../ui/base/withNodes';

const AD = 'open_class_egg';

const NODES = { cc_spriteLight: 'Sprite', cc_buttonOpen: 'UIButton' } as const;

/** A colour egg on the wall of the classroom. It shines until it is opened. */
export class ClassColorEgg extends withNodes(WallEgg, NODES) {
  static readonly RESOURCE = 'res/prefab/ClassColorEgg.json';

  private readonly ad = this.own(
    new AskedAd(AD, (questId) => {
      // The egg may show another quest, or be open already, by the time the ad ends. Returning
      // false then keeps a quest from being committed twice.
      if (questId !== this.questId || mgrColorEggs.isFinished(questId)) return false;
      this.open();
      return true;
    }),
  );

  override onCreateComplete() {
    super.onCreateComplete();
    this.registerMsg({
      ADV_SHOW_SUC: () => {
        if (mgrColorEggs.isFinished(this.questId)) this.refresh();
      },
    });
  }
  protected override refresh() {
    super.refresh();
    const isClosed = !mgrColorEggs.isFinished(this.questId);
    // The button needs an available ad, while the light depends on the quest alone.
    this.buttonOpen.node.visible = isClosed && mgrAdv.offer(AD);
    this.spriteLight.visible = isClosed;
  }
  /** The ad also counts if the wall has been closed meanwhile. */
  private open() {
    mgrColorEggs.accept(this.questId);
    mgrColorEggs.commit(this.questId, true);
  }
  on_click_buttonOpen() {
    this.ad.play(this.questId);
  }
}

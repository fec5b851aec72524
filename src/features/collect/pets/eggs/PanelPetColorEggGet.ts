import type { QuestId } from '../../../../contracts/rows';
import { models } from '../../../../data/models/models';
import { db } from '../../../../data/tables/db';
import { EggGetPanel } from '../../../../hub/eggs/EggGetPanel';
import { mgrColorEggs } from '../../../../hub/eggs/mgrColorEggs';
import { mgrJumpPanel } from '../../../../hub/game/mgrJumpPanel';
import { JUMP_PANEL } from '../../../../tables/codes';
import { withNodes } from '../../../../ui/base/withNodes';

/** An egg of the deer. With the ad it is ripe at once, and can then be opened on its wall. */
export class PanelPetColorEggGet extends withNodes(EggGetPanel, { cc_spriteEgg: 'Sprite' }) {
  constructor(questId: QuestId) {
    super('get_pet_color_egg', questId);
  }

  override buildUi() {
    super.buildUi();
    if (this.isClosing) return;
    const [picture] = db.get_color_egg_db(this.context)?.colorEggImage ?? [];
    if (picture) this.spriteEgg.loadImage(`res/texture/color_eggs/${picture}.png`);
  }

  protected onWatched() {
    models.mQuest.finishQuest(this.context);
    mgrJumpPanel.jumpTo(JUMP_PANEL.PET);
  }
  protected onClaimed() {
    // The egg's time is over, even if its quest does not know that yet.
    mgrColorEggs.finishColorEgg(this.context);
    mgrColorEggs.commit(this.context);
  }
}

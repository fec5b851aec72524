import type { PanelContexts } from '../../../../contracts/panels';
import { db } from '../../../../data/tables/db';
import { mgrColorEggs } from '../../../../hub/eggs/mgrColorEggs';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { stress } from '../../../../ui/widgets/inks';
import { SimpleRichText } from '../../../../ui/widgets/SimpleRichText';

const NODES = {
  cc_buttonGo: 'UIButton',
  cc_nodeDesc: 'Sprite',
  cc_spriteImage: 'Sprite',
} as const;

/** Says that a clue to an egg was found, and describes the next one. */
export class PanelShoeColorEggTip extends withNodes(PanelBase<PanelContexts['PanelShoeColorEggTip']>, NODES) {
  override buildUi() {
    const { questId, stepIdx } = this.context;
    const { colorEggTips, colorEggImage } = db.get_color_egg_db(questId) ?? {};
    const place = colorEggTips?.[stepIdx];
    if (place) {
      this.nodeDesc.addChild(new SimpleRichText(stress(24, '下一条线索似乎在', place), { align: 'center' }));
    }
    // The first clue has no picture, because the search starts there.
    const picture = colorEggImage?.[stepIdx - 1];
    if (picture) this.spriteImage.loadImage(`res/texture/color_eggs/${picture}.png`);
  }
  on_click_buttonGo() {
    const { questId, stepIdx } = this.context;
    this.closeWith(() => mgrColorEggs.tryJumpToColorEgg(questId, stepIdx));
  }
}

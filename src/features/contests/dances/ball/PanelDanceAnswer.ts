/*
 * Explains one dance: its name in the title, a hint, and a marker in one of nine cells. The
 * context names the dance and decides which of two tables it is looked up in, and the jump button
 * closes the panel with the context's fOnJump. A dance that the table lacks leaves the title, the
 * hint and the marker as the layout has them.
 */
import type { PanelContexts } from '../../../../contracts/panels';
import { db } from '../../../../data/tables/db';
import type { DanceRow } from '../../../../tables/dance';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { numbered, withNodes } from '../../../../ui/base/withNodes';
import { stress } from '../../../../ui/widgets/inks';
import { SimpleRichText } from '../../../../ui/widgets/SimpleRichText';

const TEXT = { width: 165, y: -7, lineHeight: 8 };
const TICK_X = 168;

const NODES = {
  cc_labelTitle: 'Label',
  cc_nodeDesc: 'Sprite',
  ...numbered('cc_node', [1, 2, 3, 4, 5, 6, 7, 8, 9], 'Sprite'),
  cc_spriteTip: 'Sprite',
  cc_spriteTick: 'Sprite',
  cc_buttonJump: 'UIButton',
  cc_labelJump: 'Label',
} as const;

/** Shows where the magic circle for a dance must be drawn. Both balls use this panel. */
export class PanelDanceAnswer extends withNodes(PanelBase<PanelContexts['PanelDanceAnswer']>, NODES) {
  override buildUi() {
    const { btnText, bFromDanceWithMe, danceAnimId } = this.context;
    if (btnText) this.labelJump.text = btnText;
    const dance = bFromDanceWithMe
      ? db.get_dance_with_me_anim_db_map()[danceAnimId]
      : db.get_dance_anim_db_map()[danceAnimId];
    if (dance) this.tell(dance);
  }
  private tell({ name, tips, tipPos }: Readonly<DanceRow>) {
    this.labelTitle.text = `如何跳出${name}`;
    const text = stress(26, '把召唤阵画在\n画板', tips ?? '', '有几率触发');
    this.nodeDesc.addChild(new SimpleRichText(text, TEXT));
    // A tipPos of 5, for example, moves the tip to the origin of node5. With 0 or no position, it
    // stays where the layout has it.
    if (tipPos) this[`node${tipPos}`].addChild(this.spriteTip).pos(0, 0);
    this.spriteTick.x = TICK_X;
  }

  on_click_buttonJump() {
    this.closeWith(this.context.fOnJump);
  }
}

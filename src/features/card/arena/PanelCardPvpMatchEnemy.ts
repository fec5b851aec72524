import type { PanelContexts } from '../../../contracts/panels';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { randomOne } from '../../../core/tools/picks';
import { db } from '../../../data/tables/db';
import { mgrGame } from '../../../hub/game/mgrGame';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';

const SECONDS = 3;
const STEP = 0.2;
/** How many dots appear one by one after the text, before they start again. */
const DOTS = 4;

const NODES = {
  cc_spritePvpMatch: 'Sprite',
  cc_spriteDealMatch: 'Sprite',
  cc_headPlayer: 'Sprite',
  cc_spriteIcon: 'Sprite',
  cc_labelTime: 'Label',
} as const;

/** Searches for rivals, or for somebody to trade with: faces fly past, and then it closes by itself. */
export class PanelCardPvpMatchEnemy extends withNodes(
  PanelBase<PanelContexts['PanelCardPvpMatchEnemy'] | undefined>,
  NODES,
) {
  override panelStyle = PANEL_STYLE.overlay;

  private steps = 0;

  override buildUi() {
    const isTrade = !!this.context?.bDeal;
    this.spriteDealMatch.visible = isTrade;
    this.spritePvpMatch.visible = !isTrade;
    this.headPlayer.loadImage(mgrGame.head);
    this.labelTime.text = `匹配中（${SECONDS}s）`;
    this.showFace();
    this.schedule(STEP, this.search);
    this.scheduleOnce(SECONDS, this.finish);
  }
  private search() {
    this.steps += 1;
    this.showFace();
    // Counted in steps, so that no rounding adds a second.
    const left = Math.ceil((SECONDS / STEP - this.steps) * STEP - 0.001);
    this.labelTime.text = `匹配中${'.'.repeat(this.steps % DOTS)}（${Math.max(0, left)}）`;
  }
  private showFace() {
    const face = randomOne(Object.values(db.get_rank_name_db_map()));
    if (face) this.spriteIcon.loadImage(face.icon);
  }
  private finish() {
    this.context?.fOnClose?.();
    this.close();
  }
}

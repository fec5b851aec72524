import type { PanelContexts } from '../../../contracts/panels';
import { ResLoader } from '../../../core/load/ResLoader';
import { clearTween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { introduceRivals, portraitOf } from '../../../hub/cast/introduceRivals';
import { mgrAlert } from '../../../hub/mgrAlert';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { mgrCard } from '../mgrCard';
import { addCardFiles } from './attacks';

const NODES = {
  cc_spriteEnemyRole: 'Sprite',
  cc_spriteMyRole: 'Sprite',
  cc_spriteVS: 'Sprite',
  cc_nodeLeftTop: 'Sprite',
} as const;

/** Shows who plays with whom, while the effects of their cards load. */
export class PanelCardFightingTransition extends withNodes(
  PanelBase<PanelContexts['PanelCardFightingTransition']>,
  NODES,
) {
  override resourceName = 'res/ui/PanelCardFightingTransition.json';
  override panelStyle = PANEL_STYLE.fullScreen;

  private isShown = false;
  private areEffectsLoaded = false;

  override addPreloadRes(loader: ResLoader) {
    for (const character of [this.context.enemyRoleIdx, this.context.myRoleIdx]) loader.addImage(portraitOf(character));
  }
  override buildUi() {
    this.loadEffects();
    introduceRivals(this, this.context, 1, () => {
      this.isShown = true;
      this.actionNext();
    });
  }
  private loadEffects() {
    const mine = Object.values(mgrCard.getInBattleCardInfo()).filter(Boolean);
    const loader = new ResLoader('PanelCardFighting');
    for (const [cardId] of this.context.enemyCardInfos) addCardFiles(loader, cardId);
    for (const cardId of mine) addCardFiles(loader, cardId);
    loader.setLoadingCallback(() => {
      this.areEffectsLoaded = true;
      this.actionNext();
    });
    loader.loadAll();
  }

  private actionNext() {
    if (!this.isShown || !this.areEffectsLoaded || this.isDisposed) return;
    mgrAlert.openPanelLoading('PanelCardFighting', this.context, () => this.close());
  }

  override dispose() {
    if (this.spriteVS) clearTween(this.spriteVS);
    super.dispose();
  }
}

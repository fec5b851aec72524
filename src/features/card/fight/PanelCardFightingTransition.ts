import type { PanelContexts } from '../../../contracts/panels';
import type { ContractIdx } from '../../../contracts/rows';
import { ResLoader } from '../../../core/load/ResLoader';
import { clearTween, OPTION, PROP, tween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { db } from '../../../data/tables/db';
import { mgrAlert } from '../../../hub/mgrAlert';
import type { Sprite } from '../../../platform';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { mgrCard } from '../mgrCard';
import { addCardFiles } from './attacks';

/** The friends come in from the edges of the screen, so far from their places. */
const WAY_IN = 576;
const SECONDS = { slide: 0.7, grow: 0.4, stay: 0.8 };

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
    for (const url of [this.pictureOf(this.context.enemyRoleIdx), this.pictureOf(this.context.myRoleIdx)]) {
      loader.addImage(url);
    }
  }
  private pictureOf(character: ContractIdx) {
    const role = db.get_role_contract_db(character)?.roleId;
    return (role && db.get_role_db(role)?.image) || '';
  }

  override buildUi() {
    this.spriteEnemyRole.loadImage(this.pictureOf(this.context.enemyRoleIdx));
    this.spriteMyRole.loadImage(this.pictureOf(this.context.myRoleIdx));
    this.loadEffects();
    this.playUiAction();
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

  private playUiAction() {
    const slideIn = (node: Sprite, from: number) => {
      const { x } = node;
      node.x = x + from;
      tween(node).to(SECONDS.slide, { x }, OPTION.BACK_OUT).start();
    };
    slideIn(this.spriteEnemyRole, -WAY_IN);
    slideIn(this.spriteMyRole, WAY_IN);
    Object.assign(this.spriteVS, PROP.SCALE0);
    tween(this.spriteVS)
      .delay(SECONDS.slide)
      .to(SECONDS.grow, PROP.SCALE1, OPTION.BACK_OUT)
      .delay(SECONDS.stay)
      .call(() => {
        this.isShown = true;
        this.actionNext();
      })
      .start();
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

import type { PanelContexts } from '../../../contracts/panels';
import type { EffectId } from '../../../contracts/rows';
import type { ResLoader } from '../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { mgrSound } from '../../../core/sound/mgrSound';
import { db } from '../../../data/tables/db';
import { whenInFront } from '../../../hub/game/afterGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { withNodes } from '../../../ui/base/withNodes';
import { growIn } from '../../../ui/effects/entrances';
import { playTurning } from '../../../ui/effects/loops';
import { markCardSeen } from './lifeStory';
import { ScratchCover } from './ScratchCover';

/** The effect around the open card. */
const FRAME: EffectId = 'eff_ui_guaka_bk';
/** How many seconds the light behind the card takes to turn once. */
const TURN = 5;
/** How many seconds the player has to look at the ending. */
const ADMIRE = 1.5;
const SHARE_SLOT = 57;

const NODES = {
  cc_touchMask: 'Sprite',
  cc_imageLight: 'Sprite',
  cc_spriteEnd: 'Sprite',
  cc_spriteMaskGua: 'Sprite',
  cc_spriteMask: 'Sprite',
  cc_spriteTips: 'Sprite',
  cc_spriteNew: 'Sprite',
  cc_buttonBack: 'UIButton',
} as const;

/** How the girl will live: a card that the player scratches open. */
export class PanelZhenZhenLifeEnd extends withNodes(PanelBase3D<PanelContexts['PanelZhenZhenLifeEnd']>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  private readonly picture = db.get_zhenzhen_life_ending_db_arr().find(({ id }) => id === this.context.id)?.textureUrl;

  override addPreloadRes(loader: ResLoader) {
    loader.addParticleId(FRAME);
    loader.addImage(this.picture);
  }
  /** Without its cover there is nothing to scratch. The card waits until the player comes again. */
  protected override get canStand() {
    return this.spriteMask.texture?.ready === true;
  }
  override buildUi() {
    this.spriteEnd.loadImage(this.picture);
    playTurning(this.imageLight, TURN);
  }
  override onOpenComplete() {
    super.onOpenComplete();
    this.spriteEnd.visible = true;
    new ScratchCover(this.touchMask, this.spriteMaskGua, this.spriteMask, () => this.reveal());
  }

  private reveal() {
    for (const node of [this.touchMask, this.spriteMaskGua, this.spriteTips]) node.visible = false;
    this.playEffectOn(FRAME, this.spriteEnd).setScale(1, 0.9, 1);
    mgrSound.playSound('xtzz_3');
    markCardSeen();
    if (this.context.isNew) growIn(this.spriteNew);
    this.scheduleOnce(ADMIRE, () => this.offerShare());
  }
  /** The story goes on in the same way if the player shares, if she declines, and if she cannot share. */
  private offerShare() {
    const goOn = () => {
      if (this.isDisposed || this.buttonBack.node.visible) return;
      this.buttonBack.node.visible = true;
      const offer = { fOnContract: () => this.close() };
      whenInFront(this, () => mgrAlert.openPanelLoading('PanelZhenzhenLifeContract', offer));
    };
    mgrAlert.tryOpenShare(this, SHARE_SLOT, '快和小伙伴们分享吧！', '恭喜你完成了蓁蓁人生！', goOn, goOn, goOn);
  }

  on_click_buttonBack() {
    this.close();
  }
  override dispose() {
    super.dispose();
    this.context.fOnCloseCall?.();
  }
}

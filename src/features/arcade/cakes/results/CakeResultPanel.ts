import type { PanelContexts } from '../../../../contracts/panels';
import { _G } from '../../../../core/_G';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { PanelDialogCat } from '../../../../hub/cat/PanelDialogCat';
import { whenInFront } from '../../../../hub/game/afterGame';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { AskedAd, TOO_LATE } from '../../../../services/ads/AskedAd';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { PanelBase3D } from '../../../../ui/base/PanelBase3D';
import { withNodes } from '../../../../ui/base/withNodes';
import { playEnding } from '../../../../ui/effects/verdict';
import { DOUFU_VERSIONS, type DouFuVersion } from '../../constants';
import { showDancer } from '../dancer';

const REVIVE_AD = 'add_dou_fu_score';
const CAT_SLOT = 12;
const SHARE = { shareIdx: 20, desc: '快让朋友们看看你的跳糕糕表现吧！', descWithoutShare: '跳糕糕真有趣！' };

const NODES = {
  cc_animNode: 'Sprite',
  cc_buttonAdv: 'UIButton',
} as const;

/** The end of a run on the cakes. An ad brings the dancer back, once a run. */
export abstract class CakeResultPanel extends withNodes(PanelBase3D<PanelContexts['PanelDouFuOver']>, NODES) {
  private readonly reviveAd = this.own(new AskedAd(REVIVE_AD, () => this.onAdWatched()));

  override addPreloadRes(loader: ResLoader) {
    loader.addParticleId('305');
  }

  protected showDancer(version: DouFuVersion, motion: 'win' | 'lose') {
    if (motion === 'lose') playEnding(false);
    showDancer(this.animNode, DOUFU_VERSIONS[version].role, motion, 0.9);
  }
  protected offerRevival() {
    this.buttonAdv.node.visible = !this.context.isAlived && mgrAdv.offer(REVIVE_AD);
  }
  protected offerShare() {
    PanelDialogCat.tryOpenPanel(CAT_SLOT);
    mgrAlert.offerShare(SHARE, this);
  }

  on_click_buttonAdv() {
    this.reviveAd.play();
  }
  /**
   * The run goes on as soon as the player can dance. After she has left, the ad must not revive the dancer of a later
   * run.
   */
  private onAdWatched(): boolean {
    if (this.isClosing) return false;
    whenInFront(
      this,
      () => this.revive(),
      () => this.reviveAd.makeUp(TOO_LATE),
    );
    return true;
  }
  /** Only the game knows whether the dancer can still be revived. */
  protected revive() {
    _G.sendMsg('MSG_DOU_FU_GAME_ALIVE');
    this.close();
  }
}

/*
 * Offers extra energy for watching an ad after a lost endless run. The screen shows the current
 * energy and lets a second bar grow to where the ad would bring it. A finished ad adds the energy
 * and looks for chips again, while continue leaves the energy as it is. Both ways end in leave,
 * which closes the panel and hands the run's result to leaveForStaff.
 */
import type { PanelContexts } from '../../../../contracts/panels';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { tween } from '../../../../core/motion/tween';
import { Timer } from '../../../../core/Timer';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { DOUFU_VERSION, DOUFU_VERSIONS } from '../../constants';
import { showDancer } from '../dancer';
import { showEnergy } from '../energyBar';
import { PeiZhengEnergy } from '../PeiZhengEnergy';
import { leaveForStaff } from './leaveForStaff';

export const ENERGY_AD = 'double_peizheng_energy';
/** Statistics event: what is done with the offer. */
const OFFER = 20435;
const ANSWER = { declined: 0, ad: 1 };

const NODES = {
  cc_animNode: 'Sprite',
  cc_barMaskMore: 'UIBarMask',
  cc_barMask: 'UIBarMask',
  cc_labelPercent: 'Label',
  cc_labelAdvScore: 'Label',
  cc_buttonContinue: 'UIButton',
  cc_buttonDoubleScoreAdv: 'UIButton',
} as const;

/** After several lost runs, an ad offers a good share of the full energy. */
export class PanelDouFuPeiZhengAddScore extends withNodes(
  PanelBase<PanelContexts['PanelDouFuPeiZhengAddScore']>,
  NODES,
) {
  private readonly ad = this.own(new AskedAd(ENERGY_AD, () => this.takeEnergy()));

  /**
   * Rounded down to whole energy: with a full energy of 800 and an offer of 15 percent, 120 is
   * added. The preview and the reward both use this getter, so they agree.
   */
  private get addScore() {
    return Math.floor((PeiZhengEnergy.gameCfg.peizhengFullEnergy * this.context.addPercner) / 100);
  }

  /**
   * The dancer's figure is loaded ahead because buildUi shows it at once.
   */
  override addPreloadRes(loader: ResLoader) {
    loader.addSpine(DOUFU_VERSIONS[DOUFU_VERSION.endless].role);
  }
  override buildUi() {
    const energy = PeiZhengEnergy.curPeiZhengEnergy;
    showEnergy(this, energy);
    showDancer(this.animNode, DOUFU_VERSIONS[DOUFU_VERSION.endless].role, 'lose', 0.9);
    mgrAdv.statisVideoShow(ENERGY_AD);
    this.labelAdvScore.text = `额外${Math.floor(this.context.addPercner)}%`;
    // The second bar starts level with the first, so that the tween shows just the gain.
    this.barMaskMore.progress = this.barMask.progress;
    this.followBar();
    // percentOf works in percent, while the bar's progress is a share from 0 to 1.
    const progress = PeiZhengEnergy.percentOf(energy + this.addScore) / 100;
    tween(this.barMaskMore).delay(0.5).to(0.5, { progress }).start();
    // The bar moves for half a second after a pause, so the words are placed anew in each frame.
    Timer.callLoopFrame(1, () => this.followBar(), this.labelAdvScore);
  }
  /** Moves the words to the end of the bar. */
  private followBar() {
    this.labelAdvScore.x = this.barMaskMore.node.x + this.barMaskMore.progressPosition;
  }

  on_click_buttonDoubleScoreAdv() {
    GameStatistics.statisCommonEvent(OFFER, ANSWER.ad);
    this.ad.play();
  }
  private takeEnergy() {
    // Starts the count of lost runs afresh, so the next offer has to build up again.
    PeiZhengEnergy.failCount = 0;
    PeiZhengEnergy.curPeiZhengEnergy += this.addScore;
    const isNew = PeiZhengEnergy.refreshChip(PeiZhengEnergy.curPeiZhengEnergy);
    // A chip may come from the run itself or from the added energy. Either one has to open the
    // mirror, so the earlier flag must not be overwritten.
    this.leave(this.context.bNewPiece || isNew);
  }
  on_click_buttonContinue() {
    this.leave(this.context.bNewPiece);
  }
  private leave(bNewPiece: boolean) {
    this.closeWith(() => {
      GameStatistics.statisCommonEvent(OFFER, ANSWER.declined);
      leaveForStaff({ bNewPiece, score: this.context.score, from: this.labelPercent });
    });
  }
}

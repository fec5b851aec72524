/*
 * Settles a lost endless run. While the screen is built, the run's held score joins the saved
 * energy, new chips are looked for and an ad offer may be prepared. A revival undoes the energy
 * part before the game goes on. Continue and close share one way out, which passes through the ad
 * panel if an offer is ready and otherwise goes straight to leaveForStaff.
 */
import { models } from '../../../../data/models/models';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { withNodes } from '../../../../ui/base/withNodes';
import { DOUFU_VERSION } from '../../constants';
import { STAFF } from '../cakeStages';
import { showEnergy } from '../energyBar';
import { PeiZhengEnergy } from '../PeiZhengEnergy';
import { DouFuGame } from '../run/DouFuGame';
import { CakeResultPanel } from './CakeResultPanel';
import { leaveForStaff } from './leaveForStaff';
import { ENERGY_AD } from './PanelDouFuPeiZhengAddScore';

/** The value of a partner row's statistics event: the run was lost. */
const LOST = 1;

const NODES = { cc_buttonContinue: 'UIButton', cc_barMask: 'UIBarMask', cc_labelPercent: 'Label' } as const;

/** The endless run is over, and its score becomes energy. A revival takes it back until the run ends again. */
export class PanelDouFuOverPeiZheng extends withNodes(CakeResultPanel, NODES) {
  private lastScore = 0;
  /** This run has earned a chip, or the staff is ready. */
  private bNewPiece = false;
  /** Percent of the full energy that an ad offers. */
  private addPercner = 0;

  private get score() {
    return this.context.score ?? 0;
  }

  override buildUi() {
    // Must be read before takeEnergy raises the energy, because revive goes back to this value.
    this.lastScore = PeiZhengEnergy.curPeiZhengEnergy;
    this.takeEnergy();
    const energy = PeiZhengEnergy.curPeiZhengEnergy;
    const { statistics } = PeiZhengEnergy.getCurPartnerConfig(energy);
    if (statistics) GameStatistics.statisCommonEvent(statistics, LOST, DouFuGame.instance?.curFloor ?? 0);
    showEnergy(this, energy);
    this.showDancer(DOUFU_VERSION.endless, 'lose');
    this.offerRevival();
    this.offerShare();
  }
  private takeEnergy() {
    const full = PeiZhengEnergy.gameCfg.peizhengFullEnergy;
    // The bar was full before this run, so nothing is added or counted as a failure. The mirror
    // still opens afterwards as long as the staff is not owned.
    if (this.lastScore >= full) {
      this.bNewPiece = !models.mItem.isOwned(STAFF);
      return;
    }
    if (this.score <= 0) return;
    PeiZhengEnergy.keepScore();
    this.bNewPiece = PeiZhengEnergy.refreshChip(PeiZhengEnergy.curPeiZhengEnergy);
    if (PeiZhengEnergy.curPeiZhengEnergy >= full) return;
    PeiZhengEnergy.failCount += 1;
    // Missing settings fall back to values that rule out an offer. With failCountToAdv 3, the
    // first two lost runs stop below and the third may offer the ad.
    const { failCountToAdv = Infinity, advAddPercent = 0 } = PeiZhengEnergy.curStageCfg ?? {};
    if (PeiZhengEnergy.failCount < failCountToAdv || advAddPercent <= 0) return;
    if (mgrAdv.checkActive(ENERGY_AD)) this.addPercner = advAddPercent;
  }

  protected override revive() {
    // The revived run keeps counting from its old score, so energy that already contains it would
    // count it twice. With 0 saved and 60 earned, the energy drops from 60 to 0 and the 60 is held
    // again.
    PeiZhengEnergy.curPeiZhengEnergy = this.lastScore;
    PeiZhengEnergy.holdScore(this.score);
    super.revive();
  }
  override on_click_buttonClose() {
    this.on_click_buttonContinue();
  }
  on_click_buttonContinue() {
    this.closeWith(() => {
      const { addPercner, bNewPiece, score } = this;
      // The ad panel receives the result and calls leaveForStaff itself, so the game screen is
      // told to close only after that panel.
      if (addPercner > 0) {
        mgrAlert.openPanelLoading('PanelDouFuPeiZhengAddScore', { addPercner, score, bNewPiece });
        return;
      }
      leaveForStaff({ bNewPiece, score, from: this.labelPercent });
    });
  }
}

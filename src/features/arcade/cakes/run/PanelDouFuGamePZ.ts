/*
 * Runs the endless mode, where a run's score is shown on top of the energy already stored.
 * showScore() compares each score with the one before for the gain label, then updates the
 * percentage and lets the bar follow after a flight of energy. When a resume message arrives,
 * goOn() notes whether a partner is there, resumes the game and counts down. The noted partner and
 * the last score belong to one run, so restart() resets both before the shared restart.
 */
import { _G } from '../../../../core/_G';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { clearTween, OPTION, PROP, tween } from '../../../../core/motion/tween';
import { models } from '../../../../data/models/models';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { GConfig } from '../../../../sdk/GConfig';
import { withNodes } from '../../../../ui/base/withNodes';
import { DOUFU_VERSION } from '../../constants';
import { STAFF } from '../cakeStages';
import { flyEnergy, percentText, showEnergy } from '../energyBar';
import { PeiZhengEnergy } from '../PeiZhengEnergy';
import { CakeGamePanel } from './CakeGamePanel';

/** Statistics event: a run starts. */
const BEGINS = 20437;
/** The value of a partner row's statistics event: the player has left the run. */
const LEFT = 2;

const NODES = {
  cc_addScore: 'Label',
  cc_barMask: 'UIBarMask',
  cc_labelPercent: 'Label',
  cc_labelAward: 'Label',
} as const;

/** The endless cakes, which fill the energy of a staff. */
export class PanelDouFuGamePZ extends withNodes(CakeGamePanel, NODES) {
  protected readonly version = DOUFU_VERSION.endless;
  /** Whether a partner was there when the run last went on. */
  private bPartner = false;
  /**
   * The base for the next gain: a score of 12 after 9 shows "+3".
   */
  private lastScore = 0;

  override addPreloadRes(loader: ResLoader) {
    super.addPreloadRes(loader);
    loader.addParticleId('314');
    loader.addPrefab2D('res/ui/PanelDouFuOverPeiZheng.json', 'res/ui/PanelDouFuPartnerConfirm.json');
  }
  override buildUi() {
    const { curPeiZhengEnergy, gameCfg } = PeiZhengEnergy;
    this.addScore.font = GConfig.bmf_score;
    this.clearScore();
    // Owning the staff goes first, even when the energy is full. With neither, the label keeps the
    // text it has.
    if (models.mItem.isOwned(STAFF)) this.labelAward.text = '已获得奖励';
    else if (curPeiZhengEnergy >= gameCfg.peizhengFullEnergy) this.labelAward.text = '快去解锁法杖吧';
    this.registerMsg({
      MSG_DOU_FU_GAME_RESUMT: () => this.goOn(),
      STAVE_PEIZHENG_CALLED_CLOSE_DOUFU: () => this.close(),
      SYS_KEY_DOWN: ({ keyCode }) => _G.H5_TEST && this.tryOut(String.fromCharCode(keyCode)),
    });
    super.buildUi();
  }
  protected override begin() {
    GameStatistics.statisCommonEvent(BEGINS);
    super.begin();
  }

  /**
   * Stores nothing: with 200 stored and a score of 30, the percentage is that of 230, and the next
   * call adds its whole score to the same 200.
   */
  protected showScore(score: number) {
    const gain = score - this.lastScore;
    // The flag changes only in goOn() and restart(), while the flight below asks the dancer
    // herself whether a partner is there now.
    if (this.bPartner && gain > 0) this.showGain(gain);
    this.curScore.text = `${score}`;
    this.lastScore = score;
    const energy = score + PeiZhengEnergy.curPeiZhengEnergy;
    this.labelPercent.text = percentText(energy);
    const from = this.game.role.localToGlobal({ x: 0, y: 0 });
    flyEnergy(from, this.barMask, this.game.role.hasPartner() ? 2 : 1, 0.7, () => {
      // The flight can outlast the panel, and a disposed panel's bar must not be moved.
      if (!this.isDisposed) this.barMask.progressTo(PeiZhengEnergy.percentOf(energy) / 100);
    });
  }
  private showGain(gain: number) {
    this.addScore.text = `+${gain}`;
    // The last showing ended transparent at full size, so both values are set back before the
    // label pops up. It grows for 0.2 seconds, stays for 0.2 and fades in 0.1.
    Object.assign(this.addScore, PROP.SCALE_ALPHA0);
    tween(this.addScore, true).to(0.2, PROP.SCALE_ALPHA1, OPTION.BACK_OUT).delay(0.2).to(0.1, PROP.ALPHA0).start();
  }

  protected override restart() {
    this.bPartner = false;
    this.lastScore = 0;
    this.clearScore();
    super.restart();
  }
  private clearScore() {
    this.curScore.text = '';
    // A motion still under way would raise the alpha again after it is set to 0 here.
    clearTween(this.addScore);
    this.addScore.alpha = 0;
    showEnergy(this, PeiZhengEnergy.curPeiZhengEnergy);
  }
  /**
   * Unlike in the levels, no start button comes between: the countdown begins at once.
   */
  protected revive() {
    this.startCountDown();
  }
  /** Goes on after the offer of a partner, or after a chip. */
  private goOn() {
    this.bPartner = this.game.role.hasPartner();
    this.game.resume();
    this.startCountDown();
  }

  override on_click_buttonBack() {
    // Without a current stage row, or without an event in it, only the statistics are skipped. The
    // score is kept and the close message sent all the same.
    const { statistics } = PeiZhengEnergy.curStageCfg ?? {};
    if (statistics) GameStatistics.statisCommonEvent(statistics, LEFT, this.game.curFloor);
    PeiZhengEnergy.keepScore();
    _G.sendMsg('MSG_CLOSE_DOU_FU_GAME');
  }
  /** Keys of a test build: a partner, and the poses of the two. */
  private tryOut(key: string) {
    // The pose keys only set the next pose, which shows at the next jump, landing or idle. F does
    // nothing without a partner.
    const { game } = this;
    if (key === 'A') game.addPartner();
    else if (key === 'S') game.role.setSingleState();
    else if (key === 'D') game.role.setDaoLiState();
    else if (key === 'F') game.role.setTogetherState();
  }
}

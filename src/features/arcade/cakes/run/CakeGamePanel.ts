/*
 * Hosts a DouFuGame on a screen and steers it through messages. Building the screen creates the
 * game and loads its level, then the start panel opens. Its callback leads through begin to the
 * countdown, and the cakes move only when that ends. A restart takes the same path after a reset.
 * Subclasses choose the version and decide how the score and a revival are shown.
 */
import type { PanelContexts } from '../../../../contracts/panels';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { Timer } from '../../../../core/Timer';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { GConfig } from '../../../../sdk/GConfig';
import { mgrVideoRecorder } from '../../../../services/share/mgrVideoRecorder';
import { PanelBase3D } from '../../../../ui/base/PanelBase3D';
import { withNodes } from '../../../../ui/base/withNodes';
import { playScaleOnce } from '../../../../ui/effects/entrances';
import { DOUFU_VERSION, DOUFU_VERSIONS, type DouFuVersion } from '../../constants';
import { DouFuGame } from './DouFuGame';

const COUNTDOWN = 3;
/**
 * DouFuGame plays these: 297 on a landing with a partner, 299 as well if the cake is cool, and 298
 * on a hit.
 */
const EFFECTS = ['297', '298', '299'] as const;

const NODES = {
  cc_gameBg: 'Sprite',
  cc_gameRoot: 'Sprite',
  cc_nodeCountDown: 'Sprite',
  cc_labelCountDown: 'Label',
  cc_buttonBack: 'UIButton',
  cc_buttonJump: 'UIButton',
  cc_curScore: 'Label',
} as const;

/** A screen on which cakes are stacked. Every press on it is a jump. */
export abstract class CakeGamePanel extends withNodes(PanelBase3D<PanelContexts['PanelDouFuGame']>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;
  protected abstract readonly version: DouFuVersion;
  protected game!: DouFuGame;

  override addPreloadRes(loader: ResLoader) {
    const { role, cake } = DOUFU_VERSIONS[this.version];
    loader.addParticleId(...EFFECTS);
    loader.addSpine(role, cake, DOUFU_VERSIONS[DOUFU_VERSION.levels].role);
  }

  override buildUi() {
    this.curScore.font = GConfig.bmf_score;
    this.labelCountDown.font = GConfig.bmf_laji;
    this.game = this.own(DouFuGame.create(this.gameRoot, this.gameBg, this.version));
    // Loading ends in a reset to the empty state, so the tower stands still until start is called.
    this.game.loadLevel(this.context.levelIdx);
    this.resNode.on('mousedown', this, this.onPress);
    // alive returns false if the run has not failed or its one revival is used. In that case
    // revive is not called.
    this.registerMsg({
      MSG_CLOSE_DOU_FU_GAME: () => this.close(),
      MSG_DOU_FU_ADD_SCORE: (score) => this.showScore(score),
      MSG_DOU_FU_GAME_RESTART: () => this.restart(),
      MSG_DOU_FU_GAME_ALIVE: () => this.game.alive() && this.revive(),
    });
    this.offerStart();
  }

  /**
   * Receives the total of the run, not the points just won. A second landing on the same cake
   * sends nothing.
   */
  protected abstract showScore(score: number): void;
  /** Lets the dancer stand again after a lost run. */
  protected abstract revive(): void;
  /** The player has agreed to start. */
  protected begin() {
    this.startCountDown();
  }

  private offerStart() {
    mgrVideoRecorder.startRecordGameVideo();
    const { levelIdx } = this.context;
    mgrAlert.openPanelLoading('PanelDouFuLevelStart', { levelIdx, callback: () => this.begin() });
  }
  protected restart() {
    // The reset also saves energy that the endless mode still holds, before the next run is
    // offered.
    this.game.reset();
    this.offerStart();
  }

  protected startCountDown() {
    // The 3 is shown outside the loop. Inside it, a count of 2 shows 1, and a count of 3 stops the
    // timer, clears the label and starts the game. After a revival start goes on with the same
    // tower, but a game still playing would be reset.
    this.showNumber(COUNTDOWN);
    Timer.callLoop(
      1,
      (timer) => {
        const left = COUNTDOWN - timer.count;
        if (left > 0) return this.showNumber(left);
        timer.stop();
        this.labelCountDown.text = '';
        this.game.start();
      },
      this,
    );
  }
  private showNumber(left: number) {
    this.labelCountDown.text = `${left}`;
    playScaleOnce(this.nodeCountDown);
  }

  private onPress() {
    // The whole screen takes presses, yet the jump button decides whether they count: hiding or
    // disabling it blocks them all.
    const { node, interactable } = this.buttonJump;
    if (node.visible && interactable) this.game.jump();
  }
  on_click_buttonBack() {
    this.close();
  }

  /**
   * The game stops the recording shortly before a result opens. This call covers a player who
   * leaves earlier.
   */
  override dispose() {
    mgrVideoRecorder.stopRecordGameVideo();
    super.dispose();
  }
}

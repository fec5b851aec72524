/*
 * Runs a level with a target score: the goal is announced first, and the shared cake panel does
 * the rest. A revival does not go on by itself. revive() swaps the jump button for the start
 * button, and a click on that swaps them back and begins the countdown.
 */
import type { ResLoader } from '../../../../core/load/ResLoader';
import { PROP, tween } from '../../../../core/motion/tween';
import { mgrVideoRecorder } from '../../../../services/share/mgrVideoRecorder';
import { withNodes } from '../../../../ui/base/withNodes';
import type { UIButton } from '../../../../ui/components/UIButton';
import { DOUFU_VERSION } from '../../constants';
import { showGoal } from '../showGoal';
import { CakeGamePanel } from './CakeGamePanel';

const CHANGES = 0.1;
const NODES = { cc_targetScore: 'Label', cc_buttonStart: 'UIButton' } as const;

/** One of the eleven levels of the cake game. */
export class PanelDouFuGame extends withNodes(CakeGamePanel, NODES) {
  protected readonly version = DOUFU_VERSION.levels;

  override addPreloadRes(loader: ResLoader) {
    super.addPreloadRes(loader);
    loader.addPrefab2D('res/ui/PanelDouFuOver.json');
  }
  override buildUi() {
    showGoal(this.targetScore, this.context.levelIdx);
    this.buttonStart.node.visible = false;
    this.showScore(0);
    super.buildUi();
  }
  protected showScore(score: number) {
    this.curScore.text = `${score}`;
  }
  protected override restart() {
    this.showScore(0);
    super.restart();
  }

  /** After a revival, the player decides when to start. */
  protected revive() {
    // Lifts the block that an earlier start click left behind, so that a later revival can be
    // started too.
    this.buttonStart.interactable = true;
    this.exchange(this.buttonJump, this.buttonStart);
  }
  on_click_buttonStart() {
    mgrVideoRecorder.startRecordGameVideo();
    // The button stays visible while it shrinks, so without this a second tap could begin another
    // countdown.
    this.buttonStart.interactable = false;
    this.exchange(this.buttonStart, this.buttonJump);
    this.startCountDown();
  }
  /**
   * Both motions run side by side. The leaving button is hidden after shrinking, the coming one
   * shown before growing.
   */
  private exchange(leaves: UIButton, comes: UIButton) {
    tween(leaves.node, true).to(CHANGES, PROP.SCALE0).hide().start();
    tween(comes.node, true).show().to(CHANGES, PROP.SCALE1).start();
  }
}

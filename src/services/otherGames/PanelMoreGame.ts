import type { OtherGame } from '../../contracts/messages';
import type { Done } from '../../contracts/shared';
import { OPTION, PROP, tween } from '../../core/motion/tween';
import { withNodes } from '../../ui/base/withNodes';
import { fadeIn } from '../../ui/effects/entrances';
import { mgrSdk } from '../channel/mgrSdk';
import { GameListPanel } from './GameListPanel';

/** The drawer waits at this x, outside the screen. */
const OUTSIDE_X = -600;
const SECONDS_A_GAME = 1.3;
const REST_SECONDS = 0.3;
/** The list changes direction after this time at the earliest, however short it is. */
const LEAST_TURN_SECONDS = 6;

const NODES = { cc_mask: 'Sprite', cc_leftNode: 'Sprite' } as const;

/** A drawer with all other games. It slides in from the left, and its list scrolls down and up by itself. */
export class PanelMoreGame extends withNodes(GameListPanel, NODES) {
  override openAndCloseAnimEnabled = true;
  protected readonly listType = 'list';

  override onDialogOpenAnim(done: Done) {
    this.leftNode.x = OUTSIDE_X;
    fadeIn(this.mask);
    tween(this.leftNode).to(0.5, { x: 0 }, OPTION.SINE_OUT).call(done).start();
  }
  override onDialogCloseAnim(done: Done) {
    tween(this.mask, true).to(0.2, PROP.ALPHA0).start();
    tween(this.leftNode, true).to(0.3, { x: OUTSIDE_X }, OPTION.SINE_IN).call(done).start();
  }

  protected override showGames(games: readonly OtherGame[]) {
    if (games.length === 0) return this.close();
    super.showGames(games);
    this.runToAndFro(SECONDS_A_GAME * games.length);
  }
  private runToAndFro(seconds: number) {
    const { scroll } = this;
    const turnSeconds = Math.max(seconds, LEAST_TURN_SECONDS);
    const runTo = (share: number) => () => {
      // The list must not move away under the player's finger.
      if (!scroll.isScrolling) scroll.scrollToPercentVertical(share, seconds, false);
    };
    tween(scroll.node, true)
      .delay(REST_SECONDS)
      .call(runTo(1))
      .delay(turnSeconds + REST_SECONDS)
      .call(runTo(0))
      .delay(turnSeconds)
      .union()
      .repeatForever()
      .start();
  }

  protected visit({ index }: OtherGame) {
    mgrSdk.jumpOtherGame(index, 'list');
  }
}

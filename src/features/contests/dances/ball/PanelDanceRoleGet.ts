/*
 * Unlocks a character and shows a celebration panel, where the player either confirms calling her
 * or closes. The unlock is requested before the panel's files load, so it depends neither on the
 * panel appearing nor on the answer. Both answers go out under one statistics event and differ
 * only in its value.
 */
import type { Done } from '../../../../contracts/shared';
import { ResLoader } from '../../../../core/load/ResLoader';
import { mgrPanel } from '../../../../core/panel/mgrPanel';
import { registry } from '../../../../core/registry';
import { DANCE_UNLOCK_CONTRACT_IDX } from '../../../../data/constants/features';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { callCharacter, clearDialog, contractQuestion } from '../../../../hub/game/callCharacter';
import { mgrGame } from '../../../../hub/game/mgrGame';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { Sprite } from '../../../../platform';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';

/** Statistics events: the panel is shown, and the player's answer. */
const EVENT = { shown: 2545, answered: 2546 };
const ANSWER = { later: 0, calls: 1 };

const NODES = {
  cc_spriteFrame: 'Sprite',
  cc_spriteRole: 'Sprite',
  cc_buttonContract: 'UIButton',
} as const;

/** The character of the ball is won, and can be called at once. No way leads here yet. */
export class PanelDanceRoleGet extends withNodes(PanelBase<unknown>, NODES) {
  static getResLoader() {
    const loader = new ResLoader('PanelDanceRoleGet');
    loader.addPrefab2D('res/ui/PanelDanceRoleGet.json');
    return loader;
  }
  /** Unlocks the character of the ball, and opens the panel. */
  static openPanel(opened?: Done) {
    mgrGame.contractUnlock(DANCE_UNLOCK_CONTRACT_IDX);
    mgrAlert.openWait(this.getResLoader(), () => {
      // Wrapping `opened` lets callers leave it out, and it runs only once the panel manager
      // reports back, not when loading ends.
      mgrPanel.openPanelWithSingleton(PanelDanceRoleGet, {}, () => opened?.());
    });
  }

  override buildUi() {
    GameStatistics.statisCommonEvent(EVENT.shown);
    this.cutRole();
    mgrAlert.celebrate();
  }
  /** Cuts the character's picture off at the edge of its frame. */
  private cutRole() {
    // The mask is placed relative to the picture it cuts, hence the subtraction: with the frame at
    // x 100 and the picture at x 80, the window sits at 20. This relies on both nodes sharing a
    // parent.
    const { spriteFrame: frame, spriteRole: role } = this;
    const window = new Sprite();
    if (frame.texture) window.graphics.drawTexture(frame.texture, 0, 0, frame.width, frame.height);
    window.pos(frame.x - role.x, frame.y - role.y);
    role.mask = window;
  }

  on_click_buttonContract() {
    mgrAlert.alertDialog({
      desc: contractQuestion(DANCE_UNLOCK_CONTRACT_IDX),
      // Only confirming counts as an answer here; opening the dialog reports nothing.
      confirm: () => {
        GameStatistics.statisCommonEvent(EVENT.answered, ANSWER.calls);
        this.playContractAnim();
      },
    });
  }
  private playContractAnim() {
    clearDialog(this);
    callCharacter(this, DANCE_UNLOCK_CONTRACT_IDX);
  }
  override on_click_buttonClose() {
    this.closeWith(() => GameStatistics.statisCommonEvent(EVENT.answered, ANSWER.later));
  }
}

// Runs when the module is loaded, so the class can be reached through the registry only after
// that.
registry.PanelDanceRoleGet = PanelDanceRoleGet;
/**
 * Adds the type alone and has no effect at run time, so it must stay in step with the assignment
 * above.
 */
declare module '../../../../core/registry' {
  interface Registry {
    PanelDanceRoleGet: typeof PanelDanceRoleGet;
  }
}

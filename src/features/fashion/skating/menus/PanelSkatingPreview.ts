/*
 * Offers three ways into the skating and three views of prizes, and counts most of these choices
 * for the statistics. The parts of the screen start out of sight and come in one after another.
 * The first phase is reached by a jump, while the other two draw a random track and open the suit
 * panel with it. On closing, the way out depends on what the player is collecting.
 */
import { OPTION, PROP, tween } from '../../../../core/motion/tween';
import { registry } from '../../../../core/registry';
import { randomOne } from '../../../../core/tools/picks';
import { ROLEIDX_NAME_MAP, STAFFID_NAME_MAP, SUITID_NAME_MAP } from '../../../../data/constants/collectIds';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { mgrGame } from '../../../../hub/game/mgrGame';
import { mgrJumpPanel } from '../../../../hub/game/mgrJumpPanel';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { backToCollection } from '../../../../hub/wayBack/backToCollection';
import { JUMP_PANEL } from '../../../../tables/codes';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { growIn } from '../../../../ui/effects/entrances';
import { SKATING_PHASE } from '../../constants';

/** Statistics events: what the player chooses on this screen, and the ways to phases and suits. */
const CHOSEN = 51001;
/**
 * These values don't follow the phases: the second phase is 1 and the first is 2. Pass them by
 * name, never as a phase number.
 */
const CHOICE = { opened: 0, second: 1, first: 2, third: 3 };
/**
 * The third phase has no event of its own here, so it is counted by its choice alone.
 */
const EVENT = { suitZSY: 47001, suitCGZ: 47002, first: 47003, second: 47004 };

const AWAY = { column: 768, title: 500 };
const SLIDE = 0.3;

const NODES = {
  cc_nodeTitle: 'Sprite',
  cc_nodeLeft: 'Sprite',
  cc_nodeCenter: 'Sprite',
  cc_nodeRight: 'Sprite',
  cc_buttonStage1stPhase: 'UIButton',
  cc_buttonStage2ndPhase: 'UIButton',
  cc_buttonStage3rdPhase: 'UIButton',
  cc_buttonSuitZSY: 'UIButton',
  cc_buttonSuitCGZ: 'UIButton',
  cc_buttonJHWS: 'UIButton',
  cc_buttonClose: 'UIButton',
} as const;

/** The three ways to skate: against the clock, away from a chaser, and for the fan staff. */
export class PanelSkatingPreview extends withNodes(PanelBase<void>, NODES) {
  override buildUi() {
    GameStatistics.statisCommonEvent(CHOSEN, CHOICE.opened);
    // The panel also closes by itself when this message arrives.
    this.registerMsg({ CALL_JHWS_SUCCESS: () => this.close() });
    const columns = [this.nodeLeft, this.nodeCenter, this.nodeRight];
    // Everything is moved away or shrunk before the wait of 0.6 seconds, or it would be seen in
    // its final place first.
    for (const column of columns) column.x = AWAY.column;
    this.nodeTitle.y = -AWAY.title;
    Object.assign(this.buttonClose.node, PROP.SCALE0);
    this.scheduleOnce(0.6, () => {
      tween(this.nodeTitle, true).to(SLIDE, { y: 0 }, OPTION.BACK_OUT).start();
      // The delays are 0.3, 0.6 and 0.9 seconds, so each column sets off when the one before it
      // arrives, and the first one when the title does.
      for (const [index, column] of columns.entries()) {
        tween(column, true)
          .delay(SLIDE * (index + 1))
          .to(SLIDE, { x: 0 }, OPTION.BACK_OUT)
          .start();
      }
      // With the same delay as the second column, the button grows while that one slides in.
      growIn(this.buttonClose.node, { delay: 0.6, seconds: SLIDE });
    });
  }

  on_click_buttonStage1stPhase() {
    this.count(CHOICE.first, EVENT.first);
    mgrJumpPanel.jumpTo(JUMP_PANEL.FASHION_SKATING);
  }
  on_click_buttonStage2ndPhase() {
    this.count(CHOICE.second, EVENT.second);
    this.chooseSuit(SKATING_PHASE.second_phase, db.get_skating_stage_2nd_phase_db_map());
  }
  on_click_buttonStage3rdPhase() {
    this.count(CHOICE.third);
    this.chooseSuit(SKATING_PHASE.third_phase, db.get_skating_stage_3rd_phase_db_map());
  }
  private count(choice: number, event?: number) {
    GameStatistics.statisCommonEvent(CHOSEN, choice);
    // An event is sent in addition to the choice, and only if the caller names one.
    if (event) GameStatistics.statisCommonEvent(event);
  }
  private chooseSuit(skatingPhase: 2 | 3, tracks: Readonly<Record<number, { readonly id: number }>>) {
    // Only the id of the drawn track is passed on. If the table is empty, nothing is drawn and
    // track 1 is used.
    const stageId = randomOne(Object.values(tracks))?.id ?? 1;
    mgrAlert.openPanelLoading('PanelSkatingSuit', { stageId, skatingPhase });
  }

  on_click_buttonSuitZSY() {
    GameStatistics.statisCommonEvent(EVENT.suitZSY);
    mgrAlert.openPanelLoading('PanelSkatingChallengeReward', { suitId: SUITID_NAME_MAP.ZSY });
  }
  on_click_buttonSuitCGZ() {
    GameStatistics.statisCommonEvent(EVENT.suitCGZ);
    mgrAlert.openPanelLoading('PanelSkatingChallengeReward', { suitId: SUITID_NAME_MAP.CGZ });
  }
  on_click_buttonJHWS() {
    mgrAlert.openPanelLoading('PanelSkating3rdPhaseReward', { bFromPreview: true });
  }

  /** A player who is collecting a prize of the skating goes back to its page; others go to the hub. */
  override on_click_buttonClose() {
    const { mgrCollect } = registry;
    const { CGZ } = ROLEIDX_NAME_MAP;
    const { JHWS } = STAFFID_NAME_MAP;
    // The first match wins, so the suit goes before the role and the role before the staff. CGZ
    // names both a suit and a role, whose ids come from different maps.
    if (mgrCollect.getCollectSuitId() === SUITID_NAME_MAP.CGZ) {
      mgrAlert.openInstead(this, 'PanelSuitDetail', { suitIds: [SUITID_NAME_MAP.CGZ] });
    } else if (mgrCollect.getCollectRoleIdx() === CGZ && mgrCollect.getRoleSystemType()) {
      // The role alone isn't enough: without a role system type, the check moves on to the staff.
      backToCollection(CGZ, () => this.close());
    } else if (mgrCollect.getCollectStaffId() === JHWS) {
      mgrAlert.openInstead(this, 'PanelCollectStaffDetail', { doJump: true });
    } else mgrAlert.askToLeave('skating', () => mgrGame.tryEnterMain(() => this.close()));
  }
}

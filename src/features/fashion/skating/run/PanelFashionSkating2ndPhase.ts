/*
 * Gives the chase its own stage table, intro and payout. After the finish, a player who lacks
 * chips of the chaser sees her earnings and then a chip offer. Once she has all chips, payOut
 * offers a part of the suit, or just shows the earnings if getOnePartBySuitId finds none.
 */
import { PART_SOURCE } from '../../../../avatar/sources/PART_SOURCE';
import { mgrSuit } from '../../../../avatar/suits/mgrSuit';
import type { Done } from '../../../../contracts/shared';
import { registry } from '../../../../core/registry';
import { ROLEIDX_NAME_MAP, SUITID_NAME_MAP } from '../../../../data/constants/collectIds';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { noteChipOffer } from '../../../../hub/chips/dueOffers';
import { mgrJumpPanel } from '../../../../hub/game/mgrJumpPanel';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { JUMP_PANEL } from '../../../../tables/codes';
import { SKATING_PHASE, SKATING_STATISTICS } from '../../constants';
import { mgrSkating } from '../mgrSkating';
import { ChasePanel } from './ChasePanel';

const CHASER = ROLEIDX_NAME_MAP.CGZ;

/** The second phase of skating: the skater flees from a chaser, over ramps. */
export class PanelFashionSkating2ndPhase extends ChasePanel {
  protected override readonly offers = { share: 48, cat: 47 };

  protected override get stageData() {
    return db.get_skating_stage_2nd_phase_db(this.stageId)!;
  }
  protected override playUiIn(done: Done) {
    this.popIn('buttonClose', 0.9);
    // `done` is handed to the countdown, so the intro is not over when the box has dropped in.
    this.dropIn(this.boxTop, 0.6, () => this.doCountDown(done));
  }

  private get lacksChips() {
    return registry.mgrCollect.lacksChipsOfRole(CHASER);
  }
  protected override enterFinish() {
    if (this.bWin) mgrSkating.addPassStage2ndCount();
    // Noted after a loss too, unlike the pass count above.
    noteChipOffer(CHASER);
    super.enterFinish();
  }
  protected override payOut() {
    const { CGZ } = SUITID_NAME_MAP;
    if (this.lacksChips) this.showEarned(() => this.offerChip());
    else if (!mgrSuit.getOnePartBySuitId(CGZ, PART_SOURCE.skating2)) this.showEarned();
    else {
      mgrAlert.openPanelLoading('PanelSkatingChallengeRewardNew', {
        suitIdx: CGZ,
        fOnClose: () => this.showEarned(),
      });
      this.offerMore();
    }
  }
  private offerChip() {
    // The chips are checked at the click, so one gained while the panel is open counts. While some
    // are still missing, the result is true and no jump happens.
    const callHer = () => this.lacksChips || mgrJumpPanel.jumpTo(JUMP_PANEL.CHAN_GONG_ZHU_CONTRACT);
    mgrAlert.openPanelLoading('PanelCollectOverRole', { roleIdx: CHASER, fOnClick2: callHer });
  }

  override dispose() {
    GameStatistics.statisOnStageEnd(SKATING_STATISTICS[SKATING_PHASE.second_phase]);
    super.dispose();
  }
}

/*
 * Shows how a level ended and sends the player on. A win hides the close button and leads through
 * `on_click_buttonOk` to the chip board and a possible ad offer; a loss offers a revival, a new
 * try or the way out. The panel does not touch the game itself: it sends messages, and the dancer,
 * the revival and the sharing come from `CakeResultPanel`.
 */
import { _G } from '../../../../core/_G';
import { registry } from '../../../../core/registry';
import { Mathf } from '../../../../core/tools/Mathf';
import { DOUFU_DAI_RONG_UNLOCK_CONTRACT_IDX as CHARACTER } from '../../../../data/constants/features';
import { GARMENT_DROPS } from '../../../../data/constants/garmentDrops';
import { models } from '../../../../data/models/models';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { offerInTurn } from '../../../../hub/game/afterGame';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { withNodes } from '../../../../ui/base/withNodes';
import { DOUFU_VERSION } from '../../constants';
import { showGoal } from '../showGoal';
import { CakeResultPanel } from './CakeResultPanel';

/** Statistics event, plus the number of chips: a level is won. */
const CHIPS_EVENT = 20093;
/** An ad point. It offers parts of this character after a won level. */
const PART_AD = 'get_anyingdairong_part';

const NODES = {
  cc_buttonClose: 'UIButton',
  cc_targetScore: 'Label',
  cc_nodeFail: 'Sprite',
  cc_buttonAgain: 'UIButton',
  cc_nodeSuc: 'Sprite',
  cc_buttonOk: 'UIButton',
  cc_nodeInfo: 'Sprite',
  cc_labelSucInfo: 'Label',
} as const;

/** A level of the cake game is won or lost. */
export class PanelDouFuOver extends withNodes(CakeResultPanel, NODES) {
  override buildUi() {
    const { success, levelIdx } = this.context;
    showGoal(this.targetScore, levelIdx);
    this.nodeSuc.visible = success;
    this.nodeFail.visible = !success;
    // A winner gets no close button, because only the OK button leads on to the chip board.
    this.buttonClose.node.visible = !success;
    this.showDancer(DOUFU_VERSION.levels, success ? 'win' : 'lose');
    if (success) this.showSuccess();
    else this.offerRevival();
    this.offerShare();
  }
  private showSuccess() {
    const { levelIdx } = this.context;
    const isSpecial = db.get_doufu_level_db(levelIdx)?.gid === 1;
    this.nodeInfo.visible = isSpecial;
    if (isSpecial) {
      // The place is drawn, not counted. Level 10 adds 50 * 5 = 250 to the random part and level
      // 11 adds 50 * 4 = 200, so the higher level shows the better range.
      const place = Mathf.random(50) + 50 * (15 - levelIdx);
      this.labelSucInfo.text = `成为本次第${place}位挑战成功的玩家`;
    } else {
      const [chips] = registry.mgrCollect.getRoleCurrentAndNeedChipCount(CHARACTER);
      // The number of chips is part of the event: three chips send 20096. With none, the bare base
      // number is not sent.
      if (chips > 0) GameStatistics.statisCommonEvent(CHIPS_EVENT + chips);
    }
  }
  override onOpenComplete() {
    super.onOpenComplete();
    // Particle 305 is preloaded by the base class; a change of the number here needs the same
    // change there.
    if (this.context.success) this.playEffectOn('305', this.animNode, 0, -130);
  }

  override on_click_buttonClose() {
    this.closeWith(() => _G.sendMsg('MSG_CLOSE_DOU_FU_GAME'));
  }
  on_click_buttonAgain() {
    this.closeWith(() => _G.sendMsg('MSG_DOU_FU_GAME_RESTART'));
  }
  on_click_buttonOk() {
    // The game is told to close before anything new opens. The chip board follows only while chips
    // are lacking, and the part offer is queued last through `offerInTurn`.
    this.closeWith(() => {
      _G.sendMsg('MSG_CLOSE_DOU_FU_GAME');
      if (registry.mgrCollect.lacksChipsOfRole(CHARACTER)) mgrAlert.openPanelLoading('PanelDaiRongPiece');
      offerInTurn(offerPart, 0);
    });
  }
}

/** Offers an ad for a part of the character whose chips are won here. */
function offerPart() {
  const [itemInfo] = models.mDrop.makeDrop(GARMENT_DROPS.cakes, true);
  // Both are needed: a drop can come out empty, and without an active ad the player could not earn
  // the part.
  if (!itemInfo || !mgrAdv.checkActive(PART_AD)) return;
  mgrAlert.openPanelLoading('PanelAccompanyPartAdv', { itemInfo, advName: PART_AD, roleIdx: CHARACTER });
}

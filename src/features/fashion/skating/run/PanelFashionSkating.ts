/*
 * Runs a skating stage against a clock, with lessons on some stages. prepare derives the time
 * limit from the track, and advance adds up passedTime. If the time runs out before the end mark,
 * the run stops and the revive panel leads to more time or to the finish. A lesson stops the run
 * through waitFor until mayMove sees the expected move. payOut shows the rank, and leadOn then
 * picks what follows: a chip offer, the earnings, or a suit part.
 */
import type { GuideEvent } from '../../../../contracts/guide';
import type { Done } from '../../../../contracts/shared';
import { _G } from '../../../../core/_G';
import { registry } from '../../../../core/registry';
import { ROLEIDX_NAME_MAP, SUITID_NAME_MAP } from '../../../../data/constants/collectIds';
import { models } from '../../../../data/models/models';
import { db } from '../../../../data/tables/db';
import { noteChipOffer } from '../../../../hub/chips/dueOffers';
import { whenInFront } from '../../../../hub/game/afterGame';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { mgrGuide } from '../../../../scripts/guide/mgrGuide';
import { withNodes } from '../../../../ui/base/withNodes';
import { FASHION_SKATING_STATE } from '../../constants';
import { mgrSkating } from '../mgrSkating';
import { flyRequest } from './flyRequest';
import type { Move } from './Skater';
import { SkatingPanel } from './SkatingPanel';

const FALL_SPEED = 0.5;
/** How many seconds a revival adds. */
const MORE_TIME = 10;

/** These stages start with a lesson. */
const LESSONS: Readonly<Record<number, { readonly guide: GuideEvent; readonly move: Move }>> = {
  1: { guide: 'ENTER_SKATING_STAGE', move: 'aside' },
  2: { guide: 'ENTER_SKATING_STAGE2', move: 'down' },
};

const NODES = {
  cc_spriteClock: 'Sprite',
  cc_labelTime: 'Label',
  cc_labelUsedTime: 'Label',
  cc_spriteRequest: 'Sprite',
  cc_labelStageName: 'Label',
  cc_labelRequestTime: 'Label',
} as const;

/** The first phase of skating: a stage against the clock. */
export class PanelFashionSkating extends withNodes(SkatingPanel, NODES) {
  protected override readonly cameraZ = -12.34;
  protected override readonly lossStep = 1.04;
  protected override readonly waitsForExit = false;
  protected override readonly offers = { share: 46, cat: 46 };

  /** In seconds. */
  private totalTime = 0;
  private passedTime = 0;
  /** The only move that a lesson allows now. */
  private mustDoAnimType: Move | null = null;
  /** Where the run stops for the lesson about jumping. */
  private jumpLessonZ: number | null = null;

  protected override get stageData() {
    return db.get_skating_stage_db(this.stageId)!;
  }

  protected override prepare() {
    super.prepare();
    const { normalSpeed, extraTime } = this.stageData;
    const { start, end } = this.track.marks;
    // The limit is the time for the whole track at normal speed plus extraTime, rounded up: 200
    // units at speed 10 with 5.5 extra give 25.5, so 26 seconds.
    this.totalTime = Math.ceil(Math.abs(end - start) / normalSpeed + extraTime);
    this.jumpLessonZ = this.track.markAt('guide2Node');
    this.labelStageName.text = `第${this.stageId}关`;
    this.labelRequestTime.text = `${this.totalTime}秒`;
    this.showTime();
  }
  protected override playUiIn(done: Done) {
    this.popIn('buttonClose', 0.9);
    this.dropIn(this.boxTop, 0.6);
    flyRequest(this.spriteRequest, this.spriteClock, done);
  }

  // The clock.

  protected override enterAvatarMoving() {
    super.enterAvatarMoving();
    const lesson = LESSONS[this.stageId];
    // The run waits only if dispatchGuide returns a truthy result. Otherwise the stage starts
    // without a stop.
    if (lesson && mgrGuide.dispatchGuide(lesson.guide)) this.waitFor(lesson.move);
  }
  protected override advance(seconds: number) {
    super.advance(seconds);
    // On a slow device the skater gets less far in a second, so the clock counts by her steps.
    this.passedTime += seconds;
    this.showTime();
    // z falls along the track, so a z at or below the end mark means that she has arrived, and
    // time that runs out in the same step no longer matters.
    if (this.passedTime < this.totalTime || this.skater.z <= this.track.marks.end) return;
    this.bStopMoving = true;
    const fOnClick = (isPaid?: boolean) => this.onRevive(isPaid);
    // The time can run out while the player is asked whether she wants to leave.
    whenInFront(this, () => mgrAlert.openPanelLoading('PanelSkatingRevive', { fOnClick }));
  }
  /**
   * Rounded down, so with a whole totalTime the countdown reads 0 only when the time is up: after
   * 25.9 of 26 seconds it still shows 1.
   */
  private get passedSeconds() {
    return Math.floor(this.passedTime);
  }
  private showTime() {
    this.labelTime.text = `${this.totalTime - this.passedSeconds}秒`;
    this.labelUsedTime.text = `用时：${this.passedSeconds}秒`;
  }
  private onRevive(isPaid = false) {
    if (!isPaid) return this.fsm.setNextState(FASHION_SKATING_STATE.finish);
    // passedTime is kept, so a limit of 26 becomes 36 and the used time goes on from 26.
    this.totalTime += MORE_TIME;
    this.doCountDown(() => {
      // The time can run out in the middle of a fall, so her moves and her speed are restored.
      this.skater.resetAnimState();
      this.SPEED = this.stageData.normalSpeed;
    });
  }

  // Lessons: the run waits for a certain move.

  private waitFor(move: Move) {
    this.bStopMoving = true;
    this.mustDoAnimType = move;
  }
  protected override mayMove(move: Move) {
    if (!this.mustDoAnimType) return true;
    // Another move is refused, and the run stays stopped.
    if (this.mustDoAnimType !== move) return false;
    this.mustDoAnimType = null;
    this.bStopMoving = false;
    mgrGuide.sendMsgKey('SKATING_OPERATION_END');
    return true;
  }
  protected override exeAvatarMoving() {
    super.exeAvatarMoving();
    this.checkIfGuide();
  }
  private checkIfGuide() {
    // Her z is above the mark until she reaches it. Setting jumpLessonZ to null afterwards keeps
    // the lesson from starting again in the next step.
    if (!_G.isGuiding || this.jumpLessonZ === null || this.skater.z > this.jumpLessonZ) return;
    this.jumpLessonZ = null;
    this.waitFor('up');
    mgrGuide.sendMsgKey('SKATING_OPERATION_UP_START');
  }

  protected override doFall() {
    this.stumble(FALL_SPEED);
  }

  // The end.

  protected override enterFinish() {
    // The win and the chip offer are recorded before super.enterFinish, so that whatever this call
    // starts finds them in place.
    if (this.bWin) mgrSkating.setStageData(this.stageId, this.passedSeconds);
    if (this.hasChipOffer) noteChipOffer(ROLEIDX_NAME_MAP.ZSY);
    super.enterFinish();
  }
  protected override payOut() {
    mgrAlert.openPanelLoading('PanelHonorRank', { stageId: this.stageId, fOnClose: () => this.leadOn() });
  }
  private get hasChipOffer() {
    const { mgrCollect } = registry;
    const { ZSY } = ROLEIDX_NAME_MAP;
    // If the ZSY suit is being collected together with another role, there is no chip offer, even
    // when chips are missing.
    const isOnlyForSuit =
      mgrCollect.getCollectSuitId() === SUITID_NAME_MAP.ZSY && mgrCollect.getCollectRoleIdx() !== ZSY;
    return !isOnlyForSuit && mgrCollect.lacksChipsOfRole(ZSY);
  }
  /** Shows the player what she can win by skating next. */
  private leadOn() {
    const context = { roleIdx: ROLEIDX_NAME_MAP.ZSY };
    if (this.hasChipOffer) this.showEarned(() => mgrAlert.openPanelLoading('PanelCollectOverRole', context));
    else if (this.hasStageReward) this.showEarned();
    else this.offerSuitPart();
  }
  /** Two stages can give the same parts, and nobody is asked to pay for what she owns. */
  private get hasStageReward() {
    // For an empty list `every` is true, so a stage without partIds counts as already rewarded.
    return mgrSkating.isGetStageReward(this.stageId) || this.stageData.partIds.every((id) => models.mItem.isOwned(id));
  }
  private offerSuitPart() {
    mgrAlert.openPanelLoading('PanelSkatingChallengeRewardNew', {
      suitIdx: SUITID_NAME_MAP.ZSY,
      stageId: this.stageId,
      // The earnings wait until that panel closes, but offerMore below runs right away.
      fOnClose: () => this.showEarned(),
    });
    this.offerMore();
  }
}

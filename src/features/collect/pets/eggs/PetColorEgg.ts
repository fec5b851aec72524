/*
 * Shows one egg quest and takes it from the search through ripening to the opening. fillData binds
 * the egg to its quest once the prefab has loaded; from then on, quest messages and the countdown
 * lead to refresh, which works out the whole display from the state in mgrColorEggs. The gift
 * button and the watched ad both end in open, which commits the egg and tells the wall with
 * EGG_OPEN. Nothing that reads questId or the spine may run before fillData has done its work.
 */
import type { QuestId } from '../../../../contracts/rows';
import { _G } from '../../../../core/_G';
import { Logger } from '../../../../core/Logger';
import { formatSimpleTime } from '../../../../core/tools/dates';
import { COLOR_EGGS_QUEST, EGGS_STATE } from '../../../../data/constants/features';
import { SPINE_DB_ID } from '../../../../data/constants/resourceIds';
import { models } from '../../../../data/models/models';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { mgrColorEggs } from '../../../../hub/eggs/mgrColorEggs';
import { mgrGuide } from '../../../../scripts/guide/mgrGuide';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import type { ValueOf } from '../../../../tables/types';
import { ViewBase } from '../../../../ui/base/ViewBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { setRocking } from '../../../../ui/effects/loops';
import { Spine } from '../../../../ui/spine/Spine';

/** Statistics event of the first egg; the others follow it. The value says what the player does. */
const EVENT = 2920;
const DONE = { sought: 0, opened: 1 } as const;
/** From this step on, the egg has been found and ripens. */
const FOUND = 2;
/** The speed at which a finished egg opens, so high that it shows open at once. */
const AT_ONCE = 100;
/**
 * Seconds between the end of the countdown and the next look at the egg's state.
 */
const REFRESH_AFTER = 0.5;

const NODES = {
  cc_spriteEgg: 'Sprite',
  cc_buttonEgg: 'UIButton',
  cc_buttonGo: 'UIButton',
  cc_buttonGet: 'UIButton',
  cc_buttonAdvGet: 'UIButton',
  cc_nodeDesc: 'Sprite',
  cc_labelDesc: 'Label',
  cc_nodeTime: 'Sprite',
  cc_spriteBar: 'UIBarMask',
  cc_labelTime: 'Label',
} as const;

/** One of the deer's eggs on the wall: the player looks for it, it ripens, and she opens it. */
export class PetColorEgg extends withNodes(ViewBase<void>, NODES) {
  static readonly RESOURCE = 'res/prefab/PetColorEgg.json';

  questId: QuestId = '';
  /** The step that is shown; -1 before the search for the egg has begun. */
  private step = -1;
  private spine!: Spine;
  private readonly ad = this.own(
    new AskedAd('get_pet_color_egg', () => {
      // The egg may have been opened while the ad was on its way. Returning false then keeps it
      // from giving its gifts twice.
      if (mgrColorEggs.isFinished(this.questId)) return false;
      // The quest has to be finished before open commits it, since the egg was still ripening when
      // the ad was asked for.
      models.mQuest.finishQuest(this.questId);
      this.open();
      return true;
    }),
  );

  constructor() {
    super();
    this.create();
  }

  fillData(questId: QuestId) {
    this.callIfLoaded(() => {
      // Set first, because the clips getter looks up the animations by this id.
      this.questId = questId;
      this.spine = this.takeFromPool(Spine, SPINE_DB_ID.ui_caidan);
      this.spine.setParent(this.spriteEgg);
      this.spine.setPosition(0, 0);
      // An egg opened on an earlier visit runs its opening at a hundred times the speed instead of
      // showing closed.
      if (mgrColorEggs.isFinished(questId)) this.playOpening(AT_ONCE);
      else this.spine.play(this.clips[0]);
      this.registerMsg({
        QUEST_STATE_CHANGE: (change) => this.refreshFor(change.questId),
        // This message carries the quest id in userData, which may hold other things too;
        // refreshFor therefore takes unknown and compares.
        GOAL_VALUE_CHANGE: (change) => this.refreshFor(change.userData),
      });
      this.refresh();
    });
  }
  private get clips() {
    return db.get_color_egg_db(this.questId)?.colorEggSpine ?? ['', ''];
  }
  private refreshFor(questId: unknown) {
    if (questId === this.questId) this.refresh();
  }
  private refresh() {
    const { questId } = this;
    // Stops the old countdown before a new one may start, so repeated refreshes do not pile up
    // timers. The method itself is passed, not an arrow function, so that it can be found again
    // here.
    this.unschedule(this.updateTime);
    this.step = -1;
    const state = mgrColorEggs.getState(questId);
    // Returns before any node is touched, so the egg keeps the look it had.
    if (state === EGGS_STATE.NEW) return Logger.error('PetColorEgg.任务应该是已经准备好了');
    if (state === EGGS_STATE.OPENED) this.step = models.mQuest.getCurValue(questId);
    // Steps 0 and 1 are the search, with one tip each; from step 2 on the egg ripens and the
    // countdown shows.
    const isSought = state === EGGS_STATE.OPENED && this.step < FOUND;
    const isRipening = state === EGGS_STATE.OPENED && !isSought;
    this.buttonGo.node.visible = this.nodeDesc.visible = isSought;
    this.buttonAdvGet.node.visible = this.nodeTime.visible = isRipening;
    this.buttonGet.node.visible = state === EGGS_STATE.AWARD;
    if (isSought) this.labelDesc.text = db.get_color_egg_db(questId)?.colorEggTips?.[this.step] ?? '';
    if (isRipening) {
      this.schedule(1, this.updateTime);
      // Called at once as well, or the label and bar would show old values for the first second.
      this.updateTime();
      mgrGuide.sendMsgKey('CLOSE_GUIDE');
    }
    // Called in every state that gets this far, so the rocking also stops when the gift has been
    // taken.
    setRocking(this.spriteEgg, state === EGGS_STATE.AWARD);
  }
  private updateTime() {
    const left = mgrColorEggs.getLeftTime(this.questId);
    const total = mgrColorEggs.getTotalTime(this.questId);
    this.labelTime.text = `${formatSimpleTime(left)}后领取`;
    // The bar empties as time passes: 30 seconds left of 120 give 0.25. A total of 0 gives an
    // empty bar instead of a division by zero.
    this.spriteBar.progress = total > 0 ? left / total : 0;
    // If the quest still counts as ripening after this refresh, updateTime runs again with no time
    // left and plans another, so the egg keeps checking until its state changes.
    if (left <= 0) this.scheduleOnce(REFRESH_AFTER, this.refresh);
  }

  /** The egg gives its gifts and its gem. */
  private open() {
    this.report(DONE.opened);
    mgrColorEggs.commit(this.questId);
    // The ad can end after the wall has been closed. The gifts and the message still go out then,
    // but there is no spine left to play.
    if (!this.isDisposed) this.playOpening(1);
    _G.sendMsg('EGG_OPEN', this.questId);
  }
  private playOpening(speed: number) {
    this.spine.setTimeScale(speed);
    this.spine.play(this.clips[1], false);
  }
  private report(value: ValueOf<typeof DONE>) {
    // Quest ids are numbers written as text. ZUO_QI1 gives 2920 and the id after it 2921, so four
    // ids in a row end at 2923, just below the wall's own events.
    GameStatistics.statisCommonEvent(EVENT + Number(this.questId) - Number(COLOR_EGGS_QUEST.ZUO_QI1), value);
  }

  on_click_buttonGo() {
    mgrGuide.sendMsgKey('CLOSE_GUIDE');
    this.report(DONE.sought);
    mgrColorEggs.tryJumpToColorEgg(this.questId, this.step);
  }
  on_click_buttonGet() {
    mgrGuide.sendMsgKey('CLOSE_GUIDE');
    // Asked again at the tap, because the button may still show when the gift has already been
    // taken.
    if (mgrColorEggs.isAward(this.questId)) this.open();
  }
  on_click_buttonAdvGet() {
    mgrGuide.sendMsgKey('CLOSE_GUIDE');
    this.ad.play(this.questId);
    mgrAdv.resetVideoCd();
  }
  /** A tap on the egg does what its button does. */
  on_click_buttonEgg() {
    // refresh shows at most one of these three buttons, so the order of the tests does not matter.
    // On an opened egg none shows, and the tap does nothing.
    if (this.buttonAdvGet.node.visible) this.on_click_buttonAdvGet();
    else if (this.buttonGet.node.visible) this.on_click_buttonGet();
    else if (this.buttonGo.node.visible) this.on_click_buttonGo();
  }
}

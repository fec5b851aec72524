/*
 * Runs the nursery screen as a state machine: from the quiet room through choosing a parent,
 * drawing her partner and waiting, to the birth of the baby and back to the quiet room. The
 * `enter` methods set the stage for their states, and most taps act after `isIn` has confirmed the
 * state. The baby in the making is kept in saved data with an absolute finish time, which
 * `checkTime` compares with the clock, so the waiting goes on while the room is closed. Seats,
 * floor, parents and making box do the detailed work; the panel decides when.
 */
import type { BabyRoleId, EffectId } from '../../../../contracts/rows';
import { Logger } from '../../../../core/Logger';
import { PROP, tween } from '../../../../core/motion/tween';
import { registry } from '../../../../core/registry';
import { FileRecord } from '../../../../core/save/FileRecord';
import { mgrSound } from '../../../../core/sound/mgrSound';
import { SimpleFSM } from '../../../../core/states/SimpleFSM';
import { Timer } from '../../../../core/Timer';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { PanelDialogCat } from '../../../../hub/cat/PanelDialogCat';
import { whenInFront } from '../../../../hub/game/afterGame';
import { mgrJumpPanel } from '../../../../hub/game/mgrJumpPanel';
import { showGiftBag } from '../../../../hub/game/showGiftBag';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { backToCollection } from '../../../../hub/wayBack/backToCollection';
import { ParticleNode } from '../../../../render/models/ParticleNode';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { mgrVideoRecorder } from '../../../../services/share/mgrVideoRecorder';
import { JUMP_PANEL } from '../../../../tables/codes';
import { middleOf } from '../../../../ui/helper/places';
import type { MakeBabyBabyItem } from '../care/MakeBabyBabyItem';
import { HOST, mgrMakeBaby } from '../mgrMakeBaby';
import { MakeBabyRoleItem } from '../parents/MakeBabyRoleItem';
import { Parents } from '../parents/Parents';
import { ROLE_AD, Seats } from '../parents/Seats';
import { MAKING_SECONDS, type MakingBaby, SAVED } from '../saved';
import { BabyFloor } from './BabyFloor';
import { MakingBox } from './MakingBox';
import { FADE, hideAtOnce } from './motions';
import { NurseryView, ZOOM_SECONDS } from './NurseryView';

const MAKING_STATE = {
  IDLE: 1,
  SELECT_ROLE: 2,
  CHANGE_ROLE: 3,
  RANDOM_ROLE: 4,
  WAIT_MAKING: 5,
  GET_NEW_BABY: 6,
};

/** Statistics events. */
const EVENT = {
  opened: 27042,
  started: 27043,
  fed: 27044,
  dressed: 27045,
  bookOpened: 27046,
  chosen: 27047,
  finishedByAd: 27051,
  wishTapped: 27058,
};
const STAGE = 27062;
const SHARE_SLOT = 37;
const CAT_SLOT = { making: 36, fetched: 37 };

/**
 * The wishes are toggled at this pace: shown for ten seconds, then hidden for ten. Opening the
 * food or ornament panel toggles them in between.
 */
const WISH_SECONDS = 10;
/** How many seconds characters take to leave their seats. */
const LEAVE_SECONDS = 2;

const POWERS_MEET: EffectId = '83_ui_once_finish_01';
const LIGHTS_WHIRL: EffectId = '83_ui_once_aniball_01';
const BOX_OPENS: EffectId = '83_ui_once_flash_03';
const OVER_FIGURE = { rise: 80, scale: 1.5 };

/** The room of the magic dolls: two parents join their powers in the cradle, and their babies live on the floor. */
export class PanelMakeBabyMain extends NurseryView {
  private readonly fsm = this.own(new SimpleFSM());
  private readonly roleAd = this.own(new AskedAd(ROLE_AD, (roleId) => this.onRoleWon(roleId)));
  private readonly finishAd = this.own(new AskedAd('make_baby_finish_immediately', () => this.finishMaking()));
  private readonly hintAd = this.own(new AskedAd('make_baby_color_egg', () => this.onHintWon()));
  private seats!: Seats;
  private floor!: BabyFloor;
  private parents!: Parents;
  private makingBox!: MakingBox;
  /**
   * Whether the baby that is ready has been shown during this visit. If it still waits, the start button leads to it.
   */
  private isBabyShown = false;

  override buildUi() {
    showGiftBag([this.nodeGiftBag1, this.nodeGiftBag2]);
    this.createScene3DEffect();
    // Must run before `MakingBox` is created and the babies sit down, because both read these
    // positions once. On a canvas 200 units taller than the design, the label of the saved seconds
    // moves down by 100, and `MakingBox` keeps that as the height its text rises from.
    this.fitToTallScreens();
    this.placeHost();
    this.seats = this.own(new Seats(this.seatNodes, (roleId, isAdShown) => this.onClickRole(roleId, isAdShown)));
    this.parents = new Parents([this.nodeRole1, this.nodeRole2], (id, figure) =>
      ParticleNode.over(this, id, figure, OVER_FIGURE.scale, OVER_FIGURE.rise),
    );
    // `Parents` has `release` instead of `dispose`, as it is emptied and used again during a
    // visit, so this wrapper ties it to the panel's end. A recording that still runs when the room
    // closes is stopped here too.
    this.own({
      dispose: () => {
        this.parents.release();
        mgrVideoRecorder.stopRecordGameVideo();
      },
    });
    this.floor = this.own(new BabyFloor(this.nodeFloor, (item) => this.onClickBubble(item)));
    this.makingBox = new MakingBox(this);
    this.offerHint();
    this.clearAll();
    this.registerStates();
    GameStatistics.statisCommonEvent(EVENT.opened);
    this.own(GameStatistics.stay(STAGE));
    this.registerMsg({ MAKE_BABY_PART_CHANGE: ({ idx, parts }) => this.floor.dress(idx, parts) });
  }

  // The steps of the room.

  private registerStates() {
    const { fsm } = this;
    // `checkTime` belongs to the quiet room and to the waiting. The other states have no such
    // step, so a saved baby that becomes ready cannot interrupt them.
    fsm.registerState(MAKING_STATE.IDLE, this, this.enterIdle, this.checkTime);
    fsm.registerState(MAKING_STATE.SELECT_ROLE, this, this.enterSelectRole);
    fsm.registerState(MAKING_STATE.CHANGE_ROLE, this, this.enterChangeRole);
    fsm.registerState(MAKING_STATE.RANDOM_ROLE, this, this.enterRandomRole);
    fsm.registerState(MAKING_STATE.WAIT_MAKING, this, this.enterWaitMaking, this.checkTime);
    fsm.registerState(MAKING_STATE.GET_NEW_BABY, this, this.enterGetNewBaby);
    fsm.setNextState(MAKING_STATE.IDLE);
  }
  override update() {
    this.fsm.updateState(0);
  }
  /** Whether the room is in this state, and not about to change. */
  private isIn(state: number) {
    return this.fsm.getState() === state && !this.fsm.isSwitching;
  }

  private enterIdle() {
    this.parents.release();
    this.zoomOut(() => {
      this.showQuietRoom();
      // Babies already on the floor stay there between visits to this state; `onGetNewBaby` adds
      // the later ones. From a room that is not zoomed in, `zoomOut` gets here at once, otherwise
      // after its half second.
      if (this.floor.isEmpty) {
        this.floor.fill();
        this.floor.toggleWishes();
        this.schedule(WISH_SECONDS, this.floor.toggleWishes);
      }
    });
  }

  private enterSelectRole() {
    this.clearRoom();
    // A `hideSeats` still pending from an earlier choice would otherwise hide the new characters.
    this.unschedule(this.hideSeats);
    this.nodeSeats.visible = true;
    this.seats.fill();
    this.openChoice(LEAVE_SECONDS);
  }
  on_click_buttonChangeRole() {
    if (this.isIn(MAKING_STATE.SELECT_ROLE)) this.fsm.setNextState(MAKING_STATE.CHANGE_ROLE);
  }
  private enterChangeRole() {
    this.closeChoice();
    // Remembering them makes `fill` prefer others. With 8 roles and 6 seats, the next round brings
    // the 2 who have not been here and 4 of those just sent away. The delay gives the old ones
    // time to walk off.
    this.seats.leave(true);
    this.goLater(LEAVE_SECONDS, MAKING_STATE.SELECT_ROLE);
  }
  private goLater(seconds: number, state: number) {
    this.scheduleOnce(seconds, () => this.fsm.setNextState(state));
  }

  private onClickRole(roleId: BabyRoleId, isAdShown: boolean) {
    // After `stopChoosing` the state remains SELECT_ROLE until the seats are empty, so the state
    // alone would still let a leaving character be chosen.
    if (!this.isIn(MAKING_STATE.SELECT_ROLE) || this.isLeavingSeats) return;
    if (isAdShown) this.roleAd.play(roleId);
    else this.choose(roleId);
  }
  private onRoleWon(roleId: BabyRoleId) {
    // Saved before the check for a closed room, so the unlocked character is kept even if the
    // player left during the ad.
    mgrMakeBaby.unlockRole(roleId);
    if (this.isDisposed) return;
    this.seats.hideAdvIcon(roleId);
    if (this.isIn(MAKING_STATE.SELECT_ROLE) && !this.isLeavingSeats) this.choose(roleId);
  }
  private choose(roleId: BabyRoleId) {
    // Order matters: the character must be off the seats and among the parents before the state
    // changes, since `enterRandomRole` sends away whoever is still seated and expects `first` to
    // exist. `take` finds nobody if the seats changed while an ad was playing; then the choice
    // stays open.
    const parent = this.seats.take(roleId);
    if (!parent) return Logger.warn('PanelMakeBabyMain: nobody of this id has a seat', roleId);
    this.parents.join(parent);
    this.fsm.setNextState(MAKING_STATE.RANDOM_ROLE);
  }
  private enterRandomRole() {
    GameStatistics.statisCommonEvent(EVENT.chosen);
    const selectedRoleId = this.parents.first!.getRoleId();
    this.closeChoice();
    this.seats.leave();
    // The chosen parent is not hidden with the seats, because `stepForward` has moved her to her
    // own spot.
    this.scheduleOnce(LEAVE_SECONDS, this.hideSeats);
    const fOnSelectRole = (partnerId: BabyRoleId) => this.beginMaking(selectedRoleId, partnerId);
    const context = { selectedRoleId, fOnSelectRole };
    const open = () => mgrAlert.openPanelLoading('PanelMakeBabyRandomRole', context);
    // The wait matches the half second that the first parent needs to glide to her place.
    this.scheduleOnce(ZOOM_SECONDS, () => whenInFront(this, open));
  }
  private hideSeats() {
    this.nodeSeats.visible = false;
  }
  private beginMaking(roleId1: BabyRoleId, roleId2: BabyRoleId) {
    // Saved before the check for a closed room, so the choice of a partner counts even if the room
    // has gone by then.
    mgrMakeBaby.saveMakingBabyData({ roleId1, roleId2, finishTime: Timer.time + MAKING_SECONDS });
    if (this.isDisposed) return;
    // Without this reset, a second baby of the same visit would count as already shown, and
    // `checkTime` would not lead to it.
    this.isBabyShown = false;
    this.parents.join(new MakeBabyRoleItem({ roleId: roleId2 }), middleOf(this.node));
    this.goLater(ZOOM_SECONDS, MAKING_STATE.WAIT_MAKING);
  }

  // Making a baby.

  private enterWaitMaking() {
    this.clearRoom();
    const hasAd = mgrAdv.offer('make_baby_finish_immediately');
    this.zoomIn(() => {
      // Read after the zoom, as the data may have changed meanwhile. If it is gone, the box stays
      // closed and `checkTime` leads back to the quiet room.
      const making = mgrMakeBaby.getMakingBabyData();
      if (!making) return;
      this.makingBox.open(hasAd);
      // False means that the parents are still here from the choice just made, so the invitation
      // to share appears. A player who resumes an earlier baby gets the parents placed anew and no
      // invitation. Either way they must exist before `glow`, which runs over the present parents.
      if (!this.parents.ensure(making)) {
        const invitation = '快叫小伙伴一起来制作属于自己的玩偶吧！';
        mgrAlert.tryOpenShare(this, SHARE_SLOT, invitation, '快去制作玩偶吧！');
        PanelDialogCat.tryOpenPanel(CAT_SLOT.making);
      }
      this.parents.glow();
    });
  }
  /** Shows the baby when it is ready. It waits while the player feeds or dresses others, or reads the book. */
  private checkTime() {
    const making = mgrMakeBaby.getMakingBabyData();
    if (!making) {
      // In the quiet room it is normal that no baby is being made. While waiting, it means there
      // is nothing left to wait for.
      if (this.isIn(MAKING_STATE.WAIT_MAKING)) this.backToIdle();
      return;
    }
    if (!this.isFocus) return;
    const seconds = making.finishTime - Timer.time;
    if (seconds <= 0) {
      // The player can be back in the quiet room with a ready baby still saved. Without the flag,
      // this step would open the same baby again and again.
      if (!this.isBabyShown) this.fsm.setNextState(MAKING_STATE.GET_NEW_BABY);
      return;
    }
    this.makingBox.showTime(seconds);
  }
  private backToIdle() {
    // The saved baby is not touched: the making goes on, and the start button leads back to it.
    this.makingBox.close();
    this.fsm.setNextState(MAKING_STATE.IDLE);
  }
  on_click_buttonReduceTime() {
    if (!this.isIn(MAKING_STATE.WAIT_MAKING)) return;
    if (!mgrMakeBaby.getMakingBabyData()) return this.backToIdle();
    // `tap` returns 1, or 10 for a great tap. Checking the time right away shows the new rest, or
    // moves on if this tap used it up.
    mgrMakeBaby.reduceFinishTime(this.makingBox.tap());
    this.checkTime();
  }
  on_click_buttonFinishAd() {
    if (!this.isIn(MAKING_STATE.WAIT_MAKING)) return;
    GameStatistics.statisCommonEvent(EVENT.finishedByAd);
    this.finishAd.play();
  }
  /** If the player leaves before the ad is over, the baby is ready when she comes back. */
  private finishMaking(): boolean {
    const making = mgrMakeBaby.getMakingBabyData();
    // Returns false if there is nothing to shorten: no baby, or one that is ready already.
    // Otherwise the finish time becomes now, and the next `checkTime` finds 0 seconds or less.
    if (!making || making.finishTime <= Timer.time) return false;
    mgrMakeBaby.saveMakingBabyData({ ...making, finishTime: Timer.time });
    return true;
  }
  on_click_buttonMakeSure() {
    // The finish time is not looked at, since this tap also has to work when `MakingBox.open` has
    // turned the waiting off.
    if (this.isIn(MAKING_STATE.WAIT_MAKING)) this.fsm.setNextState(MAKING_STATE.GET_NEW_BABY);
  }

  private enterGetNewBaby() {
    this.makingBox.close();
    this.zoomOut(() => {
      const making = mgrMakeBaby.getMakingBabyData();
      if (!making) return this.fsm.setNextState(MAKING_STATE.IDLE);
      this.showOnlyCradle();
      // The quiet room has released the parents, so they are placed again when the player comes
      // from there. `flash` needs them present.
      this.parents.ensure(making);
      this.parents.flash();
      ParticleNode.over(this, POWERS_MEET, this.nodeParticle1).playAndAutoDestroy(2, 1);
      ParticleNode.over(this, LIGHTS_WHIRL, this.nodeParticle2).playAndAutoDestroy(2, 1);
      this.scheduleOnce(2, () => this.openBox(making));
    });
  }
  private openBox(making: MakingBaby) {
    ParticleNode.over(this, BOX_OPENS, this.nodeParticle3).playAndAutoDestroy(2, 1);
    mgrSound.playSound('fx_baby_born');
    Object.assign(this.nodeBox, { visible: true, alpha: 0 });
    tween(this.nodeBox, true)
      .to(FADE, PROP.ALPHA1)
      .delay(FADE)
      .call(() => whenInFront(this, () => this.openGetBaby(making)))
      .start();
  }
  private openGetBaby(makingBabyData: MakingBaby) {
    const context = {
      makingBabyData,
      fOnGetNewBaby: () => this.onGetNewBaby(),
      fOnClickEat: () => this.on_click_buttonEat(),
      fOnClickWear: () => this.on_click_buttonWear(),
      fOnClose: () => this.backToCollectFunc(),
    };
    mgrAlert.openPanelLoading('PanelMakeBabyGetBaby', context, () => {
      if (this.isDisposed) return;
      this.nodeBox.visible = false;
      // Set before the return to the quiet room, whose `checkTime` reads it.
      this.isBabyShown = true;
      PanelDialogCat.tryOpenPanel(CAT_SLOT.fetched);
      this.fsm.setNextState(MAKING_STATE.IDLE);
    });
  }
  onGetNewBaby() {
    // `welcome` seats the last baby of the saved list, so the new one must be saved before this is
    // called.
    if (!this.isDisposed) this.floor.welcome();
  }

  // The babies.

  private onClickBubble(item: MakeBabyBabyItem) {
    if (!this.isIn(MAKING_STATE.IDLE)) return;
    GameStatistics.statisCommonEvent(EVENT.wishTapped);
    if (item.curWantFoodId) this.openEat(item.curIdx);
    else if (item.curWantPartId) this.openChangePart(item.curIdx);
  }
  private openEat(curIdx?: number) {
    // The wishes are collected for the panel first, because toggling visible ones hides them.
    mgrAlert.openPanelLoading('PanelMakeBabyEat', { wantFoodData: this.floor.foodWishes, curIdx });
    this.floor.toggleWishes();
  }
  private openChangePart(curIdx?: number) {
    mgrAlert.openPanelLoading('PanelMakeBabyChangePart', { wantPartData: this.floor.partWishes, curIdx });
    this.floor.toggleWishes();
  }
  on_click_buttonEat() {
    if (!this.isIn(MAKING_STATE.IDLE)) return;
    GameStatistics.statisCommonEvent(EVENT.fed);
    if (mgrMakeBaby.getBabyDatas().length > 0) this.openEat();
    else this.askToMake('你还没有制作玩偶，立刻做一个来给他喂食吧！');
  }
  on_click_buttonWear() {
    if (!this.isIn(MAKING_STATE.IDLE)) return;
    GameStatistics.statisCommonEvent(EVENT.dressed);
    if (mgrMakeBaby.getBabyDatas().length > 0) this.openChangePart();
    else this.askToMake('你还没有制作玩偶，立刻做一个来装扮他吧！');
  }
  private askToMake(question: string) {
    mgrAlert.alertDialog({
      desc: question,
      // Goes through the start button's handler, so the state is checked again and a baby already
      // in the making is resumed instead of a second one being started.
      confirm: () => this.on_click_buttonStart(),
      confirmText: '开始制作',
      cancelText: '狠心拒绝',
    });
  }

  // Buttons.

  on_click_buttonStart() {
    if (!this.isIn(MAKING_STATE.IDLE)) return;
    GameStatistics.statisCommonEvent(EVENT.started);
    const making = mgrMakeBaby.getMakingBabyData();
    if (making) {
      // With a finish time of 1500, a clock at 1480 leads back to the waiting, and one at 1500
      // straight to the baby.
      const isReady = making.finishTime <= Timer.time;
      this.fsm.setNextState(isReady ? MAKING_STATE.GET_NEW_BABY : MAKING_STATE.WAIT_MAKING);
      return;
    }
    mgrVideoRecorder.startRecordGameVideo();
    this.fsm.setNextState(MAKING_STATE.SELECT_ROLE);
  }
  on_click_buttonBook() {
    if (!this.isIn(MAKING_STATE.IDLE)) return;
    GameStatistics.statisCommonEvent(EVENT.bookOpened);
    mgrAlert.openPanelLoading('PanelMakeBabyBook');
  }

  private offerHint() {
    // Three cases: an owned hint shows the button without the ad sign, one that an ad can unlock
    // shows both, and otherwise the button is hidden. The ad is not asked for when the hint is
    // owned.
    const isOwned = FileRecord.getData(SAVED.B_OWEND_MAKE_BABY_TIPS);
    const isOffered = !isOwned && mgrAdv.offer('make_baby_color_egg');
    this.buttonColorEgg.node.visible = isOwned || isOffered;
    this.spriteAdFlagColorEgg.visible = isOffered;
  }
  on_click_buttonColorEgg() {
    if (!this.isIn(MAKING_STATE.IDLE)) return;
    // The ad sign doubles as the mark that the hint is not owned yet; `onHintWon` clears it.
    if (this.spriteAdFlagColorEgg.visible) this.hintAd.play();
    else mgrAlert.openPanelLoading('PanelMakeBabyTip');
  }
  private onHintWon() {
    FileRecord.setData(SAVED.B_OWEND_MAKE_BABY_TIPS, true);
    if (this.isDisposed) return;
    this.spriteAdFlagColorEgg.visible = false;
    mgrAlert.openPanelLoading('PanelMakeBabyTip');
  }

  override on_click_buttonClose() {
    if (this.isIn(MAKING_STATE.WAIT_MAKING)) {
      // Hides the back button during the way back, so that a second tap cannot leave the room as
      // well. `showQuietRoom` slides it in again.
      hideAtOnce(this.nodeLeftTop);
      this.backToIdle();
    } else if (this.isIn(MAKING_STATE.SELECT_ROLE)) this.stopChoosing();
    else this.backToCollectFunc();
  }
  private stopChoosing() {
    mgrVideoRecorder.stopRecordGameVideo();
    hideAtOnce(this.nodeLeftTop);
    this.closeChoice();
    // Sent away without being remembered, so the next `fill` draws from all roles again.
    this.seats.leave();
    this.goLater(LEAVE_SECONDS, MAKING_STATE.IDLE);
  }
  /** True when the player has gone back, so that those on the seats are leaving. */
  private get isLeavingSeats() {
    // The corner stays visible throughout the choosing, because `clearRoom` spares it, and
    // `stopChoosing` hides it. Hiding it for another reason in that state would also block the
    // characters' taps.
    return !this.nodeLeftTop.visible;
  }
  /** Leads to where the player started to collect the host, or else to the school. */
  backToCollectFunc() {
    const { mgrCollect } = registry;
    const isCollected = mgrCollect.getCollectRoleIdx() === HOST && mgrCollect.getRoleSystemType();
    if (isCollected) backToCollection(HOST, () => this.close());
    else mgrJumpPanel.jumpTo(JUMP_PANEL.CLASS_ROOM);
  }
}

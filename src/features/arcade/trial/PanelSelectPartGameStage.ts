/*
 * Runs the trial as a state machine: INIT shows a question, SELECT waits for a choice, WEAR
 * dresses the doll, CINEMA plays the story, REWARD may offer a part for an ad, and RESULT changes
 * level and hearts. The continue button leads from RESULT back to INIT, until the final level is
 * reached or the hearts run out. The states share the fields of the current turn, which enterInit
 * renews. Ads can end long after they were asked for, so their callbacks check the state before
 * they act.
 */
import { RoleAvatar } from '../../../avatar/doll/RoleAvatar';
import { mgrPart } from '../../../avatar/parts/mgrPart';
import { typeOf } from '../../../avatar/parts/outfits';
import { PART_SOURCE } from '../../../avatar/sources/PART_SOURCE';
import { PartGetter } from '../../../avatar/sources/PartGetter';
import { mgrSuit } from '../../../avatar/suits/mgrSuit';
import type { AdPoint } from '../../../contracts/ads';
import type { PartId } from '../../../contracts/rows';
import { _G } from '../../../core/_G';
import { ResLoader } from '../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { registry } from '../../../core/registry';
import { mgrSound } from '../../../core/sound/mgrSound';
import { SimpleFSM } from '../../../core/states/SimpleFSM';
import { Timer } from '../../../core/Timer';
import { Mathf } from '../../../core/tools/Mathf';
import { ROLEIDX_NAME_MAP, SUITID_NAME_MAP } from '../../../data/constants/collectIds';
import { GARMENT_DROPS } from '../../../data/constants/garmentDrops';
import { MODEL_ANIM } from '../../../data/constants/MODEL_ANIM';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { noteChipOffer } from '../../../hub/chips/dueOffers';
import { whenInFront } from '../../../hub/game/afterGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { frameFigure } from '../../../render/camera/frameFigure';
import { soundOfPart } from '../../../room/praise';
import { playCinema } from '../../../scripts/cinema/playCinema';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import type { PartSelectGameStageRow } from '../../../tables/arcade';
import type { ItemRow } from '../../../tables/items';
import type { ValueOf } from '../../../tables/types';
import { shrinkOut } from '../../../ui/effects/entrances';
import { playEnding, playVerdict } from '../../../ui/effects/verdict';
import { showCount } from '../../../ui/helper/showCount';
import { leaveTrial, openZhuoYun } from './leaveTrial';
import { mgrSelectPartGame, TRIAL_STAGE } from './mgrSelectPartGame';
import { TrialView } from './TrialView';
import { drawStage, FINAL_LEVEL, HEARTS, isRight, noteStory, storyAfter } from './turns';

const GAME_STATE = { INIT: 0, SELECT: 1, WEAR: 2, CINEMA: 3, REWARD: 4, RESULT: 5 } as const;

const FIELD_OF_VIEW = 25;
/** The doll is this tall on every screen, and stands above the card that offers help. */
const HER = { height: 620, below: 246 };
const MAGIC = { effect: '177', seconds: 4, linger: 2, scale: 0.3 } as const;
/** For how many seconds the doll shows what she has put on. */
const LOOK = 1;

const AD = {
  tips: 'select_part_game_tips',
  tryPart: 'select_part_game_part_try',
  reward: 'select_part_game_special_reward',
  hearts: 'select_part_game_add_energy',
} as const satisfies Record<string, AdPoint>;

/** Statistics events, and their values. The level is added to `level`. */
const EVENT = { failed: 27007, level: 27008, reward: 27025 };
/**
 * These values tell how a level ended; USE tells whether an ad was taken or refused.
 */
const LEVEL_ENDS = { closed: 0, right: 1, wrong: 2 };
const USE = { refused: 0, ad: 1 };

const KEY = { item: 'zhuoyun_key', most: 5 };
/** The level at which the hidden bar is full: for the first key, and for all later ones. */
const KEY_LEVELS = { first: 9, next: 12 };
/** The reward of the trial, and what comes once the player has all of it. */
const REWARD_DROPS = [GARMENT_DROPS.trial, '63'] as const;
const SHARE_SLOT = 33;

const TEXT = {
  won: '恭喜你完成了桐眸试炼，快来领取试炼奖励吧！',
  lost: '好可惜，只差一点！完成试炼可以获得奖励哦！',
  leave: '中途退出无法获得奖励哦~',
  finish: '结束试炼无法获得奖励哦~',
};

/**
 * The trial: a situation, and two parts, one of which fits. The doll wears the chosen one, and a short story shows how
 * it went.
 */
export class PanelSelectPartGameStage extends TrialView {
  override panelStyle = PANEL_STYLE.fullScreen;

  private readonly fsm = this.own(new SimpleFSM());
  /**
   * Set in buildUi. Until then it is undefined, and dispose uses this to tell whether the panel
   * ever opened.
   */
  private avatar!: RoleAvatar;
  private curLevel = 0;
  /**
   * Hearts are not saved, so each opening of the panel starts with all of them.
   */
  private curEnergy = HEARTS;
  private bFirst = true;
  private curStageData: PartSelectGameStageRow | null = null;
  /** The situations of this run. */
  private readonly seenStageIds: string[] = [];
  /**
   * In the order of the cards on screen: index 0 belongs to the first card.
   */
  private curAnswerPartDatas: readonly (Readonly<ItemRow> | undefined)[] = [];
  private curSelectedPartData: Readonly<ItemRow> | undefined;
  /** The part whose ad was asked for in this turn. */
  private triedPart: Readonly<ItemRow> | undefined;
  /** The part in the last reward box. The player may have gone on before its ad ends. */
  private offeredPartId: PartId | null = null;
  /** Whether a choice was made in this turn. */
  private isChosen = false;
  private isLeaving = false;

  /**
   * The hint makes the right choice for the player. It looks up the part when the ad ends, so it
   * goes by the question on screen at that time.
   */
  private readonly tipsAd = this.own(
    new AskedAd(AD.tips, () =>
      this.choose(this.curAnswerPartDatas.find((part) => part?.id === this.curStageData?.correctPartId)),
    ),
  );
  /**
   * enterInit clears triedPart, so an ad from an earlier turn has nothing to choose unless a card
   * was tapped since.
   */
  private readonly tryAd = this.own(
    new AskedAd(AD.tryPart, () => this.triedPart !== undefined && this.choose(this.triedPart)),
  );
  private readonly rewardAd = this.own(new AskedAd(AD.reward, () => this.takePartReward()));
  private readonly heartsAd = this.own(new AskedAd(AD.hearts, () => this.refillHearts()));

  override addPreloadRes(loader: ResLoader) {
    mgrPart.addPartResList(mgrPart.partsWear, loader, true);
    loader.addAnimationId(MODEL_ANIM.MAIN_IDLE);
    loader.addParticleId(MAGIC.effect);
  }

  override buildUi() {
    this.curLevel = this.context?.level ?? 0;
    this.createScene3DBack(1, FIELD_OF_VIEW);
    // Screen y grows downwards. With a screen bottom of 1280, the feet stand at 1034 and the head
    // reaches 414.
    const bottom = _G.bottom - HER.below;
    frameFigure(this.camera, { top: bottom - HER.height, bottom });
    this.avatar = this.scene3DBack.root.addChild(new RoleAvatar());
    this.avatar.playAnimation(MODEL_ANIM.MAIN_IDLE, true);
    this.avatar.playZaYang();

    this.fsm.registerState(GAME_STATE.INIT, this, this.enterInit);
    // This state has no work on entry; the taps on the cards and the hint move it on.
    this.fsm.registerState(GAME_STATE.SELECT, this);
    this.fsm.registerState(GAME_STATE.WEAR, this, this.enterWear);
    this.fsm.registerState(GAME_STATE.CINEMA, this, this.enterCinema);
    this.fsm.registerState(GAME_STATE.REWARD, this, this.enterReward);
    this.fsm.registerState(GAME_STATE.RESULT, this, this.enterResult);
    this.clearTurn();
    this.go(GAME_STATE.INIT);
    Timer.callLoopFrame(1, () => this.fsm.updateState(Timer.deltaTime), this.fsm);
  }
  private go(state: ValueOf<typeof GAME_STATE>) {
    this.fsm.setNextState(state);
  }
  private get levelRow() {
    return db.get_part_select_game_level_db(this.curLevel);
  }
  private playMagic() {
    const { effect, seconds, linger, scale } = MAGIC;
    mgrAlert.playParticleEffect(effect, _G.center, seconds, linger, scale);
  }

  // A turn starts.

  private enterInit() {
    // Takes off the part that was tried on in the last turn.
    if (this.avatar.isInit) this.avatar.dress(mgrPart.partsWear);
    // The effect covers the change of clothes, and on the first turn there is none.
    if (!this.bFirst) this.playMagic();
    this.bFirst = false;
    this.showLevel(this.levelRow?.icon ?? '', this.levelRow?.name ?? '');
    this.showHearts(this.curEnergy);
    this.showHead();
    this.hideBoxes();
    // The player won the trial, but left without the reward.
    if (this.curLevel >= FINAL_LEVEL) return this.showSuccess();

    this.isChosen = false;
    this.curSelectedPartData = this.triedPart = undefined;
    // The ids already seen go along with the level. If no situation comes back, the run cannot go
    // on and the player leaves.
    this.curStageData = drawStage(this.curLevel, this.seenStageIds);
    if (!this.curStageData) return this.leave();
    const { id, question, correctPartId, wrongPartId } = this.curStageData;
    this.seenStageIds.push(id);
    this.labelQuestion.text = question;
    const parts = [db.get_item_db(correctPartId), db.get_item_db(wrongPartId)];
    // Shuffles the sides, so that the place of a card does not give the answer away. The array is
    // new, so reversing it in place touches nothing else.
    this.curAnswerPartDatas = Mathf.trueOrFalse() ? parts : parts.reverse();
    this.showParts();
    this.nodeTips.visible = mgrAdv.offer(AD.tips);
    // Choices count only after the fade, because mayChoose asks for the SELECT state.
    this.fadeIn(() => this.go(GAME_STATE.SELECT));
  }
  private showParts() {
    const mayTry = mgrAdv.checkActive(AD.tryPart);
    for (const [index, { icon, name, plain, ad, source }] of this.cards.entries()) {
      const part = this.curAnswerPartDatas[index];
      icon.loadImage(part?.icon);
      name.text = part?.name ?? '';
      // Only a part that the player does not own asks for an ad. When no ad is available, both
      // cards can be chosen directly.
      ad.visible = !!part && mayTry && !models.mItem.isOwned(part.id);
      plain.visible = !ad.visible;
      const from = part ? PartGetter.getPartJumpType(part.id) : PART_SOURCE.none;
      source.text = from === PART_SOURCE.none ? '' : PartGetter.getPartJumpDesc(from);
    }
    // Counted once per turn, even if both cards carry the ad mark.
    if (this.cards.some(({ ad }) => ad.visible)) mgrAdv.statisVideoShow(AD.tryPart);
  }
  /** Shows how far it is to the next key. The box stays hidden. */
  private showHead() {
    const keys = models.mItem.getItemCount(KEY.item);
    // The best level counts even if the player has dropped since.
    const level = Math.max(this.curLevel, mgrSelectPartGame.getMaxLevel());
    // Without keys, level 5 shows 5 of 9. Without keys but at level 10 the first goal is already
    // behind, so the bar shows 10 of 12. With a key in hand the goal is 12 from the start.
    const isFirst = keys === 0 && level < KEY_LEVELS.first;
    const goal = isFirst ? KEY_LEVELS.first : KEY_LEVELS.next;
    if (keys >= KEY.most || level >= goal) return;
    this.labelHead.text = db.get_part_select_game_level_db(goal)?.name ?? '';
    showCount(this.barMaskHead, this.labelProgressHead, level, goal);
  }

  // The choice.

  on_click_buttonInfo1() {
    this.clickCard(0);
  }
  on_click_buttonInfo2() {
    this.clickCard(1);
  }
  private get mayChoose() {
    // The state is still SELECT while the cards fade out after a choice, so isChosen is needed to
    // refuse a second one.
    return this.fsm.getState() === GAME_STATE.SELECT && !this.isChosen;
  }
  private clickCard(index: 0 | 1) {
    if (!this.mayChoose) return;
    const part = this.curAnswerPartDatas[index];
    // Remembered before the ad starts, so that its end applies to the card tapped last.
    this.triedPart = part;
    if (this.cards[index].ad.visible) this.tryAd.play();
    else this.choose(part);
  }
  on_click_buttonTipsAd() {
    if (this.mayChoose) this.tipsAd.play();
  }
  /** Accepts the first choice of a turn. Returns whether this was it. */
  private choose(part: Readonly<ItemRow> | undefined): boolean {
    // An ad can end after the panel has closed or the turn has moved on. The false tells it that
    // its reward was not used.
    if (this.isDisposed || !this.mayChoose) return false;
    this.isChosen = true;
    this.curSelectedPartData = part;
    this.fadeOut(() => this.go(GAME_STATE.WEAR));
    return true;
  }

  private enterWear() {
    const show = () => this.scheduleOnce(LOOK, () => this.go(GAME_STATE.CINEMA));
    const part = this.curSelectedPartData;
    // Without a part there is nothing to load, and the story follows after the same pause of one
    // second.
    if (!part) return show();
    const loader = new ResLoader();
    mgrPart.addPartResList([part.id], loader);
    // If the part fails to load, the story goes on without it.
    mgrAlert.openWait(loader, () => {
      // The panel may have been closed while the part was loading.
      if (this.isDisposed) return;
      if (this.avatar.isInit) this.avatar.setParts([part.id]);
      mgrSound.playSound(soundOfPart(typeOf(part.id)!));
      this.playMagic();
      show();
    });
  }

  // The story, and what it brings.

  private enterCinema() {
    whenInFront(this, () => this.playStory());
  }
  private playStory() {
    const stage = this.curStageData!;
    // Read before the story starts, so the offer depends on whether an ad was available at that
    // point.
    const mayGive = mgrAdv.checkActive(AD.reward);
    // A stage that names no reward gets a part of the suit. It is kept on the stage row because
    // enterReward reads it from there.
    stage.rewardPartId ??= mgrSuit.getOnePartBySuitId(SUITID_NAME_MAP.TLZY, PART_SOURCE.pupilsTrial) ?? undefined;
    const { rewardPartId } = stage;
    const fCloseCallback = () => {
      // Ownership is checked after the story, so a part gained in the meantime is not offered.
      const isReward = mayGive && rewardPartId && !models.mItem.isOwned(rewardPartId);
      this.go(isReward ? GAME_STATE.REWARD : GAME_STATE.RESULT);
    };
    // The story depends on the chosen part. A scene with a cinema opens the panel with the doll, a
    // bare cinema id plays without it, and with neither the turn moves straight on.
    const { scene, cinemaId } = storyAfter(stage, this.curSelectedPartData?.id);
    if (scene?.cinemaId) {
      const context = { cinemaData: scene, partData: this.curSelectedPartData, fCloseCallback };
      mgrAlert.openPanelLoading('PanelSelectPartGameCinema', context);
      noteStory(stage);
    } else if (cinemaId) playCinema(cinemaId, fCloseCallback, { bHideSkip: true });
    else fCloseCallback();
  }

  private enterReward() {
    const part = db.get_item_db(this.curStageData?.rewardPartId);
    if (!part) return this.go(GAME_STATE.RESULT);
    // Kept apart from the stage data, which the next turn replaces, so a late ad still gives the
    // part that was offered.
    this.offeredPartId = part.id;
    this.spritePartReward.loadImage(part.icon);
    this.popUp(this.nodePartReward);
    this.layoutPartReward.visible = true;
    mgrAdv.statisVideoShow(AD.reward);
  }
  on_click_buttonGiveUp() {
    GameStatistics.statisCommonEvent(EVENT.reward, USE.refused);
    this.go(GAME_STATE.RESULT);
  }
  on_click_buttonPartRewardAd() {
    GameStatistics.statisCommonEvent(EVENT.reward, USE.ad);
    this.rewardAd.play();
  }
  private takePartReward() {
    const itemId = this.offeredPartId;
    // The second look at ownership keeps the part from being given twice.
    if (itemId && !models.mItem.isOwned(itemId)) mgrAlert.addAndAlert({ itemId, count: 1 });
    // If the player has already moved on, the part is given but the current turn is left alone.
    if (this.fsm.getState() === GAME_STATE.REWARD) this.go(GAME_STATE.RESULT);
  }

  // The result.

  private enterResult() {
    const isUp = isRight(this.curStageData!, this.curSelectedPartData?.id);
    // levelRow follows curLevel, so the old row has to be read before the level changes.
    const before = this.levelRow;
    // Also sent before the change, so it names the level that was played: a turn at level 3 is
    // counted as 27008 + 3 = 27011.
    GameStatistics.statisCommonEvent(EVENT.level + this.curLevel, isUp ? LEVEL_ENDS.right : LEVEL_ENDS.wrong);
    if (isUp) this.rise();
    else this.fall();
    const { icon = '', name = '' } = this.levelRow ?? {};
    // Neighbouring levels may share an icon, and then the change is not played.
    if (icon && icon !== before?.icon) this.changeLevel(icon, name);

    // The end of the run replaces the usual verdict and the box for going on.
    if (isUp && this.curLevel >= FINAL_LEVEL) return this.showSuccess();
    if (!isUp && this.curEnergy === 0) return this.showFailure();
    playVerdict(isUp);
    this.nodeLevelUp.visible = isUp;
    this.nodeLevelDown.visible = !isUp;
    this.popUp(this.nodeLevelChange);
  }
  private rise() {
    // Raised first, so that the records and the row read below belong to the new level.
    this.curLevel += 1;
    mgrSelectPartGame.recordLevel(this.curLevel);
    mgrSelectPartGame.recordCurLevel(this.curLevel);
    // The chip offer comes only at levels marked for it, and only while chips of this role are
    // lacking.
    if (!this.levelRow?.isAwardZY || !registry.mgrCollect.lacksChipsOfRole(ROLEIDX_NAME_MAP.ZY)) return;
    noteChipOffer(ROLEIDX_NAME_MAP.ZY);
    const fOnClick2 = () => openZhuoYun(() => this.close(), { bAddKey: true });
    const context = { roleIdx: ROLEIDX_NAME_MAP.ZY, fOnClick2 };
    whenInFront(this, () => mgrAlert.openPanelLoading('PanelCollectOverRole', context));
  }
  /** Drops to a lower level. This is not saved: the next visit starts at the best one. */
  private fall() {
    // A wrong answer costs a level and a heart: level 4 with 2 hearts becomes level 3 with 1.
    // Neither goes below 0, and at level 0 only the heart is lost.
    this.curLevel = Math.max(0, this.curLevel - 1);
    this.curEnergy = Math.max(0, this.curEnergy - 1);
    this.showHearts(this.curEnergy);
  }
  private showSuccess() {
    playEnding(true);
    this.say(TEXT.won);
    // A tap on the button hides it, so it is shown again here.
    this.buttonStageReward.node.visible = true;
    this.popUp(this.nodeStageSuc);
  }
  private showFailure() {
    playEnding(false);
    this.say(TEXT.lost);
    this.buttonContinueAd.node.visible = mgrAdv.offer(AD.hearts);
    this.popUp(this.nodeStageFail);
  }

  on_click_buttonContinue() {
    this.go(GAME_STATE.INIT);
  }
  on_click_buttonStageReward() {
    // Hidden at once, so a second tap cannot collect the reward again.
    this.buttonStageReward.node.visible = false;
    // The run ends before its reward shows, so nobody gets it twice.
    mgrSelectPartGame.resetCurLevel();
    const [first, second] = REWARD_DROPS;
    const won = models.mDrop.makeDrop(first);
    // The first drop comes back empty when it has nothing more to give, and the second one takes
    // its place.
    const items = won.length > 0 ? won : models.mDrop.makeDrop(second);
    if (items.length > 0) mgrAlert.addAndAlertItems(items, null, () => this.leave());
    else this.leave();
  }
  on_click_buttonFinish() {
    GameStatistics.statisCommonEvent(EVENT.failed, USE.refused);
    const finish = () => {
      // Finishing gives up the saved run. The close button leaves without this reset, so the run
      // can be taken up later.
      mgrSelectPartGame.resetCurLevel();
      this.leave();
    };
    mgrAlert.askBeforeLeaving(TEXT.finish, finish, '结束试炼', '再想想');
  }
  on_click_buttonContinueAd() {
    GameStatistics.statisCommonEvent(EVENT.failed, USE.ad);
    this.heartsAd.play();
  }
  private refillHearts(): boolean {
    // Hearts above 0 mean that they were refilled already, so another ad brings nothing.
    if (this.isDisposed || this.curEnergy > 0) return false;
    // Filled before the animations start, so that a second callback in the meantime is refused by
    // the check above.
    this.curEnergy = HEARTS;
    const buttons = [this.buttonFinish, this.buttonContinueAd];
    // The buttons are locked while their box shrinks, and freed afterwards for the next time the
    // hearts run out.
    for (const button of buttons) button.interactable = false;
    shrinkOut(this.nodeStageFail, 0.3, () => {
      for (const button of buttons) button.interactable = true;
    });
    this.shrinkBubble(() => {
      this.showHearts(this.curEnergy);
      // The run goes on with a new question at the level it had dropped to.
      this.go(GAME_STATE.INIT);
    });
    return true;
  }

  // Leaving.

  override on_click_buttonClose() {
    GameStatistics.statisCommonEvent(EVENT.level + this.curLevel, LEVEL_ENDS.closed);
    mgrAlert.askBeforeLeaving(TEXT.leave, () => this.leave(), '退出', '再想想');
  }
  private leave() {
    // Closing waits for leaveTrial to call back, and several paths lead here. The flag lets only
    // the first one through.
    if (this.isLeaving || this.isDisposed) return;
    this.isLeaving = true;
    leaveTrial(() => this.close());
  }

  override dispose() {
    // A panel that never opened has no doll, and its stage never started.
    if (this.avatar) {
      GameStatistics.statisOnStageEnd(TRIAL_STAGE);
      mgrAlert.tryOpenShare(mgrSelectPartGame, SHARE_SLOT, '快叫小伙伴一起来参加桐眸试炼吧！', '桐眸试炼真好玩！');
    }
    super.dispose();
  }
}

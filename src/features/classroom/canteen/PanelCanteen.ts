import type { CanteenFoodId, CanteenRoleId, EffectId } from '../../../contracts/rows';
import type { ResLoader } from '../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { registry } from '../../../core/registry';
import { SimpleFSM } from '../../../core/states/SimpleFSM';
import { STAFFID_NAME_MAP, SUITID_NAME_MAP } from '../../../data/constants/collectIds';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { noteChipOffer } from '../../../hub/chips/dueOffers';
import { whenInFront } from '../../../hub/game/afterGame';
import { mgrJumpPanel } from '../../../hub/game/mgrJumpPanel';
import { showGiftBag } from '../../../hub/game/showGiftBag';
import { mgrAlert } from '../../../hub/mgrAlert';
import { backToSuit } from '../../../hub/wayBack/backToSuit';
import { ParticleNode } from '../../../render/models/ParticleNode';
import { AskedAd } from '../../../services/ads/AskedAd';
import { vGridAdNode } from '../../../services/otherGames/vGridAdNode';
import { mgrVideoRecorder } from '../../../services/share/mgrVideoRecorder';
import { JUMP_PANEL } from '../../../tables/codes';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import { setBreathing } from '../../../ui/effects/loops';
import { TABLE_NODES, tablePlaces } from '../../../ui/effects/servings';
import { moveNodeToNodeByKeepPos } from '../../../ui/helper/places';
import { mgrClassRoom } from '../mgrClassRoom';
import { showProgress } from '../progress';
import type { CanteenFoodItem } from './CanteenFoodItem';
import { CanteenRoleItem } from './CanteenRoleItem';
import { Dishes, MENU } from './Dishes';
import { DUTY } from './duty';
import { mgrCanteen } from './mgrCanteen';
import { type Act, OUTCOMES, type Outcome } from './outcomes';
import { isWishMet, PER_PLATE, Plates } from './Plates';

const STAGE = 13017;
/** Statistics events. */
const EVENT = { started: 20067, onDuty: 20068, served: 20070, unlockAsked: 20072 };
const GRID_SLOT = 12;
const UNLOCK_AD = 'unlock_canteen_role';
const LUCK: EffectId = '295';
const SPARK: EffectId = '296';
const DOOR = { x: -300, step: -110, newStep: -120 };
/** Where a student who was not in the line comes from. */
const DUTY_DOOR = 300;
/** The mouth of the classmate who eats, seen from her place. */
const MOUTH = { x: 10, y: -120 };

const NODES = {
  ...TABLE_NODES,
  ...numbered('cc_nodeStand', [1, 2, 3], 'Sprite'),
  cc_nodeManager: 'Sprite',
  ...numbered('cc_spriteProgress', [1, 2, 3], 'Sprite'),
  cc_nodeFoods: 'Sprite',
  cc_layoutPlates: 'UIHVLayout',
  cc_nodePlate1: 'Sprite',
  cc_nodePlate2: 'Sprite',
  cc_buttonStart: 'UIButton',
  cc_buttonFinishSelect: 'UIButton',
  cc_buttonEat: 'UIButton',
  cc_nodeGiftBag1: 'Sprite',
  cc_nodeGiftBag2: 'Sprite',
  cc_spriteRoleHead: 'Sprite',
  cc_nodeGridAdNode: 'Sprite',
} as const;

interface Waiting {
  readonly item: CanteenRoleItem;
  /** The classmate's place in the line, 0 to 2. */
  readonly idx: number;
}

/** Duty in the canteen: three classmates come to the counter, and the player fills their plates. */
export class PanelCanteen extends withNodes(PanelBase3D, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private readonly fsm = this.own(new SimpleFSM());
  private line: Waiting[] = [];
  private managerItem: CanteenRoleItem | null = null;
  private selected: Waiting | null = null;
  /** The classmate at the counter who can only be served after an ad. While she walks there, she is not asked yet. */
  private asked: CanteenRoleItem | null = null;
  /** Whether the player has agreed to that ad. Until then, an earlier one may fail and the classmate still stays. */
  private hasAgreed = false;
  private dishes!: Dishes;
  private plates!: Plates;
  private gridAd: vGridAdNode | null = null;
  /** Whether an ad was watched for the classmate at the counter. */
  private bUsedAdv = false;
  private correctCount = 0;
  private readonly ad = this.own(
    new AskedAd(
      UNLOCK_AD,
      (wish) => this.onRoleWon(wish.roleId),
      (wish) => this.onAdFailed(wish.roleId),
    ),
  );

  private get stands() {
    return [this.nodeStand1, this.nodeStand2, this.nodeStand3];
  }

  override addPreloadRes(loader: ResLoader) {
    loader.addParticleId(LUCK, SPARK);
  }
  override buildUi() {
    showGiftBag([this.nodeGiftBag1, this.nodeGiftBag2], this.spriteRoleHead);
    this.gridAd = vGridAdNode.addTo(this.nodeGridAdNode, GRID_SLOT, this.panelName);
    this.dishes = this.own(new Dishes(tablePlaces(this), (foodId, item) => this.onClickFoodItem(foodId, item)));
    this.plates = new Plates([this.nodePlate1, this.nodePlate2]);
    for (const [idx, roleId] of mgrCanteen.randomRoles().entries()) this.bringIn(roleId, idx, DOOR.step);
    this.refreshProgress();
    this.own(mgrVideoRecorder.record());
    this.own(GameStatistics.stay(STAGE));
    this.registerStates();
    this.listen();
    this.scheduleOnce(2, () => this.go(DUTY.ready));
  }
  private bringIn(roleId: CanteenRoleId, idx: number, step: number) {
    const item = this.own(
      new CanteenRoleItem({ roleId, fOnClickRoleItem: (id) => this.onClickRole(id) }).addTo(this.stands[idx]!),
    );
    item.x = DOOR.x + step * idx;
    item.refreshAd();
    item.moveToSeat();
    this.line.push({ item, idx });
  }
  private listen() {
    this.registerMsg({
      CANTEEN_RESULT: (outcome) => this.go(DUTY.outcome, outcome),
      CANTEEN_CHANGE_STATE: (state) => this.go(state),
      ADV_SHOW_SUC: () => {
        for (const { item } of this.line) item.refreshAd();
      },
      STAVE_KECEN_CALLED_CLOSE_CANTEEN: () => this.close(),
    });
  }

  // The steps of the duty.

  private registerStates() {
    this.fsm.registerState(DUTY.wait, this, () => this.showControls({}));
    this.fsm.registerState(DUTY.ready, this, this.makeReady);
    this.fsm.registerState(DUTY.chooseDuty, this, this.chooseDuty);
    this.fsm.registerState(DUTY.stepUp, this, this.callToCounter);
    this.fsm.registerState(DUTY.serve, this, this.takeOrder);
    this.fsm.registerState(DUTY.finish, this, this.showResult);
    this.fsm.registerState(DUTY.addFood, this, this.offerMore);
    this.fsm.registerState(DUTY.changeFood, this, this.offerOtherMenu);
    this.fsm.registerState(DUTY.judge, this, () => {
      this.refreshButtons();
      this.go(DUTY.outcome, { bCorrect: this.isWishMet, type: 'advise' });
    });
    this.fsm.registerState(DUTY.outcome, this, this.playOutcome);
    this.fsm.registerState(DUTY.reward, this, this.endDuty);
    this.fsm.setNextState(DUTY.wait);
  }
  override update() {
    this.fsm.updateState(0);
  }
  private go(state: number, data?: Outcome) {
    this.fsm.setNextState(state, data);
  }
  private showControls({ start = false, foods = false, plates = false }) {
    this.buttonStart.node.visible = start;
    this.nodeFoods.visible = foods;
    this.layoutPlates.node.visible = plates;
    this.gridAd?.setshowGrid(!plates);
    this.refreshButtons();
  }

  private makeReady() {
    this.bUsedAdv = false;
    for (const { item } of this.line) item.randomIdleAnim();
    this.plates.clear();
    this.dishes.show(MENU.usual);
    this.showControls({ start: !this.managerItem, foods: true });
    if (!this.managerItem) return this.pulseStart();
    for (const [idx, stand] of this.stands.entries()) stand.zOrder = this.stands.length - idx;
    this.nodeManager.zOrder = 101;
    this.selected = this.line.toSorted((one, other) => other.idx - one.idx)[0] ?? null;
    this.go(this.selected ? DUTY.stepUp : DUTY.reward);
  }
  private pulseStart() {
    setBreathing(this.buttonStart.node, true);
  }

  private chooseDuty() {
    this.buttonStart.node.visible = false;
    const fOnSelectManager = (roleId: CanteenRoleId | null) => this.onSelectManager(roleId);
    mgrAlert.openPanelLoading('PanelCanteenManagerSelect', { fOnSelectManager });
  }
  onSelectManager(roleId: CanteenRoleId | null) {
    if (this.isDisposed) return;
    if (!roleId) return this.go(DUTY.ready);
    GameStatistics.statisCommonEvent(EVENT.onDuty, Number(roleId));
    const line = this.line.map(({ item }) => item.getRoleId());
    const newRoleId = mgrCanteen.tryReplaceRole(line, roleId)?.newRoleId;
    const item = newRoleId ? this.takeOutOfLine(roleId, newRoleId) : this.callIn(roleId);
    item.setFlip(-1);
    item.changeManagerData();
    item.moveToManager(() => item.setFlip(-1));
    this.managerItem = item;
    this.scheduleOnce(newRoleId ? 2 : 1, () => this.go(DUTY.ready));
  }
  /** The student on duty comes out of the line, where another one takes her place. */
  private takeOutOfLine(roleId: CanteenRoleId, newRoleId: CanteenRoleId) {
    const chosen = this.findInLine(roleId)!;
    const { item } = chosen;
    this.line = this.line.filter((each) => each !== chosen);
    this.bringIn(newRoleId, chosen.idx, DOOR.newStep);
    item.callIfLoaded(() => moveNodeToNodeByKeepPos(item.node, this.nodeManager));
    return item;
  }
  private callIn(roleId: CanteenRoleId) {
    const item = this.own(new CanteenRoleItem({ roleId }).addTo(this.nodeManager));
    item.x = DUTY_DOOR;
    return item;
  }

  private callToCounter() {
    const { item, idx } = this.selected!;
    this.asked = null;
    this.stands[idx]!.zOrder = 100;
    const greet = () => (item.isAdRole() ? this.askForAd(item) : this.beginServing(item));
    item.moveToUp(idx, () => whenInFront(this, greet));
  }
  private beginServing(item: CanteenRoleItem) {
    item.playAnim('skill');
    this.scheduleOnce(0.5, () => {
      item.playAnim('idle');
      this.go(DUTY.serve);
    });
  }
  private askForAd(item: CanteenRoleItem) {
    this.asked = item;
    this.hasAgreed = false;
    const roleId = item.getRoleId();
    const answer = (isWatched: boolean) => {
      GameStatistics.statisCommonEvent(EVENT.unlockAsked, isWatched ? 1 : 0);
      this.hasAgreed = isWatched;
      if (isWatched) this.ad.play({ roleId });
      else this.go(DUTY.outcome);
    };
    const text = `是否看广告解锁角色【${item.displayName}】？`;
    mgrAlert.alertAdvDialog(
      this.ad.with({ roleId }),
      text,
      '提示',
      () => answer(true),
      '立即解锁',
      () => answer(false),
    );
  }
  private findInLine(roleId: CanteenRoleId) {
    return this.line.find(({ item }) => item.getRoleId() === roleId);
  }
  private onRoleWon(roleId: CanteenRoleId) {
    mgrCanteen.unlockRole(roleId);
    if (this.isDisposed) return;
    const won = this.findInLine(roleId);
    this.bUsedAdv = true;
    if (won && won.item === this.asked && this.fsm.getState() === DUTY.stepUp) this.beginServing(won.item);
    else mgrAlert.alertText('恭喜你解锁了一个角色');
  }

  /** Without the ad, the duty goes on without the classmate who waits for it. */
  private onAdFailed(roleId: CanteenRoleId) {
    const isHers = !this.isDisposed && roleId === this.asked?.getRoleId();
    if (isHers && this.hasAgreed && this.fsm.getState() === DUTY.stepUp) this.go(DUTY.outcome);
  }

  private takeOrder() {
    this.nodePlate2.visible = false;
    this.showControls({ foods: true, plates: true });
    this.selected!.item.showTalkBubble(this.dishes.drawWish(), 0.3);
    for (const each of this.line) if (each !== this.selected) each.item.closeAllBubble();
    this.managerItem!.showTalkBubble('吃什么');
  }
  private showResult() {
    this.refreshButtons();
    const { item } = this.selected!;
    item.closeAllBubble();
    this.managerItem!.closeAllBubble();
    const context = {
      roleId: item.getRoleId(),
      selectedFoodIds: this.plates.foodIds,
      curFoodType: this.dishes.curFoodType!,
      bUsedAdv: this.bUsedAdv,
    };
    mgrAlert.openPanelLoading('PanelCanteenResult', context);
  }
  private offerMore() {
    this.nodePlate2.visible = true;
    this.layoutPlates.updateLayout(0.2, true);
    this.managerItem!.showTalkBubble('再添点什么');
    this.selected!.item.showTalkBubble('不挑食，都行');
    this.refreshButtons();
  }
  private offerOtherMenu() {
    this.plates.clear();
    this.dishes.show(MENU.other);
    this.selected!.item.showTalkBubble(this.dishes.drawWish(), 0.3);
    this.managerItem!.showTalkBubble('为你准备了新菜品');
    this.refreshButtons();
  }

  private get isWishMet() {
    const { curFoodType } = this.dishes;
    return curFoodType !== null && isWishMet(this.plates.foodIds, curFoodType);
  }
  private eatFoodAction(type: Outcome['type']) {
    const eater = type === 'help' ? this.managerItem! : this.selected!.item;
    this.plates.flyTo(eater.node.localToGlobal({ x: type === 'help' ? 0 : MOUTH.x, y: MOUTH.y }));
  }
  private playOutcome(outcome?: Outcome) {
    const selected = this.selected!;
    const managerItem = this.managerItem!;
    const { item } = selected;
    this.showControls({ foods: true, plates: true });
    if (outcome) {
      this.eatFoodAction(outcome.type);
      const { duty, guest, isLucky } = OUTCOMES[outcome.type][outcome.bCorrect ? 'good' : 'bad'];
      if (outcome.bCorrect) this.correctCount += 1;
      this.act(managerItem, duty);
      this.act(item, guest);
      if (isLucky) this.bringLuck(item);
    }
    this.scheduleOnce(outcome ? 5 : 0, () => {
      item.closeAllBubble();
      managerItem.closeAllBubble();
      managerItem.playAnim('idle');
      item.setFlip(-1);
      item.moveToOut(() => this.onGone(selected));
    });
  }
  private act(who: CanteenRoleItem, { anim, after, says }: Act) {
    if (!says) who.closeAllBubble();
    if (anim) who.playAnim(anim);
    this.scheduleOnce(2, () => {
      if (after) who.playAnim(after);
      if (says) who.showTalkBubble(says);
    });
  }
  private bringLuck(item: CanteenRoleItem) {
    this.createScene3DEffect();
    const luck = ParticleNode.over(this, LUCK, item.node);
    luck.play();
    item.luckEffect = item.own(luck);
  }
  private onGone(gone: Waiting) {
    gone.item.dispose();
    this.line = this.line.filter((each) => each !== gone);
    this.selected = null;
    this.refreshProgress();
    this.go(DUTY.ready);
  }
  /** The duty is over. It counts as one of today's courses. */
  private endDuty() {
    models.mGoal.commit('CLASS_ROOM');
    mgrClassRoom.finishCourse();
    mgrVideoRecorder.stopRecordGameVideo();
    noteChipOffer('kecen_staves_chip');
    const context = { roleId: this.managerItem!.getRoleId(), correctCount: this.correctCount };
    whenInFront(this, () => mgrAlert.openPanelLoading('PanelCanteenReward', context));
  }
  /** A mark for each classmate who has gone. */
  private refreshProgress() {
    const marks = [this.spriteProgress1, this.spriteProgress2, this.spriteProgress3];
    showProgress(marks, (mark) => mark > this.line.length);
  }

  // Dishes.

  private onClickFoodItem(foodId: CanteenFoodId, item: CanteenFoodItem) {
    const state = this.fsm.getState();
    if (state !== DUTY.serve && state !== DUTY.addFood && state !== DUTY.changeFood) return;
    if (this.plates.hasRoom) this.plates.serve(foodId, item.node);
    else mgrAlert.alertText('不能再多啦~');
    this.refreshButtons();
  }
  private refreshButtons() {
    const state = this.fsm.getState();
    const { count } = this.plates;
    this.buttonFinishSelect.node.visible = state === DUTY.serve && count > 0;
    this.buttonEat.node.visible = state === DUTY.addFood ? count > PER_PLATE : state === DUTY.changeFood && count > 0;
  }

  // Buttons.

  on_click_buttonStart() {
    this.pulseStart();
    if (this.fsm.getState() !== DUTY.ready || mgrClassRoom.isUsedUp()) return;
    GameStatistics.statisCommonEvent(EVENT.started);
    this.go(DUTY.chooseDuty);
  }
  on_click_buttonFinishSelect() {
    if (this.fsm.getState() !== DUTY.serve) return;
    GameStatistics.statisCommonEvent(EVENT.served);
    this.go(DUTY.finish);
  }
  on_click_buttonEat() {
    this.go(DUTY.judge);
  }
  private onClickRole(roleId: CanteenRoleId) {
    const state = this.fsm.getState();
    const tapped = this.findInLine(roleId);
    const isBusy = state === DUTY.stepUp || state === DUTY.outcome;
    if (!isBusy && tapped?.item.isAdRole()) this.ad.play({ roleId });
  }
  override on_click_buttonClose() {
    // Only a duty that has begun leads to a reward: a chip of the school's staff.
    const hasReward = this.managerItem !== null && registry.mgrCollect.lacksChipsOfStaff(STAFFID_NAME_MAP.KCFZ);
    const text = hasReward ? '中途退出不能获得奖励哦，确定退出吗？' : '同学们还没有吃饱哦，确定退出吗？';
    mgrAlert.askBeforeLeaving(text, () => this.leave(), '确定退出', '再想想');
  }
  private leave() {
    const close = () => this.close();
    if (registry.mgrCollect.getCollectStaffId() === STAFFID_NAME_MAP.KCFZ) {
      mgrAlert.openGameLoading('PanelCollectStaffDetail', { doJump: true }, close);
    } else if (!backToSuit([SUITID_NAME_MAP.HBKC, SUITID_NAME_MAP.GZKC], close)) {
      mgrJumpPanel.jumpTo(JUMP_PANEL.CLASS_ROOM);
    }
  }

  override dispose() {
    this.plates?.clear();
    super.dispose();
  }
}

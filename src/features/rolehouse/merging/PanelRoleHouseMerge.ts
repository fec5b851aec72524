/*
 * Shows the merging data stored in `mgrRoleHouse` as one of three states: choosing, waiting or
 * finished. Taps fill the two slots, and the merge button turns them into stored data with a
 * finish time. A check each second or an ad leads to the finished state, where confirming or
 * closing hands over the toy. The slots belong to the panel, while the stored merging outlasts it.
 * As `refresh` works from the stored data, handlers change that data first and refresh afterwards.
 */
import type { Done } from '../../../contracts/shared';
import { clearTween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { Timer } from '../../../core/Timer';
import { formatTime } from '../../../core/tools/dates';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { iconOf } from '../../../data/tables/items';
import { mgrAlert } from '../../../hub/mgrAlert';
import { type Sprite, stage } from '../../../platform';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import type { MergeMaterialId } from '../../../tables/role-house';
import { PanelBase } from '../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { fadeIn, fadeInEntry, growIn } from '../../../ui/effects/entrances';
import { playBreathe, playTurning, removeBreathe } from '../../../ui/effects/loops';
import { middleOf } from '../../../ui/helper/places';
import { mergeTime } from '../constants';
import { mgrRoleHouse } from '../mgrRoleHouse';
import type { Merging } from '../saved';
import { iconOfMaterial, listMaterials } from './materials';
import { RoleHouseMergeItem } from './RoleHouseMergeItem';

/**
 * `showTime` asks for the offer under this name and `finishAd` is created with it, so the two must
 * stay the same.
 */
const FINISH_AD = 'role_house_merge_finish';
/** Statistics event: the machine is opened. */
const OPENED = 33007;
/** How many seconds the light takes to circle around the new thing. */
const LIGHT_TURN = 15;
const FLYING_SCALE = 0.7;

/**
 * The class reads these nodes without the `cc_` prefix, as in `this.nodeMaterials`.
 */
const NODES = {
  cc_nodeMaterials: 'Sprite',
  cc_buttonMaterial1: 'UIButton',
  cc_spriteAdd1: 'Sprite',
  cc_spriteIcon1: 'Sprite',
  cc_buttonMaterial2: 'UIButton',
  cc_spriteAdd2: 'Sprite',
  cc_spriteIcon2: 'Sprite',
  cc_listMaterial: listOf<RoleHouseMergeItem>(),
  cc_buttonMerge: 'UIButton',
  cc_nodeMerging: 'Sprite',
  cc_barMaskTime: 'UIBarMask',
  cc_labelTime: 'Label',
  cc_buttonCancel: 'UIButton',
  cc_buttonFinishAd: 'UIButton',
  cc_nodeFinished: 'Sprite',
  cc_nodePart: 'Sprite',
  cc_imageLight: 'Sprite',
  cc_spritePart: 'Sprite',
  cc_buttonSure: 'UIButton',
} as const;

/** The machine that turns two materials into one new toy. It takes an hour, and works while the screen is closed. */
export class PanelRoleHouseMerge extends withNodes(PanelBase, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  /** The materials in the two slots. */
  private readonly chosen: [MergeMaterialId | null, MergeMaterialId | null] = [null, null];
  private readonly finishAd = this.own(new AskedAd(FINISH_AD, () => this.finishNow()));

  override buildUi() {
    const { listMaterial } = this;
    // Read once, so an index keeps meaning the same material while the panel is open, even if
    // another one is unlocked. Both callbacks below must be set before `updateList` fills the
    // list.
    const materials = listMaterials();
    listMaterial.onItemCreate = () =>
      fadeInEntry(new RoleHouseMergeItem({ fOnClickMaterial: (id, entry) => this.onClickMaterial(id, entry) }));
    listMaterial.onItemChange = (item, index) => {
      const id = materials[index]!;
      item.refreshItem(id, this.chosen.includes(id));
    };
    listMaterial.updateList(materials.length);
    this.refresh(true);
    this.schedule(1, this.everySecond);
    GameStatistics.statisCommonEvent(OPENED);
  }
  private everySecond() {
    // While time is left, this updates the bar and the clock without animation. The tick that
    // finds the merging finished animates the reward and hides `nodeMerging`, so the next ticks do
    // not start the animation again.
    const merging = mgrRoleHouse.getMergingData();
    if (merging && this.nodeMerging.visible) this.refresh(isFinished(merging));
  }

  // The three states of the machine.

  private refresh(animated: boolean): void {
    const merging = mgrRoleHouse.getMergingData();
    const isDone = !!merging && isFinished(merging);
    const reward = isDone ? mgrRoleHouse.tryGetMergeReward() : undefined;
    // Stored materials may match no recipe. The data must be cleared before the inner call, which
    // then finds no merging and shows the slots; with the data still there, the calls would never
    // end.
    if (isDone && !reward) {
      mgrRoleHouse.setMergingData(null);
      mgrAlert.alertDialog('没有合成新物件');
      this.refresh(true);
      return;
    }
    this.nodeMaterials.visible = !merging;
    this.nodeMerging.visible = !!merging && !isDone;
    this.nodeFinished.visible = isDone;
    if (reward) this.showReward(iconOf(reward), animated);
    else if (merging) this.showTime(merging.finishTime - Timer.time, animated);
    else this.showSlots(animated);
  }
  private showReward(icon: string, animated: boolean) {
    const { imageLight, nodePart, buttonSure } = this;
    this.spritePart.loadImage(icon);
    if (!animated) return;
    // The same nodes serve one toy after another, so the loops of the last one are stopped before
    // new ones start. The button begins to breathe when it has faded in.
    clearTween(imageLight);
    playTurning(imageLight, LIGHT_TURN);
    growIn(nodePart);
    removeBreathe(buttonSure.node);
    fadeIn(buttonSure.node, 0.3, 0, () => playBreathe(buttonSure.node));
  }
  private showTime(rest: number, animated: boolean) {
    // The share of the time that is left: with a quarter of `mergeTime` to go it is 0.25, and it
    // falls towards 0.
    this.barMaskTime.progress = rest / mergeTime;
    this.labelTime.text = formatTime(rest);
    // The ticks end here, so the fade and the question whether to offer the ad are not repeated
    // each second.
    if (!animated) return;
    fadeIn(this.nodeMerging);
    this.buttonFinishAd.node.visible = mgrAdv.offer(FINISH_AD);
  }
  private showSlots(animated: boolean) {
    const slots = [
      { add: this.spriteAdd1, icon: this.spriteIcon1 },
      { add: this.spriteAdd2, icon: this.spriteIcon2 },
    ];
    for (const [index, { add, icon }] of slots.entries()) {
      const id = this.chosen[index];
      add.visible = !id;
      icon.visible = !!id;
      if (id) icon.loadImage(iconOfMaterial(id));
    }
    this.buttonMerge.node.visible = !this.chosen.includes(null);
    if (animated) fadeIn(this.nodeMaterials);
  }

  // Choosing.

  private onClickMaterial(id: MergeMaterialId, item: RoleHouseMergeItem) {
    // A stored merging blocks choosing, even when it is finished and waits to be claimed.
    if (mgrRoleHouse.getMergingData()) return;
    if (!mgrRoleHouse.isMergeMaterialUnlocked(id)) return mgrAlert.alertText('还没有收集到材料~');
    const taken = this.chosen.indexOf(id);
    if (taken >= 0) {
      // A quick second tap must not take out what the first one has put in.
      if (!stage.isTapRepeated) this.empty(taken);
      return;
    }
    const slot = this.chosen.indexOf(null);
    if (slot < 0) return mgrAlert.alertDialog('已经选择了两种材料！');
    // The slot is taken before the icon flies, so a quick tap on another material finds the next
    // slot. With slot 0 filled, `indexOf(null)` gives 1; with both filled it gives -1, and the tap
    // is turned down.
    this.chosen[slot] = id;
    this.flyTo(slot, iconOfMaterial(id), item.resNode, () => {
      // The icon may land after the panel is gone, and then there is nothing left to refresh.
      if (!this.isDisposed) this.refreshAll();
    });
  }
  private flyTo(slot: number, icon: string, from: Sprite, landed: Done) {
    const { node } = [this.buttonMaterial1, this.buttonMaterial2][slot]!;
    mgrAlert.playIconTo(middleOf(from), 1, icon, middleOf(node), FLYING_SCALE, false, landed);
  }
  private empty(slot: number) {
    this.chosen[slot] = null;
    this.refreshAll();
  }
  private refreshAll(animated = false) {
    this.listMaterial.updateItems();
    this.refresh(animated);
  }
  private tapSlot(slot: number) {
    if (this.chosen[slot]) this.empty(slot);
    else mgrAlert.alertText('请添加材料~');
  }
  on_click_buttonMaterial1() {
    this.tapSlot(0);
  }
  on_click_buttonMaterial2() {
    this.tapSlot(1);
  }

  // Merging.

  on_click_buttonMerge() {
    const [first, second] = this.chosen;
    if (!first || !second) return;
    // `tryGetMergeReward` reads the materials from the stored data, so they are stored before it
    // is known whether they fit. `refuse` removes them again.
    mgrRoleHouse.setMergingData({ materialIds: [first, second], finishTime: Timer.time + mergeTime });
    const reward = mgrRoleHouse.tryGetMergeReward();
    if (!reward) this.refuse('这两种材料不能合成出新的物件，试试别的材料吧！');
    else if (models.mItem.isOwned(reward)) this.refuse('这两种材料已经合成出了物件，再试试别的材料吧！');
    // Also runs after a refusal. The slots are emptied, and the refresh shows the clock if the
    // merging was kept, or the empty slots if it was refused. The materials stay unlocked and can
    // be chosen again.
    this.chosen.fill(null);
    this.refreshAll(true);
  }
  private refuse(text: string) {
    mgrRoleHouse.setMergingData(null);
    mgrAlert.alertDialog(text);
  }
  on_click_buttonFinishAd() {
    this.finishAd.play();
  }
  /** The ad counts even if the screen has been closed meanwhile. */
  private finishNow(): boolean {
    const merging = mgrRoleHouse.getMergingData();
    if (!merging || isFinished(merging)) return false;
    // `isFinished` accepts equal times, so the present moment is enough. If the panel is closing,
    // the toy waits in the stored data for the next opening.
    mgrRoleHouse.setMergingData({ ...merging, finishTime: Timer.time });
    if (!this.isClosing) this.refresh(true);
    return true;
  }
  private claim() {
    // The reward is worked out from the stored data, so it must be read before that data is
    // cleared.
    const reward = mgrRoleHouse.tryGetMergeReward();
    mgrRoleHouse.setMergingData(null);
    if (reward) mgrAlert.addAndAlert({ itemId: reward, count: 1 });
  }
  on_click_buttonSure() {
    // The refresh after a claim hides `nodeFinished`, so a second tap claims nothing.
    if (!this.nodeFinished.visible) return;
    this.claim();
    this.refresh(true);
  }

  on_click_buttonCancel() {
    // The stored merging is left as it is, and its time runs on.
    this.close();
  }
  override on_click_buttonClose() {
    this.closeWith(() => {
      // A toy that is already on show is handed over even if the player closes the panel without
      // confirming.
      if (this.nodeFinished.visible) this.claim();
    });
  }
}

const isFinished = ({ finishTime }: Merging) => Timer.time >= finishTime;

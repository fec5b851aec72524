import type { PanelContexts } from '../../../../contracts/panels';
import type { ManicurePartId, ManicurePartTypeId } from '../../../../contracts/rows';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { OPTION, tween } from '../../../../core/motion/tween';
import { mgrPanel } from '../../../../core/panel/mgrPanel';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { registry } from '../../../../core/registry';
import { Draft } from '../../../../core/save/Draft';
import { FileRecord } from '../../../../core/save/FileRecord';
import { sort_db_by_order } from '../../../../core/tools/lists';
import { Mathf } from '../../../../core/tools/Mathf';
import { ROLEIDX_NAME_MAP } from '../../../../data/constants/collectIds';
import { models } from '../../../../data/models/models';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { noteChipOffer } from '../../../../hub/chips/dueOffers';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { stage, type XY } from '../../../../platform';
import { mgrGuide } from '../../../../scripts/guide/mgrGuide';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { vJumpOtherDragLeft } from '../../../../services/otherGames/vJumpOtherDragLeft';
import { mgrVideoRecorder } from '../../../../services/share/mgrVideoRecorder';
import { MPartType } from '../../../../tables/manicure';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../../ui/base/withNodes';
import { fadeInEntry } from '../../../../ui/effects/entrances';
import { getSelfGlobalPos } from '../../../../ui/helper/places';
import { CurrencyBar } from '../../../../ui/widgets/CurrencyBar';
import { ManicureAvatar } from '../hand/ManicureAvatar';
import { preloadHand } from '../hand/preloadHand';
import { sManicureAvatar } from '../hand/sManicureAvatar';
import { slotsOf } from '../layouts';
import { mgrManicure } from '../mgrManicure';
import { type BegunHand, nailDraft } from '../saved';
import { NAIL_LOTTERY } from '../suits/PanelManicureShopLottery';
import { Dragging } from './Dragging';
import { ManicureShopPartItem } from './ManicureShopPartItem';
import { PART_AD } from './partAd';
import { StepBar } from './StepBar';
import { Tray } from './Tray';

/** Statistics events: a step is finished (0) or left (1), and the customer's nails are done. */
const EVENT = { firstStep: 2645, submitted: 2651 };
const LEFT = 1;
const OTHER_GAMES = { slot: 12, height: 300 };
/** A single thing is put on if it is dropped this close to the middle of the hand. */
const REACH = 350;
/** The customer pays nothing for what she wears at her wrist, and the hand itself is not a part. */
const NOT_PAID: readonly ManicurePartTypeId[] = [MPartType.BODY, MPartType.WRIST_DECORATION];

const NODES = {
  cc_nodeAvatar: 'Sprite',
  cc_nodeOperate: 'Sprite',
  cc_topNode: 'Sprite',
  cc_topLeftNode: 'Sprite',
  cc_bottomCenterNode: 'Sprite',
  cc_spriteJumpOtherGameDrag: 'Sprite',
  cc_nodeProgress: 'Sprite',
  cc_barMaskProgress: 'UIBarMask',
  cc_imageProgress: 'Image',
  cc_spriteStar: 'Sprite',
  cc_scrollView: listOf<ManicureShopPartItem>(),
  cc_labelTips: 'Label',
  cc_buttonNext: 'UIButton',
  cc_buttonSubmit: 'UIButton',
  cc_nodeIcon: 'Sprite',
  cc_imageIcon: 'Image',
  cc_imageIconBody: 'Image',
  cc_imageIconHead: 'Image',
  cc_imageIconColor: 'Image',
  cc_imageIconLight: 'Image',
  cc_imageBrush: 'Sprite',
  cc_imageBrushBody: 'Image',
  cc_imageBrushHead: 'Image',
  cc_imageBrushColor: 'Image',
  cc_imageBrushLight: 'Image',
  cc_nodeBrushCheckPoint: 'Sprite',
} as const;

const typeOf = (partId: ManicurePartId | null) => db.get_manicure_part_type_db(db.get_manicure_part_db(partId)?.type);

/** The nails of a customer: step by step, the player chooses parts from the list and puts them on the hand. */
export class PanelManicureShopSelect extends withNodes(PanelBase<PanelContexts['PanelManicureShopSelect']>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private readonly structAvatar = new sManicureAvatar();
  private readonly viewAvatar = this.own(new ManicureAvatar({ structAvatar: this.structAvatar }));
  private readonly operateArr = Object.values(db.get_manicure_shop_operate_db_map()).sort(sort_db_by_order);
  /** Parts that the player owns, or can get here. */
  private readonly offered = Object.values(db.get_manicure_part_db_map()).filter(
    ({ id, costItemId, bAdGet }) => mgrManicure.isPartOwend(id) || costItemId || bAdGet,
  );
  private selectedIndex = 0;
  private operateCount = 0;
  private isSubmitted = false;
  private draft!: Draft<BegunHand>;

  /** The part on the tray, and the slots that it was put into. */
  private curPartId: ManicurePartId | null = null;
  private readonly showPartFlag = new Set<number>();

  private bar!: StepBar;
  private tray!: Tray;
  private dragging!: Dragging;

  // The guide shows the finger's way between these two points.

  static getStartPos(): XY {
    return getSelfGlobalPos(mgrPanel.findPanel(PanelManicureShopSelect)?.nodeIcon);
  }
  static getEndPos(): XY {
    const hand = mgrPanel.findPanel(PanelManicureShopSelect)?.viewAvatar;
    return getSelfGlobalPos(hand?.getPart(MPartType.SHAPE, 3).nodes[0]);
  }

  override addPreloadRes(loader: ResLoader) {
    loader.addPrefab2D('res/prefab/ManicureShopPartItem.json');
    preloadHand(loader);
  }

  private get step() {
    return this.operateArr[this.selectedIndex]!;
  }
  private get partDatas() {
    const { type: main, moreTypes = [] } = this.step;
    return [main, ...moreTypes].flatMap((kind) => this.offered.filter(({ type }) => type === kind));
  }

  override buildUi() {
    this.own(new CurrencyBar()).setParent(this.topNode);
    this.tray = new Tray(this);
    this.bar = new StepBar(this);
    this.buttonNext.node.visible = false;
    this.buttonSubmit.node.visible = false;
    const customer = db.get_manicure_shop_stage_db(this.context.stageId)!;
    mgrManicure.servedStageId = customer.stageId;
    const draft = nailDraft(customer.stageId);
    const begun = FileRecord.getDataFromFile(draft);
    this.draft = this.own(new Draft(draft, () => this.begunHand));
    this.selectedIndex = Math.min(begun?.step ?? 0, this.operateArr.length - 1);
    this.slideIn();
    this.structAvatar.showParts(customer.defaultPartIds).fillByParts(begun?.parts);
    this.viewAvatar.addTo(this.nodeAvatar);
    this.viewAvatar.refreshAll();
    this.dragging = this.own(
      new Dragging(this.imageIcon, {
        press: () => this.tray.takeUp(),
        move: () => this.drag(),
        release: () => this.drop(),
      }),
    );
    this.buildList();
    if (begun) this.countOperations(begun.operateCount);
    this.registerMsg({ MANICURE_PART_COUNT_CHANGE: () => this.scrollView.updateItems() });
    mgrVideoRecorder.startRecordGameVideo();
    vJumpOtherDragLeft.addTo(this, OTHER_GAMES);
  }

  private get begunHand(): BegunHand | null {
    const { selectedIndex: step, operateCount } = this;
    const isBegun = step > 0 || operateCount > 0;
    return isBegun ? { step, operateCount, parts: this.structAvatar.getUsedParts() } : null;
  }

  private slideIn() {
    const { topLeftNode, topNode, bottomCenterNode, nodeAvatar } = this;
    topLeftNode.x = -200;
    topNode.x = 300;
    for (const node of [topLeftNode, topNode]) tween(node).to(0.3, { x: 0 }, OPTION.BACK_OUT).start();
    nodeAvatar.y = -stage.height;
    bottomCenterNode.y = 500;
    const comeHand = () => tween(nodeAvatar).to(0.5, { y: 0 }, OPTION.SINE_OUT).start();
    tween(bottomCenterNode).delay(0.2).to(0.3, { y: 0 }).call(comeHand).start();
  }

  override regGuide() {
    mgrGuide.registerGuideNode('PanelManicureShopSelect.buttonNext', this.buttonNext.node);
    // The lesson starts with the first step, so it waits for a hand on which nothing was done yet.
    if (this.begunHand || !mgrGuide.dispatchGuide('ENTER_MANICURE_SHOP_SELECT')) this.offerLottery();
  }
  private offerLottery() {
    const { curValue, maxValue } = mgrManicure.getShopSuitProgress(NAIL_LOTTERY.suit);
    if (curValue >= maxValue || !Mathf.randomEnable(db.cop.alert_manicure_shop_lottery_ratio)) return;
    if (mgrAdv.offer(NAIL_LOTTERY.ad)) mgrAlert.openPanelLoading('PanelManicureShopLottery');
  }

  // The list.

  private buildList() {
    const hasAds = mgrAdv.offer(PART_AD);
    this.scrollView.onItemCreate = () =>
      fadeInEntry(new ManicureShopPartItem({ fOnClickItem: (partId) => this.onClickItem(partId) }));
    this.scrollView.onItemChange = (item, index) => item.refreshItem(this.partDatas[index]!, hasAds);
    this.showStep();
  }
  private showStep() {
    this.scrollView.updateList(this.partDatas.length, 0);
    this.labelTips.text = `选择${db.get_manicure_part_type_db(this.step.type)!.name}`;
  }

  private onClickItem(partId: ManicurePartId) {
    const type = typeOf(partId);
    if (!type) return;
    if (type.controllerName === 'ManicureAvatarReplaceController') {
      for (const order of this.structAvatar.showPart(partId)) {
        this.viewAvatar.onCmd('CMD_AVATAR_PART_REPLACE', order);
      }
      this.addOperateCount();
      this.tray.hide();
    } else {
      this.hideHints();
      this.curPartId = partId;
      this.showPartFlag.clear();
      this.tray.lay(db.get_manicure_part_db(partId)!);
      this.showHints();
    }
    mgrGuide.sendMsgKey('MANICURE_PART_SELECT');
  }

  private get curType() {
    return typeOf(this.curPartId);
  }
  /** The slots that can take the part on the tray. */
  private get openSlots(): number[] {
    const type = this.curType;
    return type ? slotsOf(type.id).filter((slot) => !type.banSlotIndexes.includes(slot)) : [];
  }
  private showHints() {
    const { curType: type, curPartId } = this;
    if (!type?.bShowHint) return;
    for (const index of this.openSlots) {
      this.viewAvatar.onCmd('CMD_AVATAR_PART_HINT_SHOW', { partType: type.id, index, partId: curPartId! });
    }
  }
  private hideHints() {
    const partType = this.curType?.id ?? 0;
    for (const index of this.openSlots) this.viewAvatar.onCmd('CMD_AVATAR_PART_HINT_HIDE', { partType, index });
  }

  // Putting a part on the hand.

  private drag() {
    this.tray.carry();
    const isBrush = !!db.get_manicure_part_db(this.curPartId)?.brushIcon;
    // A brush works all along its way. After the last nail it is released.
    if (isBrush && this.checkFinger()) this.dragging.release();
  }
  private drop() {
    const { tray } = this;
    if (this.checkFinger()) this.nextAction();
    else this.dragging.flyBack(this.imageBrush, tray.home, () => tray.putBack());
  }
  /** Puts the part on if it touches the hand, and returns whether it is now everywhere it can be. */
  private checkFinger(): boolean {
    const partId = this.curPartId;
    const type = this.curType;
    if (partId === null || !type) return false;
    const { touch } = this.tray;
    const { last } = this.dragging;
    if (type.slotCount <= 1) {
      if (!last || Mathf.distance(last, getSelfGlobalPos(this.nodeOperate)) >= REACH) return false;
      for (const slot of type.shopDisplaySlotIndexes) this.showPartItem(partId, slot, touch);
      return true;
    }
    const hit = (point: XY) => this.viewAvatar.clacHitPartIndex(type.id, point);
    // Some players aim with the finger itself.
    const slot = hit(touch) ?? (last && hit(last));
    if (slot && !type.banSlotIndexes.includes(slot)) this.showPartItem(partId, slot, touch);
    return this.openSlots.every((each) => this.showPartFlag.has(each));
  }
  private showPartItem(partId: ManicurePartId, slot: number, worldPosition: XY) {
    if (this.showPartFlag.has(slot)) return;
    this.showPartFlag.add(slot);
    const type = typeOf(partId)!;
    const order = { partType: type.id, index: slot, partId };
    this.viewAvatar.onCmd('CMD_AVATAR_PART_HINT_HIDE', order);
    this.structAvatar.onCmd('CMD_AVATAR_PART_REPLACE', order);
    this.viewAvatar.onCmd('CMD_AVATAR_PART_REPLACE', { ...order, worldPosition });
    if (!type.bMoveAction) this.viewAvatar.fadeIn(type.id, slot);
    this.addOperateCount();
    mgrGuide.sendMsgKey('MANICURE_PART_END');
  }
  /** The part on the tray is finished. */
  private nextAction() {
    this.hideHints();
    this.tray.hide();
    this.curPartId = null;
  }

  // The steps.

  private addOperateCount() {
    this.countOperations(this.operateCount + 1);
  }
  private countOperations(count: number) {
    this.operateCount = count;
    this.bar.riseTo(this.operateCount / this.step.needOperateCount);
    if (this.operateCount < this.step.needOperateCount) return;
    const isLast = this.selectedIndex === this.operateArr.length - 1;
    (isLast ? this.buttonSubmit : this.buttonNext).node.visible = true;
  }
  on_click_buttonNext() {
    this.nextAction();
    this.buttonNext.node.visible = false;
    GameStatistics.statisCommonEvent(EVENT.firstStep + this.selectedIndex);
    this.selectedIndex += 1;
    this.operateCount = 0;
    this.bar.startAgain();
    this.showStep();
  }
  on_click_buttonSubmit() {
    if (this.isSubmitted) return;
    this.isSubmitted = true;
    this.draft.end();
    const { stageId } = this.context;
    models.mGoal.commit('MANICURE_SHOP');
    mgrVideoRecorder.stopRecordGameVideo();
    GameStatistics.statisCommonEvent(EVENT.submitted);
    const itemInfo = mgrManicure.finishShopStage(stageId, this.useNewParts());
    noteChipOffer(ROLEIDX_NAME_MAP.LJW);
    const parts = this.structAvatar.getUsedParts();
    mgrAlert.openPanelLoading('PanelManicureShopResult', { stageId, itemInfo, parts }, () => this.close());
  }
  /** Marks all parts on the hand as used, and returns for how many new ones the customer pays. */
  private useNewParts(): number {
    const parts = this.structAvatar.getUsedPartIds().map((id) => db.get_manicure_part_db(id));
    const fresh = parts.filter((part) => part !== undefined).filter(({ id }) => !mgrManicure.isPartUsed(id));
    for (const { id } of fresh) mgrManicure.setPartUsed(id);
    return fresh.filter(({ type }) => !NOT_PAID.includes(type)).length;
  }

  override on_click_buttonClose() {
    const leave = () => {
      this.draft.end();
      mgrVideoRecorder.stopRecordGameVideo();
      GameStatistics.statisCommonEvent(EVENT.firstStep + this.selectedIndex, LEFT);
      this.close();
    };
    mgrAlert.askBeforeLeaving('离开将丢失美甲进度，确定退出吗？', leave);
  }

  override dispose() {
    mgrManicure.servedStageId = null;
    super.dispose();
  }
}

registry.PanelManicureShopSelect = PanelManicureShopSelect;
declare module '../../../../core/registry' {
  interface Registry {
    PanelManicureShopSelect: typeof PanelManicureShopSelect;
  }
}

import { PART_SOURCE } from '../../../../avatar/sources/PART_SOURCE';
import type { PanelContexts } from '../../../../contracts/panels';
import type { ContractIdx } from '../../../../contracts/rows';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { OPTION, PROP, tween } from '../../../../core/motion/tween';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { registry } from '../../../../core/registry';
import { FileRecord } from '../../../../core/save/FileRecord';
import { Mathf } from '../../../../core/tools/Mathf';
import { models } from '../../../../data/models/models';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { PanelDialogCat } from '../../../../hub/cat/PanelDialogCat';
import { goToNewDay, whenInFront } from '../../../../hub/game/afterGame';
import { mgrGame } from '../../../../hub/game/mgrGame';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { backToCollection } from '../../../../hub/wayBack/backToCollection';
import { backToSuitFrom } from '../../../../hub/wayBack/backToSuit';
import type { Sprite } from '../../../../platform';
import { mgrGuide } from '../../../../scripts/guide/mgrGuide';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { gridAd } from '../../../../services/ads/gridAd';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { vJumpOtherDragLeft } from '../../../../services/otherGames/vJumpOtherDragLeft';
import { CURRENCY } from '../../../../tables/items';
import type { MakeClothesStyleRow } from '../../../../tables/make-clothes';
import { PanelBase3D } from '../../../../ui/base/PanelBase3D';
import { withNodes } from '../../../../ui/base/withNodes';
import { growIn } from '../../../../ui/effects/entrances';
import { showCount } from '../../../../ui/helper/showCount';
import { mgrDIY } from '../../garments/mgrDIY';
import { GARMENT_DRAFT } from '../../garments/saved';
import { Atelier } from '../Atelier';
import { BIRD, DANCER, drawExtraReward, drawSuitPart, PART_AD } from '../extraReward';
import { mgrMakeClothMain, SHOP_STAGE } from '../mgrMakeClothMain';
import type { GarmentReward } from '../result/pay';
import { PanelDIYCinema } from '../story/PanelDIYCinema';
import { WalkingCustomer } from './WalkingCustomer';

const DESIGN_AD = 'making_clothes';
const GRID_AD = 'grid_ad_making_clothes';
const PRESENT_AD = 'video_open_suit_reward';
/** How many designs one ad gives. */
const DESIGNS_FOR_AD = 3;
const USED_UP = '今日次数已用完，明天再来吧！';

/** Statistics events of the buttons. The value of `served` says how the player pays. */
const EVENT = { refused: 20202, served: 20204, wardrobe: 20206, ownDesign: 26008 };
const SERVED_BY = { count: 0, ad: 1 };

/** The places of this screen in the online parameters. */
const SLOT = { cat: 20, otherGame: 2, present: 1, strip: 16 };

const SLIDE = 0.3;
/** How far the three groups of buttons slide away while the shop is empty. */
const AWAY = 270;

const BIRD_CHIP = 'res/icon_chip/icon_pyq.png';
const DANCER_CHIP = 'res/icon_chip/icon_rq.png';

const NODES = {
  cc_spriteRewardNode: 'Sprite',
  cc_barMask: 'UIBarMask',
  cc_labelTitle: 'Label',
  cc_labelTipTitle: 'Label',
  cc_spriteReward: 'Sprite',
  cc_imageClothesNode: 'Sprite',
  cc_imageReward: 'Sprite',
  cc_topLeftNode: 'Box',
  cc_buttonBack: 'UIButton',
  cc_spriteJumpOtherGameDrag: 'Sprite',
  cc_bottomNode: 'Box',
  cc_buttonRefuse: 'UIButton',
  cc_buttonAd: 'UIButton',
  cc_labelAd: 'Label',
  cc_spriteCutFlag1: 'Sprite',
  cc_buttonHelp: 'UIButton',
  cc_labelHelp: 'Label',
  cc_spriteCutFlag2: 'Sprite',
  cc_labelRemainCount: 'Label',
  cc_topRight: 'Box',
  cc_buttonWardrobe: 'UIButton',
  cc_buttonFreeCreation: 'UIButton',
} as const;

/**
 * The tailor's shop. Customers come in with a wish. The player makes them a dress, sends them away, or designs for
 * herself.
 */
export class PanelMakingClothes extends withNodes(PanelBase3D<PanelContexts['PanelMakingClothes'] | undefined>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  /** The customer in the shop, her wish and her pay. */
  private roleId: ContractIdx | null = null;
  private styleData: Readonly<MakeClothesStyleRow> | null = null;
  private rewardsData: GarmentReward = { minReward: 0, items: [], amounts: [] };
  /** Whether the customer has come in and waits for an answer. */
  private bClick = false;
  /** Whether the next customer was invited from the book. */
  private bInviteCustomers = false;
  private bCanShowReward = false;

  private customer: WalkingCustomer | null = null;
  private readonly designAd = this.own(new AskedAd(DESIGN_AD, (own) => this.onAdWatched(!!own)));

  private get isReturning() {
    return this.context?.bBack ?? false;
  }

  override addPreloadRes(loader: ResLoader) {
    Atelier.addPreloadRes(loader);
    WalkingCustomer.addPreloadRes(loader);
    if (!mgrDIY.isCinemaFinished() && !this.isReturning) PanelDIYCinema.addStoryFiles(loader);
  }

  override buildUi() {
    this.own(gridAd(GRID_AD));
    mgrMakeClothMain.rewardPartId = null;
    this.bCanShowReward = mgrDIY.isCinemaFinished() || this.isReturning;
    if (!this.bCanShowReward) mgrAlert.openPanelLoading('PanelDIYCinema');
    mgrMakeClothMain.getRoleId();
    this.own(new Atelier(this, 'ShopCamera'));

    for (const plate of [this.spriteRewardNode, this.imageClothesNode]) Object.assign(plate, PROP.SCALE0);
    // The buttons that need a customer appear with the first one.
    this.bottomNode.y = AWAY;
    this.topRight.x = AWAY;
    vJumpOtherDragLeft.addTo(this, { slot: SLOT.strip });
    if (!this.isReturning) GameStatistics.statisOnStageStart(SHOP_STAGE);
    this.registerMsg({
      SET_LAST_ROLEID: () => this.onInvited(),
      GOAL_VALUE_CHANGE: () => this.createTitle(),
    });
    this.schedule(1, () => this.createTitle());
    const begun = FileRecord.getDataFromFile(GARMENT_DRAFT);
    // An unfinished garment still hangs on the stand. Nobody else comes before it is done.
    if (begun) mgrDIY.startDIY(begun.roleId, begun.styleId, begun.rewardsData, begun.bFree, () => this.close());
    else this.customer = this.own(new WalkingCustomer(this, () => this.scheduleOnce(0, () => this.letIn(true))));
  }

  // The customer.

  private letIn(isFirst: boolean, isInvited = false) {
    this.bClick = false;
    const roleId = this.chooseCustomer(isInvited);
    if (roleId === null) return;
    this.roleId = roleId;
    if (mgrMakeClothMain.newDailyCount >= 0) mgrMakeClothMain.useNewDailyCount();
    this.refreshButtons();
    this.styleData = mgrMakeClothMain.randomStyleData();
    this.rewardsData = mgrMakeClothMain.getCurLevelReward();
    this.showPromise();
    this.slide(0);
    this.customer?.comeIn(roleId, () => this.onArrived());
    this.createTitle();
    if (isFirst && this.bCanShowReward) this.offerPresent(roleId);
  }
  private chooseCustomer(isInvited: boolean): ContractIdx | null {
    if (mgrMakeClothMain.newDailyCount > 0) return mgrMakeClothMain.randomEarlyBird();
    if (!isInvited) return mgrMakeClothMain.randomRoleId();
    const invited = mgrMakeClothMain.getClickRoleId();
    mgrMakeClothMain.setlastRandomedCustomerId(invited, false);
    return invited;
  }
  private onArrived() {
    growIn(this.imageClothesNode, { seconds: SLIDE });
    this.bClick = true;
    this.customer?.startPastimes();
  }
  private letOut(isInvited = false) {
    this.bClick = false;
    this.slide(1);
    this.customer?.leave(() => this.letIn(false, isInvited));
  }
  private onInvited() {
    this.bInviteCustomers = true;
    this.letOut(true);
  }
  /** Moves the buttons to their places (0) or away (1). */
  private slide(away: 0 | 1) {
    const offset = away * AWAY;
    const option = away ? OPTION.SINE_IN : OPTION.BACK_OUT;
    const move = (node: Sprite, place: { x: number } | { y: number }) =>
      tween(node, true).to(SLIDE, place, option).start();
    move(this.topLeftNode, { x: -offset });
    move(this.topRight, { x: offset });
    move(this.bottomNode, { y: offset });
    const scale = away ? PROP.SCALE0 : PROP.SCALE1;
    tween(this.spriteRewardNode, true).to(SLIDE, scale, option).start();
    if (away) tween(this.imageClothesNode, true).to(SLIDE, PROP.SCALE0, option).start();
  }

  private refreshButtons() {
    this.labelRemainCount.text = `剩余次数：${mgrDIY.getDailyCount()}`;
    const isForAd = mgrDIY.getDailyCount() <= 0 && mgrAdv.offer(DESIGN_AD);
    this.buttonAd.node.visible = isForAd;
    this.buttonHelp.node.visible = !isForAd;
    const isCutNew = !mgrGuide.isGuiding && mgrGuide.isGuided('ENTER_DIY') && !mgrGuide.isGuided('ENTER_DIY_CUT');
    for (const label of [this.labelAd, this.labelHelp]) label.text = isCutNew ? '帮她裁剪' : '帮她设计';
    for (const flag of [this.spriteCutFlag1, this.spriteCutFlag2]) flag.visible = isCutNew;
    this.labelRemainCount.visible = !this.bInviteCustomers;
    this.bInviteCustomers = false;
  }

  /** Shows in the customer's speech bubble what she brings in addition to her pay. */
  private showPromise() {
    const reward = drawExtraReward();
    // Without an ad the customer could not keep her promise.
    const partId = reward === 'suitPart' && mgrAdv.checkActive(PART_AD) ? drawSuitPart() : null;
    mgrMakeClothMain.rewardPartId = partId;
    const item = db.get_item_db(partId ?? CURRENCY.coin);
    if (reward === 'birdChip') this.imageReward.loadImage(BIRD_CHIP);
    else if (reward === 'dancerChip') this.imageReward.loadImage(DANCER_CHIP);
    else if (item) this.imageReward.loadImage(item.icon);
  }
  /** Shows how many more designs for this customer unlock her garment. */
  private createTitle() {
    const { mQuest } = models;
    const garment = this.roleId === null ? null : mgrDIY.garmentToEarn(this.roleId);
    this.spriteRewardNode.visible = garment !== null;
    if (!garment) return;
    const questId = garment.questId!;
    const needed = mQuest.getDbValue(questId);
    showCount(this.barMask, this.labelTitle, mQuest.getCurValue(questId), needed);
    this.labelTipTitle.text = `帮她设计${needed}次可领`;
    const item = db.get_item_db(garment.itemId);
    if (item) this.spriteReward.loadImage(item.icon);
  }

  /** Sometimes the first customer offers a garment for an ad. */
  private offerPresent(roleId: ContractIdx) {
    mgrGame.shwoJumpOtherGame(SLOT.otherGame);
    if (!Mathf.randomEnable(db.cop.b_show_advget_dialog_ratio[SLOT.present])) return;
    const customer = db.get_role_contract_db(roleId);
    // `checkActive` would draw whether the ad is offered. The dialog does that itself.
    if (!customer || !mgrAdv.getActive(PRESENT_AD)) return;
    const garments = Object.values(db.get_make_clothes_model_db_map());
    const garment = garments.findLast(({ id }) => !mgrDIY.isPartUnlocked(id));
    if (!garment) return;
    mgrAlert.openPanelLoading('PanelSuitDialog', {
      itemId: garment.itemId,
      modelId: garment.id,
      desc: `${customer.name}给你带来了一个奖励，是否立即领取？`,
    });
  }

  // Making a dress.

  private designFor(roleId: ContractIdx | null, isOwn: boolean) {
    if (roleId === null || !this.styleData || this.isClosing) return;
    mgrDIY.startDIY(roleId, this.styleData.id, isOwn ? null : this.rewardsData, isOwn, () => this.close());
  }
  private onAdWatched(isOwn: boolean) {
    mgrDIY.addDailyCount(DESIGNS_FOR_AD);
    whenInFront(this, () => {
      if (isOwn) this.designFor(mgrGame.contractIndex, true);
      // If the player has sent this customer away, the design is for the next one.
      else if (this.bClick) this.designFor(this.roleId, false);
      else this.refreshButtons();
    });
  }

  on_click_buttonHelp() {
    GameStatistics.statisCommonEvent(EVENT.served, SERVED_BY.count);
    if (mgrDIY.getDailyCount() > 0) this.designFor(this.roleId, false);
    else if (!goToNewDay()) mgrAlert.alertDialog(USED_UP);
  }
  on_click_buttonAd() {
    if (!this.bClick || goToNewDay()) return;
    GameStatistics.statisCommonEvent(EVENT.served, SERVED_BY.ad);
    this.designAd.play(undefined, false);
  }
  on_click_buttonFreeCreation() {
    GameStatistics.statisCommonEvent(EVENT.ownDesign);
    if (mgrDIY.getDailyCount() > 0) return this.designFor(mgrGame.contractIndex, true);
    if (goToNewDay()) return;
    if (!mgrAdv.offer(DESIGN_AD)) return mgrAlert.alertDialog(USED_UP);
    const play = () => this.designAd.play({ bFree: true });
    mgrAlert.alertAdvDialog(this.designAd, '是否看广告免费为自己的仙子设计？', '提示', play, '免费设计');
  }

  on_click_buttonRefuse() {
    if (!this.bClick) return;
    GameStatistics.statisCommonEvent(EVENT.refused);
    const { rewardPartId } = mgrMakeClothMain;
    if (!rewardPartId) return this.letOut();
    const customer = db.get_role_contract_db(this.roleId);
    mgrAlert.openPanelLoading('PanelDIYChangeCustomer', {
      itemId: rewardPartId,
      roleId: customer?.roleId ?? '',
      confirm: () => {
        PanelDialogCat.tryOpenPanel(SLOT.cat);
        if (this.bClick && !this.isDisposed) this.letOut();
      },
      cancel: () => {},
    });
  }

  // Leaving.

  on_click_buttonWardrobe() {
    GameStatistics.statisCommonEvent(EVENT.wardrobe);
    mgrAlert.openGameLoading('PanelDIYWardrobe', undefined, () => this.close());
  }
  on_click_buttonBack() {
    GameStatistics.statisOnStageEnd(SHOP_STAGE);
    const { mgrCollect } = registry;
    const close = () => this.close();
    if (mgrCollect.getCollectRoleIdx() === DANCER) return backToCollection(DANCER, close);
    if (backToSuitFrom(PART_SOURCE.makingClothes, close)) return;
    if (mgrCollect.getCollectPetId() === BIRD) {
      return mgrAlert.openGameLoading('PanelCollectPetDetail', { doJump: true }, close);
    }
    mgrAlert.askToLeave('tailor', () => mgrGame.tryEnterMain(close));
  }
}

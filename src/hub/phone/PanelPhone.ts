import type { PanelContexts } from '../../contracts/panels';
import type { PartId } from '../../contracts/rows';
import { ROOM_TYPE } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { DESIGN } from '../../core/DESIGN';
import { PROP, tween } from '../../core/motion/tween';
import { PANEL_STYLE } from '../../core/panel/PANEL_STYLE';
import { registry } from '../../core/registry';
import { mgrSound } from '../../core/sound/mgrSound';
import { CANDY_BOX_RETURN } from '../../data/constants/collectIds';
import { models } from '../../data/models/models';
import { GameStatistics } from '../../data/statistics/GameStatistics';
import { countLevelStep, LEVEL_STAGE, LEVEL_STEP } from '../../data/statistics/levels';
import { db } from '../../data/tables/db';
import { AskedAd } from '../../services/ads/AskedAd';
import { mgrAdv } from '../../services/ads/mgrAdv';
import { BannerButton } from '../../services/ads/native/BannerButton';
import { vbuttonAdBanner1 } from '../../services/ads/native/vbuttonAdBanner1';
import { CURRENCY } from '../../tables/items';
import { PanelBase } from '../../ui/base/PanelBase';
import { listOf, withNodes } from '../../ui/base/withNodes';
import { playUiBackOutFrom } from '../../ui/effects/entrances';
import { UITip } from '../../ui/widgets/UITip';
import { goToNewDay, whenInFront } from '../game/afterGame';
import { mgrGame } from '../game/mgrGame';
import { mgrLevel } from '../game/mgrLevel';
import { mgrAlert } from '../mgrAlert';
import { WayOn } from '../wayBack/WayOn';
import { leavePhone } from './leavePhone';
import { openCandyBoxLevel, openLevel } from './openLevel';
import { PhoneItem } from './PhoneItem';

const TICKETS_FOR_AD = 5;
const AD_POINT = 'weituo';
const RING = 'fx_phone';
/** This screen's places in the online parameters of banner buttons and of ranking tips. */
const BANNER_SLOT = 23;
const RANK_TIPS_SLOT = 5;
/** When `b_version_open` holds this edition, the houses are no longer marked as hot. */
const HOUSES_ARE_OLD = 3;

/** Statistics events. */
const EVENT = { opened: 5027, accepted: 5028, candyBox: 57001 };
/** The values of the event `accepted`. */
const ACCEPTED = { withTicket: 0, withAd: 1 };

/** The height of the frame on the smallest screen. */
const FRAME_HEIGHT = 730;
/** The height that the frame takes above and below its list. */
const FRAME_EDGES = 180;

const NODES = {
  cc_bg: 'Sprite',
  cc_topLeftNode: 'Sprite',
  cc_imageLevelBg: 'Image',
  cc_weiTuoCount: 'Label',
  cc_buttonClose: 'UIButton',
  cc_dialogScroll: listOf<PhoneItem>(),
  cc_spriteBannerBtn: 'Sprite',
  cc_buttonNo: 'UIButton',
  cc_buttonYes: 'UIButton',
  cc_spritePhone: 'Sprite',
  /** What accepting costs: a ticket, or an ad that gives more tickets. */
  cc_costNode: 'Sprite',
  cc_advNode: 'Sprite',
  cc_nodeRoleHouseHot: 'Sprite',
  cc_buttonCandyBox: 'UIButton',
} as const;

/** The player's phone: clients write what they want, and the first one in line can be served. */
export class PanelPhone extends withNodes(PanelBase<PanelContexts['PanelPhone'] | undefined>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private wayOn!: WayOn;
  /** Whether a client is talking in front of the phone. Its buttons wait meanwhile. */
  private isBeneathTalk = false;
  private levelTip!: UITip;
  /** How the price looked before it flew away with the call. */
  private costPlace = {};
  private readonly ad = this.own(
    new AskedAd(AD_POINT, () => {
      models.mItem.addItem(CURRENCY.clientTicket, TICKETS_FOR_AD);
      whenInFront(this, () => this.on_click_buttonYes());
    }),
  );

  override buildUi() {
    this.own(new BannerButton(BANNER_SLOT, vbuttonAdBanner1)).replace(this.buttonNo.node, this.spriteBannerBtn);
    mgrSound.playSound(RING);
    if (!registry.mgrGuide.dispatchGuide('ENTER_PHONE')) GameStatistics.statisCommonEvent(EVENT.opened);
    mgrGame.tryOpenPanelRankVideoTips(RANK_TIPS_SLOT);
    GameStatistics.statisOnStageStart(LEVEL_STAGE.client);

    this.slideIn();
    this.showClients();
    this.refreshWeiTuoCount();
    const hasOffer = () => models.mItem.isOwned(CURRENCY.clientTicket) || mgrAdv.getActive(AD_POINT);
    this.levelTip = this.own(new UITip(this.buttonYes.node, hasOffer));
    registry.mgrGuide.registerGuideNode('PanelPhone.buttonYes', this.buttonYes.node);
    if (this.context?.partId && !_G.isGuiding) this.showClientOf(this.context.partId);
    if (db.cop.b_version_open.includes(HOUSES_ARE_OLD)) this.nodeRoleHouseHot.visible = false;
    if (db.cop.b_adv_full_screen) this.bg.on('click', this, () => this.advNode.visible && this.on_click_buttonYes());
    this.listen();
    if (this.context?.bOpenTongMou) {
      // The trial finds its own way home.
      registry.mgrSelectPartGame.enter(() => this.leave());
    }
  }
  private listen() {
    this.wayOn = new WayOn(this, leavePhone);
    this.registerMsg({
      ITEM_CHANGE: ({ itemId }) => {
        if (itemId !== CURRENCY.clientTicket) return;
        this.refreshWeiTuoCount();
        this.levelTip.updateTip();
      },
      // The talk in front of the phone has led into the room.
      JOIN_LEVEL: () => this.leave(),
    });
  }

  private slideIn() {
    const { topLeftNode, imageLevelBg, dialogScroll } = this;
    playUiBackOutFrom(topLeftNode, 0, -150);
    imageLevelBg.height = FRAME_HEIGHT + _G.canvasFitHeight - DESIGN.height;
    dialogScroll.height = imageLevelBg.height - FRAME_EDGES;
    playUiBackOutFrom(imageLevelBg, 0, -900, 0, 0.4);
  }

  private showClients() {
    this.dialogScroll.onItemCreate = () => new PhoneItem();
    this.dialogScroll.onItemChange = (item, index) => item.setData(index);
    this.dialogScroll.updateList(db.get_level_db_arr().length, mgrLevel.getLastLevel());
  }
  /** Scrolls to the first client who gives this part as a reward. */
  private showClientOf(partId: PartId) {
    const levels = db.get_level_db_arr();
    const index = levels.findIndex(({ itemId }) => itemId === partId);
    if (index < 0) return;
    const row = index > levels.length / 2 ? index + 1 : index;
    this.dialogScroll.scrollToPercentVertical(row / levels.length);
    const item = this.dialogScroll.getItem(index);
    item?.callIfLoaded(() => registry.mgrGuide.registerGuideNode('PanelPhone.buttonPart', item.resNode));
    registry.mgrGuide.dispatchGuide('ENTER_PHONE_PART');
  }
  private refreshWeiTuoCount() {
    const count = models.mItem.getItemCount(CURRENCY.clientTicket);
    this.weiTuoCount.text = `${count}`;
    const isOffer = count === 0 && mgrAdv.getActive(AD_POINT);
    this.advNode.visible = isOffer;
    this.costNode.visible = this.spritePhone.visible = !isOffer;
    if (isOffer) mgrAdv.statisVideoShow(AD_POINT);
  }

  on_click_buttonYes() {
    // A tap on the background may count as a tap on this button.
    if (!this.buttonYes.interactable) return;
    if (models.mItem.isOwned(CURRENCY.clientTicket)) return this.accept();
    if (goToNewDay()) return;
    if (mgrAdv.getActive(AD_POINT)) {
      GameStatistics.statisCommonEvent(EVENT.accepted, ACCEPTED.withAd);
      this.ad.play();
    } else mgrAlert.alertDialog('今天的次数已经用完了，明天再来吧！');
  }
  /** Accepts the commission. The room takes the ticket later, when the look is finished. */
  private accept() {
    if (!_G.isGuiding) GameStatistics.statisCommonEvent(EVENT.accepted, ACCEPTED.withTicket);
    this.setButtons(false);
    const index = mgrLevel.getLastLevel();
    countLevelStep(index, LEVEL_STEP.accepted);
    const level = db.get_level_db(index)!;
    // When the phone was opened with an `index`, it stays open beneath the client's talk.
    const stays = !!level.talkId && this.context?.index !== undefined;
    const open = () => openLevel(level, null, ROOM_TYPE.client, () => this.leave(stays));
    if (!level.talkId) return open();
    const { scaleX, scaleY, y, alpha } = this.costNode;
    this.costPlace = { scaleX, scaleY, y, alpha };
    tween(this.costNode)
      .to(0.5, { scaleX: scaleX + 1.2, scaleY: scaleY + 1.2, y: y - 30 })
      .to(0.1, PROP.ALPHA0)
      .call(open)
      .start();
  }
  /** Runs when the next screen has opened. The phone closes, or waits beneath the client's talk. */
  private leave(stays = false) {
    this.wayOn.isOpen = false;
    this.isBeneathTalk = stays;
    if (!stays) this.close();
  }
  private comeBack() {
    this.wayOn.isOpen = true;
    this.isBeneathTalk = false;
    this.setButtons(true);
    Object.assign(this.costNode, this.costPlace);
  }
  private setButtons(isOn: boolean) {
    for (const button of [this.buttonYes, this.buttonNo, this.buttonClose]) button.interactable = isOn;
  }

  on_click_buttonCandyBox() {
    if (!this.buttonYes.interactable) return;
    GameStatistics.statisCommonEvent(EVENT.candyBox);
    registry.mgrCollect.candyBoxType = CANDY_BOX_RETURN.phone;
    openCandyBoxLevel(() => this.leave());
  }

  on_click_buttonNo() {
    this.on_click_buttonClose();
  }
  override on_click_buttonClose() {
    this.close();
    GameStatistics.statisOnStageEnd(LEVEL_STAGE.client);
  }

  override onFocus(isFocused: boolean) {
    super.onFocus(isFocused);
    registry.mgrPowerTest.checkIcon(this.buttonYes.node, 'LEVEL_FINISH');
    if (isFocused && this.isBeneathTalk) this.comeBack();
  }
}

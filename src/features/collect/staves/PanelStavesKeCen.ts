import type { PanelContexts } from '../../../contracts/panels';
import { _G } from '../../../core/_G';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { STAFFID_NAME_MAP } from '../../../data/constants/collectIds';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { ShownChipOffer } from '../../../hub/chips/dueOffers';
import { whenInFront } from '../../../hub/game/afterGame';
import { mgrJumpPanel } from '../../../hub/game/mgrJumpPanel';
import { mgrAlert } from '../../../hub/mgrAlert';
import type { Image } from '../../../platform';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { showWaysToPay } from '../../../services/ads/showWaysToPay';
import { JUMP_PANEL } from '../../../tables/codes';
import { CURRENCY } from '../../../tables/items';
import { PanelBase } from '../../../ui/base/PanelBase';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import { playBlink } from '../../../ui/effects/loops';
import { showUpTo } from '../../../ui/helper/showUpTo';
import { staffInChips } from '../chips';
import { giveChip, lacksChips } from '../giveChip';
import { playStaffFilm, takeStaffHome } from './callStaff';

const STAFF = STAFFID_NAME_MAP.KCFZ;
const AD_POINT = 'get_kecen_staves_chip';
const PRICE = 100;
/** Statistics events: how the player answers the offer of a chip, and how many chips she has. */
const ANSWERS = 20074;
const CHIP_COUNT = 20075;
const ANSWER = { leaves: 0, watchesAd: 1, pays: 2 };
/** The scale of a row with three buttons. */
const CROWDED = 0.7;
/** The words stand in the middle of the empty place where the buttons would be. */
const TIPS_ALONE_Y = 424;

const CHIPS = [1, 2, 3, 4, 5, 6] as const;
const NODES = {
  ...numbered('cc_spriteChip', CHIPS, 'Image'),
  cc_labelTips: 'Label',
  cc_layoutBtns: 'UIHVLayout',
  cc_buttonCost: 'UIButton',
  cc_buttonCancel: 'UIButton',
  cc_buttonAdv: 'UIButton',
} as const;

/** The six pieces of a staff. After duty in the canteen the player may take one; the last one gives her the staff. */
export class PanelStavesKeCen extends withNodes(PanelBase<PanelContexts['PanelStavesKeCen']>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  private isCalling = false;
  private readonly staff = staffInChips(STAFF);
  private readonly offer = this.context.bReward ? this.own(new ShownChipOffer(this.staff.chipId!)) : null;
  private readonly ad = this.own(new AskedAd(AD_POINT, () => this.addStavesChip()));

  private get chips(): readonly Image[] {
    return CHIPS.map((chip) => this[`spriteChip${chip}`]);
  }

  override buildUi() {
    const [count] = this.staff.chips();
    showUpTo(this.chips, count);
    this.layoutBtns.node.visible = lacksChips(this.staff) && this.context.bReward === true;
    if (this.layoutBtns.node.visible) this.offerChip();
    else this.labelTips.y = TIPS_ALONE_Y;
  }
  private offerChip() {
    showWaysToPay(mgrAdv.offer(AD_POINT), {
      ad: this.buttonAdv,
      price: this.buttonCost,
      refuse: this.buttonCancel,
      row: this.layoutBtns.node,
      crowded: CROWDED,
    });
  }

  /**
   * Everything that is paid for counts, even an ad that ends after the player has paid with diamonds. No second chip is
   * offered during this visit.
   */
  private addStavesChip() {
    if (!giveChip(this.staff)) return false;
    this.offer?.dispose();
    const [count] = this.staff.chips();
    GameStatistics.statisCommonEvent(CHIP_COUNT + count);
    this.layoutBtns.node.visible = false;
    playBlink(this.chips[count - 1]);
    if (this.staff.isThere()) whenInFront(this, () => this.call(), showStaff);
    return true;
  }
  /** The player has had the staff since the last chip. Here she calls it. */
  private call() {
    this.isCalling = true;
    playStaffFilm(STAFF, () => {
      _G.sendMsg('STAVE_KECEN_CALLED_CLOSE_CANTEEN');
      showStaff();
      takeStaffHome(STAFF, this, '恭喜你获得了柯岑法杖，请继续体验它带来的乐趣吧！');
    });
  }

  on_click_buttonCost() {
    GameStatistics.statisCommonEvent(ANSWERS, ANSWER.pays);
    if (lacksChips(this.staff) && mgrAlert.pay(CURRENCY.diamond, PRICE)) this.addStavesChip();
  }
  on_click_buttonAdv() {
    GameStatistics.statisCommonEvent(ANSWERS, ANSWER.watchesAd);
    this.ad.play();
  }
  override on_click_buttonClose() {
    this.leave();
  }
  on_click_buttonCancel() {
    this.leave();
  }
  private leave() {
    if (this.isCalling) return;
    if (this.context.bReward) GameStatistics.statisCommonEvent(ANSWERS, ANSWER.leaves);
    if (this.context.bReward && !this.context.isAtHome) mgrJumpPanel.jumpTo(JUMP_PANEL.CANTEEN);
    this.close();
  }
}

const showStaff = () => mgrAlert.alertSingleItem({ itemId: STAFF, count: 1 });

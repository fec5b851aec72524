import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { ROLEIDX_NAME_MAP } from '../../../data/constants/collectIds';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { askBeforeContract } from '../../../hub/game/callCharacter';
import { mgrAlert } from '../../../hub/mgrAlert';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { CURRENCY } from '../../../tables/items';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import { fadeIn } from '../../../ui/effects/entrances';
import { playGlow } from '../../../ui/effects/loops';
import { showUpTo } from '../../../ui/helper/showUpTo';
import { chipsOfRole } from '../chips';
import { mgrCollect } from '../mgrCollect';
import { ClassmatePanel } from './ClassmatePanel';

const CHIP_AD = 'get_qiuxuan_key';
const CHIP_PRICE = 100;
/** Statistics event: the contract starts. */
const CONTRACTS = 2560;

const NODES = {
  ...numbered('cc_spriteChip', [1, 2, 3, 4], 'Sprite'),
  cc_layoutUnlock: 'Sprite',
  cc_buttonBuyUnlock: 'UIButton',
  cc_buttonAdvUnlock: 'UIButton',
  cc_layoutContract: 'Sprite',
  cc_buttonBuyContract: 'UIButton',
} as const;

/** The chips of 秋萱, for diamonds or ads. With the last one she comes. No way leads here yet. */
export class PanelClassRoleGet extends withNodes(ClassmatePanel<void>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;
  protected override readonly role = ROLEIDX_NAME_MAP.QX;
  private readonly ad = this.own(new AskedAd(CHIP_AD, () => this.unlockOnce()));

  override buildUi() {
    this.refreshUi();
    this.registerMsg({
      ADV_SHOW_SUC: () => {
        if (!mgrCollect.lacksChipsOfRole(this.role)) this.refreshUi();
      },
    });
  }
  private refreshUi(isNew = false) {
    const chips = [this.spriteChip1, this.spriteChip2, this.spriteChip3, this.spriteChip4];
    const [count] = chipsOfRole(this.role);
    showUpTo(chips, count);
    if (isNew) playGlow(chips[count - 1]);
    const isSearched = mgrCollect.lacksChipsOfRole(this.role);
    this.layoutUnlock.visible = isSearched;
    this.layoutContract.visible = !isSearched;
    if (isSearched) this.buttonAdvUnlock.node.visible = mgrAdv.offer(CHIP_AD);
    else if (isNew) fadeIn(this.layoutContract);
  }

  /** Gives a chip that was paid for. */
  private unlockOnce() {
    if (!mgrCollect.giveChipOfRole(this.role)) return false;
    if (!this.isDisposed) this.refreshUi(true);
    return true;
  }
  on_click_buttonBuyUnlock() {
    if (!mgrCollect.lacksChipsOfRole(this.role)) return;
    if (mgrAlert.pay(CURRENCY.diamond, CHIP_PRICE)) this.unlockOnce();
  }
  on_click_buttonAdvUnlock() {
    this.ad.play();
  }
  on_click_buttonBuyContract() {
    askBeforeContract(this.role, () => {
      GameStatistics.statisCommonEvent(CONTRACTS, 1);
      this.call();
    });
  }
}

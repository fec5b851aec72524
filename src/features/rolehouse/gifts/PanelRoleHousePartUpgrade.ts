import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { BannerButton } from '../../../services/ads/native/BannerButton';
import { withNodes } from '../../../ui/base/withNodes';
import { PuzzlePrize } from './PuzzlePrize';

const BANNER_SLOT = 14;
/** Statistics event: what the player does with the offer. */
const CHOSEN = 42047;
const CHOICE = { close: 1, cancel: 2, upgrade: 3 } as const;

const NODES = {
  cc_imgRole: 'Sprite',
  cc_spriteIconOld: 'Sprite',
  cc_labelOld: 'Label',
  cc_spriteIconNew: 'Sprite',
  cc_labelNew: 'Label',
  cc_buttonCancel: 'UIButton',
  cc_spriteButtonAd: 'Sprite',
  cc_buttonUpgradeAd: 'UIButton',
} as const;

/** A better thing, which replaces an old one. */
export class PanelRoleHousePartUpgrade extends withNodes(PuzzlePrize, NODES) {
  protected readonly adPoint = 'role_house_part_upgrade';

  protected get prizeId() {
    return this.event?.rewardItemId;
  }
  override buildUi() {
    super.buildUi();
    const banner = this.own(new BannerButton(BANNER_SLOT));
    banner.replace(this.buttonCancel.node, this.spriteButtonAd);
    const { node } = this.buttonUpgradeAd;
    banner.pushAside(node, node.x);
    const { event } = this;
    const item = db.get_item_db(this.prizeId);
    if (!event || !item) return this.leave(true);
    this.showGiver(this.imgRole);
    this.spriteIconOld.loadImage(event.oldIcon);
    this.labelOld.text = event.oldName || item.name;
    this.spriteIconNew.loadImage(item.icon);
    this.labelNew.text = item.name;
  }
  on_click_buttonUpgradeAd() {
    GameStatistics.statisCommonEvent(CHOSEN, CHOICE.upgrade);
    this.playAd();
  }
  on_click_buttonCancel() {
    GameStatistics.statisCommonEvent(CHOSEN, CHOICE.cancel);
    this.leave();
  }
  override on_click_buttonClose() {
    GameStatistics.statisCommonEvent(CHOSEN, CHOICE.close);
    this.leave();
  }
}

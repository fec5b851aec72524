import type { ResLoader } from '../../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { randomOne } from '../../../../core/tools/picks';
import { db } from '../../../../data/tables/db';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { placeRefusal } from '../../../../services/ads/placeRefusal';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { playBreathe } from '../../../../ui/effects/loops';
import { cutToFrame } from '../hand/cutToFrame';
import { preloadHand } from '../hand/preloadHand';
import { mgrManicure } from '../mgrManicure';
import { preloadSuit, SuitHand } from './SuitHand';

/** The ad that draws nail parts, and the suit that they belong to. */
export const NAIL_LOTTERY = { ad: 'manicure_shop_lottery', suit: '1009' } as const;
const HAND_SCALE = 0.5;
/** How far from the middle two buttons stand. A single one is in the middle. */
const BESIDE = 100;

const NODES = {
  cc_imageBg: 'Sprite',
  cc_nodeAvatar: 'Sprite',
  cc_labelSuitName: 'Label',
  cc_buttonCancel: 'UIButton',
  cc_buttonLottery: 'UIButton',
  cc_itemNode: 'Sprite',
  cc_buttonClose: 'UIButton',
} as const;

/** Gives one missing part of the lottery's suit for an ad. */
export class PanelManicureShopLottery extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  private readonly ad = this.own(new AskedAd(NAIL_LOTTERY.ad, () => this.draw()));

  private get suit() {
    return db.get_manicure_shop_suit_db(NAIL_LOTTERY.suit)!;
  }
  private get missingPartIds() {
    return this.suit.lotteryPartIds.filter((id) => !mgrManicure.isPartOwend(id));
  }
  override addPreloadRes(loader: ResLoader) {
    preloadHand(loader);
    preloadSuit(loader, this.suit);
  }

  override buildUi() {
    const { suit } = this;
    this.labelSuitName.text = suit.name;
    this.own(new SuitHand(this.nodeAvatar, HAND_SCALE)).show(suit);
    cutToFrame(this.nodeAvatar, this.imageBg);
    for (const [index, place] of this.itemNode.children.entries()) {
      const part = db.get_manicure_part_db(suit.lotteryPartIds[index]);
      place.visible = !!part;
      if (!part) continue;
      place.getChildByName('icon')!.loadImage(part.icon);
      place.gray = mgrManicure.isPartOwend(part.id);
    }
    this.showButtons();
  }
  private showButtons() {
    const { buttonLottery, buttonCancel, buttonClose } = this;
    buttonClose.node.visible = !placeRefusal(buttonCancel, buttonLottery, { aside: BESIDE });
    const isComplete = this.missingPartIds.length === 0;
    buttonLottery.node.gray = isComplete;
    buttonLottery.interactable = !isComplete;
    if (!isComplete) playBreathe(buttonLottery.node);
  }

  private draw(): boolean {
    const partId = randomOne(this.missingPartIds);
    if (partId === null) return false;
    mgrManicure.getPart(partId);
    this.close();
    return true;
  }

  on_click_buttonLottery() {
    this.ad.play();
  }
  on_click_buttonCancel() {
    this.close();
  }
}

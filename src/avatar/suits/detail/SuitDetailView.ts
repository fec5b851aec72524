/*
 * Fills in the labels and buttons of the suit page, while the subclass decides which suit and part
 * are shown. showSuit and hideSuit deal with the head of the page, showPart with the selected
 * part. showPart also finds out where the part comes from and keeps it in jumpType, which decides
 * the button here and is later used by the subclass to lead the player there.
 */
import type { PanelContexts } from '../../../contracts/panels';
import type { ItemRow, PartId, SuitId } from '../../../contracts/rows';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { setStars } from '../../../ui/effects/stars';
import { loadTagIconWithPart, showPrice } from '../../../ui/helper/icons';
import { showCount } from '../../../ui/helper/showCount';
import { priceToday } from '../../parts/buyPart';
import { FREE_PART_POINT } from '../../parts/partAds';
import { PART_SOURCE } from '../../sources/PART_SOURCE';
import { PartGetter } from '../../sources/PartGetter';
import { FREE_PART_LABEL } from '../../sources/sourceWays';
import { mgrSuit } from '../mgrSuit';
import type { vSuitDetailPartItem } from './vSuitDetailPartItem';

const NODES = {
  cc_touchNode: 'Sprite',
  cc_spriteBar: 'Sprite',
  cc_gameIcon: 'Sprite',
  cc_buttonSuitLottery: 'UIButton',
  cc_nodeSuitName: 'Sprite',
  cc_labelSuitName: 'Label',
  cc_buttonPre1: 'UIButton',
  cc_buttonNext1: 'UIButton',
  cc_buttonAward: 'UIButton',
  cc_awardCount: 'Label',
  cc_spriteProgress: 'Sprite',
  cc_barMask: 'UIBarMask',
  cc_labelSuitTitle: 'Label',
  cc_spriteRewarded: 'Sprite',
  cc_labelPartName: 'Label',
  cc_layoutStar: 'UIHVLayout',
  cc_tag1: 'Sprite',
  cc_tag2: 'Sprite',
  cc_labelDesc: 'Label',
  cc_labelTipSuit: 'Label',
  cc_getLabel: 'Label',
  cc_buttonGo: 'UIButton',
  cc_buttonBuy: 'UIButton',
  cc_costIcon: 'Sprite',
  cc_costCount: 'Label',
  cc_buttonAd: 'UIButton',
  cc_bottomNode: 'Sprite',
  cc_reuseScrollParts: listOf<vSuitDetailPartItem>(),
} as const;

/** What the page of a suit shows: the player's progress with the suit, and everything about the selected part. */
export abstract class SuitDetailView extends withNodes(PanelBase3D<PanelContexts['PanelSuitDetail']>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  /** Where the part that the page is about comes from. */
  protected jumpType: number = PART_SOURCE.none;

  /** Shows the name of a suit, its reward, and how many of its parts the player has. */
  protected showSuit(suitId: SuitId) {
    // A suit without a row shows an empty name and a reward of 0.
    const suit = db.get_suit_db(suitId);
    this.labelSuitName.text = suit?.name ?? '';
    showCount(this.barMask, this.labelSuitTitle, ...mgrSuit.getSuitTypeTitle(suitId));
    this.awardCount.text = `*${suit?.diamondCount ?? 0}`;
    // The mark of a claimed reward takes the place of the progress, so just one of the two is
    // visible.
    const isAwarded = mgrSuit.isSuitAwarded(suitId);
    this.spriteRewarded.visible = isAwarded;
    this.spriteProgress.visible = !isAwarded;
  }
  /** Parts that do not form a suit have no name, no reward and no neighbours. */
  protected hideSuit() {
    // showHead may have shown the arrows, so this has to run after it. showSuit does not bring
    // these nodes back, and need not: an outfit's page never turns to a suit.
    for (const node of [this.nodeSuitName, this.buttonAward.node, this.buttonPre1.node, this.buttonNext1.node]) {
      node.visible = false;
    }
  }

  protected showPart(partId: PartId) {
    // Hidden before the lookup, so that the button of the part selected earlier does not stay when
    // this one has no row.
    this.buttonAd.node.visible = false;
    const part = db.get_item_db(partId);
    if (!part) return;
    this.jumpType = PartGetter.getPartJumpType(partId);
    const wayText = PartGetter.getPartJumpDesc(this.jumpType);
    this.getLabel.text = wayText;
    this.labelPartName.text = part.name;
    this.labelDesc.text = part.desc ?? '';
    loadTagIconWithPart(partId, this.tag1, this.tag2);
    setStars(this.layoutStar, part.quality ?? 0);
    this.showButton(part, wayText);
  }
  /**
   * Picks the button by how the part can be had. An owned part has none, a part with a price today
   * has the buy button, and a part without one has either the ad button or the button that leads
   * to its source.
   */
  private showButton(part: Readonly<ItemRow>, wayText: string) {
    const isOwned = models.mItem.isOwned(part.id);
    const price = isOwned ? null : priceToday(part.id);
    const isWonElsewhere = !isOwned && !price;
    // A free part is recognised by its text alone, so the description must keep coming from the
    // same constant.
    const isFree = isWonElsewhere && wayText === FREE_PART_LABEL;
    const isNotYet = isWonElsewhere && this.jumpType === PART_SOURCE.notYet;

    this.labelTipSuit.visible = isOwned || isNotYet;
    this.getLabel.visible = !this.labelTipSuit.visible;
    // The label is visible in just two cases, so a part that is not owned must be one that is yet
    // to come.
    this.labelTipSuit.text = isOwned ? '已拥有' : '敬请期待';
    this.buttonBuy.node.visible = price !== null;
    this.buttonAd.node.visible = isFree;
    this.buttonGo.node.visible = isWonElsewhere && !isFree;
    if (price) showPrice(price, this.costCount, this.costIcon);
    // Runs each time a free part is drawn, so also when the page fills itself again with that part
    // selected.
    if (isFree) mgrAdv.statisVideoShow(FREE_PART_POINT);
  }
}

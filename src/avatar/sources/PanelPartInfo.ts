/*
 * Fills a page from the row of one part and shows one of two buttons, depending on whether the
 * player owns it. For a missing part it also works out the source once, while the page is built,
 * and keeps that number for the tap. Messages can later swap the buttons or close the page, but
 * they leave the source alone.
 */
import type { PanelContexts } from '../../contracts/panels';
import type { PartId } from '../../contracts/rows';
import { Logger } from '../../core/Logger';
import { models } from '../../data/models/models';
import { db } from '../../data/tables/db';
import { WidgetNativeAdv } from '../../services/ads/native/WidgetNativeAdv';
import { MoreGameBanner } from '../../services/otherGames/MoreGameBanner';
import { PanelBase } from '../../ui/base/PanelBase';
import { withNodes } from '../../ui/base/withNodes';
import { setStars } from '../../ui/effects/stars';
import { leaveForPart } from '../suits/detail/leaveForPart';
import { mgrSuit } from '../suits/mgrSuit';
import { PART_SOURCE } from './PART_SOURCE';
import { PartGetter } from './PartGetter';
import { FREE_PART_LABEL } from './sourceWays';

/** The paper grows and the buttons move down to make room for a native ad, and the whole page moves up. */
const WITH_AD = { paperHeight: 550, buttonsY: 110, centerY: 0 };
/** The strip of other games is placed lower, so that it is below the page. */
const STRIP = { slot: 0, offsetY: -88 };

/**
 * A node is used without its prefix: `cc_icon` becomes `this.icon`, and the handler for
 * `cc_buttonOk` is `on_click_buttonOk`.
 */
const NODES = {
  cc_bg: 'Box',
  cc_bgImage: 'Image',
  cc_icon: 'Sprite',
  cc_partName: 'Label',
  cc_stars: 'UIHVLayout',
  cc_desc: 'Label',
  cc_advNode: 'Sprite',
  cc_btnNode: 'Sprite',
  cc_buttonOk: 'UIButton',
  cc_buttonGet: 'UIButton',
  cc_spriteAdFlag: 'Sprite',
  cc_getLabel: 'Label',
} as const;

/** Shows one part. If the player lacks it, a button leads to where it is obtained. */
export class PanelPartInfo extends withNodes(PanelBase<PanelContexts['PanelPartInfo'] | undefined>, NODES) {
  /**
   * Kept from the moment the label is written, so that the tap leads where the label says. A part
   * with two sources can get another answer when it is asked about again.
   */
  private source: number = PART_SOURCE.none;

  override buildUi() {
    const partId = this.context?.partId;
    if (!partId) {
      Logger.error('PanelPartInfo.buildUi 找不到partId');
      return this.close(true);
    }
    const part = db.get_item_db(partId);
    if (!part) return this.close(true);

    this.icon.loadImage(part.icon);
    this.partName.text = part.name;
    this.desc.text = part.desc ?? '';
    setStars(this.stars, part.quality ?? 0);
    this.showButton(partId);
    // Relies on `showButton` having just set the visibility. An owned part needs no source.
    if (this.buttonGet.node.visible) this.showSource(partId);

    new WidgetNativeAdv('emb_part_info', this.advNode, () => this.makeRoomForAd());
    MoreGameBanner.setBannerVisible(this, true, STRIP.slot, STRIP.offsetY);
    this.registerMsg({
      JOIN_LEVEL: () => this.close(),
      GET_NEW_PART: () => this.showButton(partId),
    });
  }
  private showButton(partId: PartId) {
    const isOwned = models.mItem.isOwned(partId);
    this.buttonOk.node.visible = isOwned;
    this.buttonGet.node.visible = !isOwned;
  }
  /**
   * The ad flag hangs on the text, not on the number: when the free source is closed, its text
   * says so and the flag stays hidden.
   */
  private showSource(partId: PartId) {
    this.source = PartGetter.getPartJumpType(partId);
    this.getLabel.text = PartGetter.getPartJumpDesc(this.source);
    this.spriteAdFlag.visible = this.getLabel.text === FREE_PART_LABEL;
  }
  private makeRoomForAd() {
    this.bgImage.height = WITH_AD.paperHeight;
    this.btnNode.y = WITH_AD.buttonsY;
    this.bg.centerY = WITH_AD.centerY;
  }

  /**
   * The page passes its own closing along as a callback and does not close by itself here.
   */
  on_click_buttonGet() {
    const { partId } = this.context ?? {};
    if (partId) leaveForPart(mgrSuit.findSuit(partId), partId, this.source, () => this.close());
  }
  on_click_buttonOk() {
    this.close();
  }
}

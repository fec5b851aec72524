import type { Done, ItemInfo } from '../../../contracts/shared';
import { PROP, scaleTo, tween } from '../../../core/motion/tween';
import type { XY } from '../../../platform';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { showItem } from '../../../ui/helper/icons';

/** The scale of a card in the list. */
const SMALL = 0.7;
const FRONT = { x: -15, y: 100 };

const NODES = {
  cc_spriteEffect: 'Sprite',
  cc_spriteOpenCard: 'Sprite',
  cc_imageIcon: 'Sprite',
  cc_labelAwardCount: 'Label',
  cc_buttonOpenSure: 'UIButton',
  cc_spriteOffCard: 'Sprite',
} as const;

interface Opening {
  readonly item: ItemInfo;
  /** The middle of the card in the list. */
  readonly from: XY;
  readonly onFclose: Done;
}

/** A card that comes to the front, turns over, and goes back to its place. */
export class FlopOpenCardItem extends withNodes(ViewBase<Opening>, NODES) {
  override onCreateComplete() {
    const { item, from } = this.context;
    showItem(item, this.labelAwardCount, this.imageIcon);
    this.showFace(false);
    this.setPosition(from.x, from.y);
    this.setScale(SMALL);
    tween(this.resNode)
      .to(0.5, { ...FRONT, ...PROP.SCALE1 })
      .call(() => this.turn())
      .start();
  }
  private turn() {
    tween(this.spriteOffCard)
      .to(0.3, { scaleX: -1 })
      .call(() => this.showFace(true))
      .start();
  }
  private showFace(isOpen: boolean) {
    this.spriteOffCard.visible = !isOpen;
    for (const node of [this.spriteEffect, this.spriteOpenCard, this.buttonOpenSure.node]) node.visible = isOpen;
  }

  on_click_buttonOpenSure() {
    const { from, onFclose } = this.context;
    this.buttonOpenSure.node.visible = false;
    this.spriteEffect.visible = false;
    tween(this.resNode)
      .to(0.3, { ...from, ...scaleTo(SMALL) })
      .call(onFclose)
      .start();
  }
}

import type { PanelContexts } from '../../../contracts/panels';
import type { ItemInfo } from '../../../contracts/shared';
import type { ResLoader } from '../../../core/load/ResLoader';
import { bezierTo, clearTween, scaleTo, tween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { iconOf } from '../../../data/tables/items';
import { mgrJumpPanel } from '../../../hub/game/mgrJumpPanel';
import type { Sprite } from '../../../platform';
import { JUMP_PANEL } from '../../../tables/codes';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { withNodes } from '../../../ui/base/withNodes';
import { growIn } from '../../../ui/effects/entrances';
import { playBigSmallOnce } from '../../../ui/effects/loops';
import { placeIn } from '../../../ui/helper/places';
import { picturesOf, showCounts, TOKEN_NODES, TOKENS, tokenCounts } from './tokens';

/** The light around the new drop. */
const LIGHT = '235';
const GROW = 0.6;
/** The new drop floats this far up and down. */
const FLOAT = { up: -2, down: 3, seconds: 1 };
/** The curve of the drop's flight, and its scale at the end. */
const FLIGHT = { x: -50, y: -200, seconds: 0.5, size: 0.6 };
const PULSE = { large: 1, size: 0.6, seconds: 0.2 };
const PAUSE = 1;

const NODES = {
  ...TOKEN_NODES,
  cc_buttonClose: 'UIButton',
  cc_nodeItem: 'Sprite',
  cc_spriteIcon: 'Sprite',
  cc_labelCount: 'Label',
  cc_spriteBottom: 'Sprite',
  cc_buttonSure: 'UIButton',
} as const;

/**
 * Shows a drop that the player has won. It flies to its place among the five kinds, and the player goes on to the water
 * trial. No way leads here yet.
 */
export class PanelPowerTestWaterItemGet extends withNodes(
  PanelBase3D<PanelContexts['PanelPowerTestWaterItemGet']>,
  NODES,
) {
  override panelStyle = PANEL_STYLE.overlay;

  private get item(): ItemInfo | undefined {
    return this.context.itemInfo[0];
  }

  override addPreloadRes(loader: ResLoader) {
    loader.addParticleId(LIGHT);
  }
  override buildUi() {
    const { item } = this;
    // The new drop is only counted after it has arrived.
    const counts = tokenCounts().map((count, i) => (item && TOKENS[i] === item.itemId ? count - item.count : count));
    showCounts(picturesOf(this), counts);
    this.labelCount.text = item && item.count > 1 ? `*${item.count}` : '';
    if (!item) return;
    this.spriteIcon.loadImage(iconOf(item.itemId));
    this.fideIn();
  }

  private fideIn() {
    growIn(this.nodeItem, { seconds: GROW, grown: () => this.float() });
    growIn(this.spriteBottom, { delay: GROW, seconds: GROW });
  }
  private float() {
    const { nodeItem } = this;
    this.playEffectOn(LIGHT, this.spriteIcon);
    const { y } = nodeItem;
    tween(nodeItem)
      .to(FLOAT.seconds, { y: y + FLOAT.up })
      .to(FLOAT.seconds, { y: y + FLOAT.down })
      .union()
      .repeatForever()
      .start();
  }

  on_click_buttonSure() {
    const picture = picturesOf(this)[TOKENS.indexOf(this.item?.itemId ?? '')];
    if (!picture) return this.close();
    this.buttonSure.node.visible = false;
    this.buttonClose.node.visible = false;
    this.uiFadeIn(picture);
  }
  /** The drop flies to its picture. */
  private uiFadeIn(picture: Sprite) {
    const { nodeItem } = this;
    const { x, y } = nodeItem;
    const to = placeIn(nodeItem.parent!, picture);
    const way = [x, y, x + to.x / 2 + FLIGHT.x, y + to.y / 2 + FLIGHT.y, to.x, to.y];
    clearTween(nodeItem);
    tween(nodeItem).then(bezierTo(FLIGHT.seconds, way)).start();
    tween(nodeItem).to(GROW, scaleTo(FLIGHT.size)).start();
    this.scheduleOnce(GROW, () => this.land(picture));
  }
  private land(picture: Sprite) {
    showCounts(picturesOf(this), tokenCounts());
    this.nodeItem.alpha = 0;
    this.removeEffect(LIGHT);
    playBigSmallOnce(picture, PULSE.size, PULSE.large, PULSE.seconds);
    this.scheduleOnce(PAUSE, () => {
      mgrJumpPanel.jumpTo(JUMP_PANEL.POWER_TEST_WATER);
      this.close();
    });
  }
}

import { type PointerInput, Sprite } from '../../../platform';
import { textureH, textureW } from '../constants';
import { mgrRoleHouse } from '../mgrRoleHouse';
import { HousePartBase } from '../scene/HousePartBase';
import type { NodeState } from '../scene/NodeRecord';

/** Where the paper lies on the board. */
const PAPER = { x: 21, y: 26, width: textureW, height: textureH } as const;
const ABOVE_THE_BOARD = 2;

/** The drawing board. It shows what the player has drawn; what it does when it is let go stands in its row. */
export class HousePartTuYa extends HousePartBase {
  private readonly paper = Object.assign(new Sprite(), PAPER);

  override initState(saved?: NodeState) {
    super.initState(saved);
    this.addChild(this.paper);
    this.paper.zOrder = ABOVE_THE_BOARD;
    this.resetTuYa();
  }
  /** Shows the drawing as it was saved last. */
  resetTuYa() {
    this.paper.texture = mgrRoleHouse.getDrawTexture();
  }

  override checkTouchState() {
    this.isTouchEnable = true;
    super.checkTouchState();
  }
  protected override touchDown(press: PointerInput) {
    super.touchDown(press);
    press.stopPropagation();
  }
  /** Nothing happens before the finger is lifted. */
  protected override triggerTouchDown() {}
}

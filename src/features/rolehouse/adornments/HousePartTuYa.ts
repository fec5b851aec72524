import { type PointerInput, Sprite } from '../../../platform';
import { textureH, textureW } from '../constants';
import { mgrRoleHouse } from '../mgrRoleHouse';
import { HousePartBase } from '../scene/HousePartBase';
import type { NodeState } from '../scene/NodeRecord';

/** The place of the paper on the board. */
const PAPER = { x: 21, y: 26, width: textureW, height: textureH };
const ABOVE_THE_BOARD = 2;

/** The drawing board, which shows the player's drawing. Its row says what happens when it is released. */
export class HousePartTuYa extends HousePartBase {
  private readonly paper = Object.assign(new Sprite(), PAPER);

  override initState(saved?: NodeState) {
    super.initState(saved);
    this.addChild(this.paper);
    this.paper.zOrder = ABOVE_THE_BOARD;
    this.resetTuYa();
  }
  /** Shows the drawing that was last saved. */
  resetTuYa() {
    this.paper.texture = mgrRoleHouse.getDrawTexture();
  }

  override get isTouchEnable() {
    return true;
  }
  protected override touchDown(press: PointerInput) {
    super.touchDown(press);
    press.stopPropagation();
  }
  /** The board only reacts when the finger is lifted. */
  protected override triggerTouchDown() {}
}

import { RoleOperate } from '../../avatar/showcase/RoleOperate';
import { MsgHandler } from '../../core/MsgHandler';
import type { Sprite, Sprite3D } from '../../platform';

/**
 * Handles 3D models with the pointer: a drag turns `rotNode`; with Ctrl it moves `moveNode` across the screen, and with
 * Alt closer or farther away. `moveNode` contains `rotNode`, which contains the models.
 */
export class NodeOperate extends RoleOperate {
  private readonly keys = new MsgHandler();
  private isCtrl = false;
  private isAlt = false;

  constructor(
    touchArea: Sprite,
    private readonly moveNode: Sprite3D,
    rotNode: Sprite3D,
    /** Metres in the scene for one pixel on the screen. */
    private readonly screenToWorldRate = 0.002,
  ) {
    super(touchArea, rotNode, false);
    this.keys.registerMsg({
      SYS_KEY_DOWN: ({ ctrlKey, altKey }) => this.hold(ctrlKey, altKey),
      SYS_KEY_UP: () => this.hold(false, false),
    });
  }
  private hold(isCtrl: boolean, isAlt: boolean) {
    this.isCtrl = isCtrl;
    this.isAlt = isAlt;
  }
  override dispose() {
    this.keys.stopProcMsg();
    super.dispose();
  }

  protected override drag(x: number, y: number) {
    const rate = this.screenToWorldRate;
    if (this.isCtrl) this.moveNode.transform.translate({ x: x * rate, y: -y * rate, z: 0 }, true);
    else if (this.isAlt) this.moveNode.transform.translate({ x: 0, y: 0, z: x * rate * 2 }, true);
    else super.drag(x, y);
  }
}

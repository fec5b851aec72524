/*
 * Shows a doll with buttons to show it, hide it and cover it with a screenshot. A capture lays the
 * picture over the view, hides the doll behind it and lets the picture dissolve for 2 seconds;
 * half a second later the doll returns and the veil is lifted.
 */
import { RoleAvatar } from '../../avatar/doll/RoleAvatar';
import { mgrPart } from '../../avatar/parts/mgrPart';
import { _G } from '../../core/_G';
import { Vector3 } from '../../platform';
import { Veil } from '../../render/camera/Veil';
import { screenShot } from '../../ui/helper/pictures';
import { DebugBase } from '../kit/DebugBase';
import { create_btn } from '../kit/widgets';

const DISSOLVE_SECONDS = 2;
const PAUSE = 0.5;

/** Takes a picture of the whole screen, which covers the doll and dissolves. */
export class DebugFSC extends DebugBase {
  private avatar!: RoleAvatar;
  private veil!: Veil;

  override buildUi() {
    this.createScene3DBack(0, 30, new Vector3(0, 0, 5));
    this.veil = this.own(new Veil(this.camera, 3));
    this.avatar = this.own(this.scene3DBack.root.addChild(new RoleAvatar(mgrPart.partsWear)));
    // Puts the middle of the doll in front of the camera.
    this.avatar.transform.localPosition = new Vector3(0, -0.75, 0);
    this.node.addChild(create_btn('展示角色', this, () => this.showDoll(true))).pos(10, 100);
    this.node.addChild(create_btn('隐藏角色', this, () => this.showDoll(false))).pos(10, 155);
    this.node.addChild(create_btn('展示面板', this, this.capture)).pos(10, 210);
  }
  private showDoll(isShown: boolean) {
    this.avatar.active = isShown;
  }
  private capture() {
    // An earlier capture may still be in its pause. Its finish would bring back the doll and lift
    // the veil in the middle of the new one.
    this.unschedule(this.finish);
    // The picture is taken before the doll is hidden, or the doll would be missing from it.
    this.veil.cover(screenShot(this.camera, _G.canvasWidth, _G.canvasHeight));
    this.showDoll(false);
    // The method itself is scheduled, not a new arrow function, so that unschedule above is given
    // the same reference.
    this.veil.dissolve(DISSOLVE_SECONDS, () => this.scheduleOnce(PAUSE, this.finish));
  }
  private finish() {
    this.showDoll(true);
    this.veil.lift();
  }
}

import type { Outfit } from '../../../contracts/shared';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { Vector3 } from '../../../platform';
import { fieldOfViewFor } from '../../../render/camera/fieldOfViewFor';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { withNodes } from '../../../ui/base/withNodes';
import { Showcase } from '../../showcase/Showcase';

/** All of her is in sight, between the title and the list. */
const FIELD_OF_VIEW = 31;
const CAMERA = { x: 0.06, y: 1.25, z: 5.68 };
const LOOKS_DOWN = new Vector3(-6, 0, 0);
/** The camera comes down so far for each pixel that the list rises, to keep her shoes above it. */
const METRES_PER_PIXEL = 0.0031;

const NODES = {
  cc_touchNode: 'Sprite',
  cc_buttonClose: 'UIButton',
  cc_bottomNode: 'Sprite',
  cc_imagePartBg: 'Image',
} as const;

/** A page on which the doll shows what a feature gives. */
export abstract class DollPreview extends withNodes(PanelBase3D, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  protected showcase!: Showcase;

  protected showDoll(outfit: Outfit | null) {
    this.showcase = new Showcase(this, {
      outfit,
      touchNode: this.touchNode,
      fieldOfView: fieldOfViewFor(FIELD_OF_VIEW),
    });
    this.camera.transform.localPosition = CAMERA;
    this.camera.transform.localRotationEuler = LOOKS_DOWN;
  }
  /** Lifts the list, to make room for buttons below it. */
  protected liftList(list: { y: number }, height: number) {
    this.imagePartBg.height += height;
    list.y -= height;
    this.touchNode.height -= height;
    this.camera.transform.localPosition = { ...CAMERA, y: CAMERA.y - height * METRES_PER_PIXEL };
  }

  on_click_buttonClose() {
    this.close();
  }
  override dispose() {
    this.showcase?.dispose();
    super.dispose();
  }
}

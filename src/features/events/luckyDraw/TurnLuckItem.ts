import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { loadFitted } from '../../../ui/helper/loadFitted';

const NODES = { cc_spriteIcon: 'Sprite', cc_labelNum: 'Label', cc_spriteLight: 'Sprite' } as const;

/** A prize on the wheel. It turns around the wheel's middle. */
export class TurnLuckItem extends withNodes(ViewBase<void>, NODES) {
  setData(picture: string, name: string) {
    this.callIfLoaded(() => {
      loadFitted(this.spriteIcon, picture);
      this.labelNum.text = name;
    });
  }
  /** The picture stays upright. */
  override setRotation(angle: number) {
    super.setRotation(angle);
    this.callIfLoaded(() => {
      this.spriteIcon.rotation = -angle;
    });
  }
  setLightVisible(isVisible: boolean) {
    this.callIfLoaded(() => {
      this.spriteLight.visible = isVisible;
    });
  }
}

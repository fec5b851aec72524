import type { Outfit } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { frameFigure } from '../../../render/camera/frameFigure';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { withNodes } from '../../../ui/base/withNodes';
import { Showcase } from '../../showcase/Showcase';

/** The doll stands between the title and the list. */
const ROOM = { above: 150, below: 312, buttons: 80 };

const NODES = {
  cc_touchNode: 'Sprite',
  cc_bottomNode: 'Sprite',
  cc_imagePartBg: 'Image',
} as const;

/** A page on which the doll shows what a feature gives. */
export abstract class DollPreview<Context = unknown> extends withNodes(PanelBase3D, NODES)<Context> {
  override panelStyle = PANEL_STYLE.fullScreen;

  protected showcase!: Showcase;

  protected showDoll(outfit: Outfit | null) {
    this.showcase = this.own(new Showcase(this, { outfit, touchNode: this.touchNode }));
    this.frameHer(ROOM.below);
  }
  private frameHer(below: number) {
    frameFigure(this.camera, { top: _G.top + ROOM.above, bottom: _G.bottom - below });
  }
  /** Lifts the list, to make room for buttons below it. */
  protected liftList(list: { y: number }) {
    this.imagePartBg.height += ROOM.buttons;
    list.y -= ROOM.buttons;
    this.touchNode.height -= ROOM.buttons;
    this.frameHer(ROOM.below + ROOM.buttons);
  }
}

import { _G } from '../../core/_G';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { PANEL_STYLE } from '../../core/panel/PANEL_STYLE';
import { Sprite } from '../../platform';
import { GConfig } from '../../sdk/GConfig';
import { PanelBase3D } from '../../ui/base/PanelBase3D';
import { create_btn } from './widgets';

/** A developers' panel without a view file. It lies over whatever is open, and its "X" closes it. */
export abstract class DebugBase<Context = void> extends PanelBase3D<Context> {
  override resourceName = this.constructor.name;
  override panelLayer = PANEL_LAYER.FUNCTION;
  override panelStyle = PANEL_STYLE.overlay;
  override bResetRootNode = false;
  /** The width and height of the close button. */
  protected closeSize = 80;

  protected override makeNodes() {
    const root = this.makeRoot();
    root.loadImage(GConfig.img_alpha_mask);
    // No tap goes through the panel.
    root.mouseEnabled = true;
    const close = create_btn('X', this, () => this.close(), this.closeSize, this.closeSize);
    close.pos(10, 10);
    root.addChild(close);
    return root;
  }
  /** Adds an area for drags that covers the screen. It lies over the 3D scene, and under the buttons. */
  protected addTouchArea(): Sprite {
    const area = Object.assign(new Sprite(), { width: _G.canvasWidth, height: _G.canvasHeight });
    return this.node.addChildAt(area, this.node.children.indexOf(this.scene3DBack) + 1);
  }
}

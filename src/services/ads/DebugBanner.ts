/*
 * Draws a plain bar along the lower edge of the canvas and lets it be closed. A click on it and
 * the message ADV_CLOSE_NATIVE_BANNER both lead to the same close.
 */
import { _G } from '../../core/_G';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { PANEL_STYLE } from '../../core/panel/PANEL_STYLE';
import { Sprite } from '../../platform';
import { PanelBase } from '../../ui/base/PanelBase';

const HEIGHT = 200;

/** In test builds this white bar replaces the channel's banner. */
export class DebugBanner extends PanelBase {
  override resourceName = 'DebugBanner';
  override panelLayer = PANEL_LAYER.FUNCTION;
  override blocksWhileLoading = false;
  override panelStyle = PANEL_STYLE.overlay;
  override bResetRootNode = false;

  protected override makeNodes() {
    // With a canvas height of 1334 the bar starts at y 1134, so its 200 pixels end at the edge.
    const bar = Object.assign(new Sprite(), { y: _G.canvasHeight - HEIGHT, width: _G.canvasWidth, height: HEIGHT });
    bar.graphics.drawRect(0, 0, bar.width, bar.height, '#ffffff');
    return bar;
  }
  override buildUi() {
    const close = () => this.close();
    this.node.on('click', this, close);
    this.registerMsg({ ADV_CLOSE_NATIVE_BANNER: close });
  }
}

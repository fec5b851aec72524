/*
 * Shows a colour picker at the bottom left of the screen and reports colours to `colorChange`
 * while it stays open. A tap on the strip only changes `mainColor` and repaints the square. A tap
 * in the square, or digits that `parseColor` accepts, go through `choose`, which updates the
 * display and then calls back.
 */
import type { PanelContexts } from '../../contracts/panels';
import { _G } from '../../core/_G';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { PANEL_STYLE } from '../../core/panel/PANEL_STYLE';
import { toHexColor } from '../../core/tools/texts';
import { Sprite, stage } from '../../platform';
import { PanelBase } from '../../ui/base/PanelBase';
import { hueAt, type PickedColor, parseColor, SIDE, shadeAt } from './colors';
import { create_input } from './widgets';

const AREA = 400;
const STRIP_WIDTH = 40;
const SWATCH = 30;

/**
 * Chooses a colour: a hue on the strip, a shade of it in the square, or typed digits. A tap outside closes the panel.
 */
export class DebugColorSelector extends PanelBase<PanelContexts['DebugColorSelector']> {
  override resourceName = 'DebugColorSelector';
  override panelLayer = PANEL_LAYER.FUNCTION;
  override panelStyle = PANEL_STYLE.overlay;
  override bResetRootNode = false;

  private readonly spriteSide = new Sprite();
  private readonly spriteMain = new Sprite();
  private readonly spriteColor = new Sprite();
  private readonly labelInput = create_input('颜色', 80, AREA - 50, 150);
  /**
   * The hue from which the square is painted and its taps are read. Both must use the same one, or
   * a tap would yield another colour than the one under it.
   */
  private mainColor = hueAt(0);

  protected override makeNodes() {
    return this.makeRoot();
  }

  override buildUi() {
    // Taps bubble up to the root, so the area below stops its own; otherwise choosing a colour
    // would close the panel.
    this.node.on('click', this, () => this.close());
    const area = this.node.addChild(new Sprite());
    Object.assign(area, { y: _G.canvasHeight - AREA, width: AREA, height: AREA });
    area.graphics.drawRect(0, 0, AREA, AREA, '#241c40e0');
    area.on('click', this, (input) => input?.stopPropagation());

    Object.assign(this.spriteMain, { x: 10, y: AREA - 260, width: SIDE, height: SIDE });
    Object.assign(this.spriteSide, { x: 220, y: AREA - 260, width: STRIP_WIDTH, height: SIDE });
    this.spriteColor.pos(30, AREA - 40);
    for (const node of [this.spriteMain, this.spriteSide, this.spriteColor, this.labelInput]) area.addChild(node);

    this.spriteSide.on('click', this, () => this.chooseHue(tapOn(this.spriteSide).y));
    this.spriteMain.on('click', this, () => {
      const { x, y } = tapOn(this.spriteMain);
      this.choose(shadeAt(x, y, this.mainColor));
    });
    this.labelInput.on('input', this, () => {
      // Text that is not yet a colour is left alone, so typing can go on.
      const typed = parseColor(this.labelInput.text);
      if (typed) this.choose(typed);
    });
    this.paintStrip();
    this.paintSquare();
    // Not `choose`: opening the panel must not report a colour.
    this.showColor(this.mainColor);
  }

  private chooseHue(y: number) {
    // The swatch and the digits keep the last colour until a shade is chosen.
    this.mainColor = hueAt(y);
    this.paintSquare();
  }
  private choose(color: PickedColor) {
    this.showColor(color);
    this.context.colorChange(color);
  }
  private showColor(picked: PickedColor) {
    const color = toHexColor(picked);
    this.labelInput.text = color;
    // Without this, each choice would add another rectangle to the swatch.
    this.spriteColor.graphics.clear();
    this.spriteColor.graphics.drawRect(0, 0, SWATCH, SWATCH, color);
  }

  private paintStrip() {
    // Both ends count, which makes SIDE + 1 lines, one for each whole y from 0 to SIDE.
    for (let y = 0; y <= SIDE; y++) {
      this.spriteSide.graphics.drawRect(0, y, STRIP_WIDTH + 1, 1, toHexColor(hueAt(y)));
    }
  }
  /** Columns of the hue under rows of black: drawing a rectangle for each point would take seconds. */
  private paintSquare() {
    const { graphics } = this.spriteMain;
    graphics.clear();
    for (let x = 0; x <= SIDE; x++) {
      graphics.drawRect(x, 0, 1, SIDE + 1, toHexColor(shadeAt(x, 0, this.mainColor)));
    }
    for (let y = 0; y <= SIDE; y++) {
      // The black goes from clear at the top to opaque at the bottom: y = 0 gives "00", half of
      // SIDE gives 128 or "80", and SIDE gives "ff". Padding keeps two digits for values below 16.
      const alpha = Math.round((y / SIDE) * 255);
      graphics.drawRect(0, y, SIDE + 1, 1, `#000000${alpha.toString(16).padStart(2, '0')}`);
    }
  }
}

/** Where the developer taps, in the node's own pixels. */
function tapOn(node: Sprite) {
  // Reads the pointer's present position, so call it while the tap is being handled.
  return node.globalToLocal(stage.mouse);
}

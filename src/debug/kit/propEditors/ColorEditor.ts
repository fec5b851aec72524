import { mgrPanel } from '../../../core/panel/mgrPanel';
import { Mathf } from '../../../core/tools/Mathf';
import { toHexColor } from '../../../core/tools/texts';
import { Sprite, Vector4 } from '../../../platform';
import type { PickedColor } from '../colors';
import { DebugColorSelector } from '../DebugColorSelector';
import { PropEditorBase } from './PropEditorBase';

const SWATCH = { x: 150, size: 20 };

/** Edits a colour whose channels range from 0 to 1. They are stored in the record as a list. */
export class ColorEditor extends PropEditorBase {
  private readonly colorSprite = this.addChild(new Sprite());

  constructor(caption: string, propName: string) {
    super(caption, propName);
    this.colorSprite.x = SWATCH.x;
  }
  protected override onClick() {
    mgrPanel.openPanel(DebugColorSelector, { colorChange: (color) => this.pick(color) });
  }
  private pick({ r, g, b }: PickedColor) {
    const channels = [r / 255, g / 255, b / 255, 1];
    const saved = channels.map((channel) => Mathf.round(channel, 2));
    this.save(new Vector4(...channels), saved);
  }
  protected override onRefresh() {
    const { x, y, z } = this.value as Vector4;
    const color = { r: Math.floor(255 * x), g: Math.floor(255 * y), b: Math.floor(255 * z) };
    this.colorSprite.graphics.clear();
    this.colorSprite.graphics.drawRect(0, 0, SWATCH.size, SWATCH.size, toHexColor(color));
  }
}

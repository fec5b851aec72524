/*
 * Builds its own node in code and, on a tap, sends its phrase as a message that the champion's
 * panel turns into a flying comment.
 */
import { _G } from '../../../core/_G';
import { Image, Label, Sprite } from '../../../platform';
import { ViewBase } from '../../../ui/base/ViewBase';
import { addScrollViewClick } from '../../../ui/helper/taps';

const SIZE = { width: 280, height: 42 };

/** A phrase that the player can send to the champion. */
export class HuDongTextItem extends ViewBase<void> {
  private readonly label = new Label();

  constructor() {
    super();
    const node = Object.assign(new Sprite(), SIZE);
    node.addChild(
      Object.assign(new Image(), SIZE, { skin: 'res/ui/pnl_rank/text_item_bg.png', sizeGrid: '0,32,0,32' }),
    );
    node.addChild(Object.assign(this.label, { anchorX: 0.5, x: SIZE.width / 2, y: 9, fontSize: 20, color: '#5697f0' }));
    this.createFromNode(node);
    // The text is read at the moment of the tap, so a reused item sends the phrase it shows now.
    addScrollViewClick(node, () => _G.sendMsg('UI_CLICK_BULLET_CHAT', this.label.text));
  }

  setData(text: string) {
    this.label.text = text;
  }
}

import { Image, Label, Sprite } from '../../../platform';

const WIDTH = 240;

/** A comment that flies over the screen. Only the player's own has a ribbon. */
export class BulletChatItem extends Sprite {
  readonly bg = this.addChild(new Image());
  readonly label = this.addChild(new Label());

  constructor() {
    super();
    Object.assign(this.bg, { skin: 'res/ui/pnl_rank/bullet_chat.png', sizeGrid: '0,26,0,26', width: WIDTH });
    Object.assign(this.label, { anchorX: 0.5, x: WIDTH / 2, y: 9, fontSize: 20, color: '#ffffff', stroke: 4 });
  }

  setText(text: string) {
    this.label.text = text;
  }
}

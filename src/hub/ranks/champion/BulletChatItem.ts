import { Image, Label, Sprite } from '../../../platform';

const WIDTH = 240;
const HEIGHT = 40;
/** How far a bubble reaches beyond its words on each side. */
const MARGIN = 20;

/** The bubble around other players' comments. It is as long as the words. */
export type Bubble = 'pale' | 'dark';

/** A comment that flies over the screen. Only the player's own has a ribbon. */
export class BulletChatItem extends Sprite {
  readonly bg = this.addChild(new Image());
  private readonly bubble = this.addChild(new Image());
  readonly label = this.addChild(new Label());

  constructor() {
    super();
    Object.assign(this.bg, { skin: 'res/ui/pnl_rank/bullet_chat.png', sizeGrid: '0,26,0,26', width: WIDTH });
    Object.assign(this.bubble, { sizeGrid: '0,20,0,20', height: HEIGHT });
    Object.assign(this.label, { anchorX: 0.5, x: WIDTH / 2, y: 9, fontSize: 20, color: '#ffffff', stroke: 4 });
  }

  setText(text: string, bubble: Bubble | null) {
    this.label.text = text;
    this.bg.visible = bubble === null;
    this.bubble.visible = bubble !== null;
    if (!bubble) return;
    const width = this.label.width + 2 * MARGIN;
    Object.assign(this.bubble, { skin: `res/ui/pnl_rank/chat_${bubble}.png`, width, x: (WIDTH - width) / 2 });
  }
}

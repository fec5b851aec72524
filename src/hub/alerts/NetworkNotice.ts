import type { Done } from '../../contracts/shared';
import { Sprite, stage, Text } from '../../platform';

const BUTTON = { width: 160, height: 56 };

/** Covers everything: the network has failed. It needs no files, since there may be none. */
export class NetworkNotice extends Sprite {
  constructor(words: string, buttonText: string, onClick: Done) {
    super();
    const { width, height } = stage;
    Object.assign(this, { name: 'NetworkNotice', width, height, mouseEnabled: true });
    this.graphics.drawRect(0, 0, width, height, '#000000CC');

    const centred = { align: 'center', valign: 'middle' };
    const text = this.addChild(new Text());
    Object.assign(text, { text: words, ...centred });
    Object.assign(text, { y: height / 2 - 200, width, height: 200 });
    Object.assign(text, { fontSize: 44, color: '#FF0000', stroke: 2, strokeColor: '#ffffff' });

    const button = this.addChild(new Sprite());
    Object.assign(button, { name: 'button', ...BUTTON, pivotX: BUTTON.width / 2, pivotY: BUTTON.height / 2 });
    button.pos(width / 2, height / 2 + 80);
    button.graphics.drawRect(0, 0, BUTTON.width, BUTTON.height, '#ffffff');
    button.addChild(Object.assign(new Text(), { text: buttonText, fontSize: 24, ...centred, ...BUTTON }));
    button.on('click', this, () => {
      this.destroy();
      onClick();
    });
  }
}

/*
 * Builds a row of six invisible signs, which `play` reveals one by one and then keeps pulsing.
 */
import { OPTION, PROP, tween } from '../../core/motion/tween';
import { Sprite, Text } from '../../platform';
import { INK } from '../widgets/inks';
import { UIHVLayout } from './UIHVLayout';

const FONT_SIZE = 30;

/** Says that something is loading. The characters appear one after the other, in a line centred on this node. */
export class LoadingWords extends Sprite {
  private readonly signs = ['加', '载', '中', '.', '.', '.'].map(makeSign);

  constructor() {
    super();
    // The signs start invisible but must keep their places in the row.
    this.addComponent(UIHVLayout).ignoreInvisible = false;
    for (const sign of this.signs) this.addChild(sign);
  }

  play() {
    // Each sign starts 0.1 seconds after the one before and repeats the same 1.25 second cycle, so
    // the pulse runs along the row as a wave.
    const pulse = tween<Text>().delay(1).to(0.1, PROP.SCALE1_2).to(0.15, PROP.SCALE1);
    for (const [index, sign] of this.signs.entries()) {
      tween(sign)
        .delay(0.1 * index)
        .show()
        .set(PROP.SCALE_ALPHA0)
        .to(0.3, PROP.SCALE_ALPHA1, OPTION.BACK_OUT)
        .repeatForever(pulse)
        .start();
    }
  }
}

function makeSign(text: string) {
  const look = { text, fontSize: FONT_SIZE, color: INK.plain, strokeColor: '#fffafd', stroke: 4 };
  return Object.assign(new Text(), look, { pivotY: FONT_SIZE, visible: false });
}

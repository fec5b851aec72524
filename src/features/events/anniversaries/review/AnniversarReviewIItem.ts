import type { Done } from '../../../../contracts/shared';
import { clearTween, PROP, scaleTo, tween } from '../../../../core/motion/tween';
import type { Sprite } from '../../../../platform';
import { ViewBase } from '../../../../ui/base/ViewBase';
import { withNodes } from '../../../../ui/base/withNodes';
import type { ReviewEntry, ReviewManager } from '../ReviewManager';

/** Seconds until the first entry, and from each entry to the next. */
const STEP = 0.5;
/** How many seconds each part of an entry takes to open. */
const POP = 0.1;
const PULSE = 0.4;
/** The foot steps down this far, and rises again while the text opens. */
const TREAD = 20;

const OPEN = { scaleX: 1 };
/** Lines on the right lead to the left. */
const MIRRORED = { scaleX: -1 };

const NODES = {
  cc_spriteBg: 'Sprite',
  cc_labelTime: 'Label',
  cc_labelDesc: 'Label',
  cc_labelTip: 'Label',
  cc_spriteLeft: 'Sprite',
  cc_spriteCircular1: 'Sprite',
  cc_sprite1: 'Sprite',
  cc_spriteCircular2: 'Sprite',
  cc_spritefootLeft2: 'Sprite',
  cc_spriteFootprintleft1: 'Sprite',
  cc_spriteFootprintleft2: 'Sprite',
  cc_spriteLine2: 'Sprite',
  cc_spriteLine3: 'Sprite',
  cc_spriteRight: 'Sprite',
  cc_spriteCircular3: 'Sprite',
  cc_sprite2: 'Sprite',
  cc_spritefootRight2: 'Sprite',
  cc_spriteFootprintRight1: 'Sprite',
  cc_spriteFootprintRight2: 'Sprite',
  cc_spriteLine1: 'Sprite',
  cc_spriteLine4: 'Sprite',
} as const;

/** An entry of the game's history, on the left or the right of the path. */
export class AnniversarReviewIItem extends withNodes(ViewBase<typeof ReviewManager>, NODES) {
  private footY = 0;

  override onCreateComplete() {
    this.footY = this.spritefootLeft2.y;
  }

  /** `index` is the index of the entry on its page. */
  fill({ time, desc }: ReviewEntry, index: number) {
    this.callIfLoaded(() => {
      this.stopEntrance();
      this.showTexts(time, desc);
      const isLeft = index % 2 === 0;
      this.spriteLeft.visible = isLeft;
      this.spriteRight.visible = !isLeft;
      if (!time) this.pulse(this.sprite2);
      this.collapse();
      this.scheduleOnce(STEP * (1 + index), isLeft ? this.enterLeft : this.enterRight);
    });
  }
  private showTexts(time: string | undefined, desc: string) {
    this.labelTime.text = time ?? '';
    this.labelDesc.text = desc;
    for (const node of [this.spriteBg, this.labelTime, this.labelDesc]) node.visible = !!time;
    for (const node of [this.spriteFootprintleft2, this.spriteFootprintRight2]) node.visible = !!time;
    for (const node of [this.labelTip, this.spriteFootprintleft1, this.spriteFootprintRight1]) node.visible = !time;
  }

  /** Everything that moves in the entrance. */
  private get moving() {
    return {
      popping: [
        this.spriteCircular1,
        this.sprite1,
        this.spriteCircular2,
        this.spriteCircular3,
        this.spritefootLeft2,
        this.spritefootRight2,
        this.spriteLine1,
        this.spriteLine2,
      ],
      opening: [this.spriteBg, this.labelDesc, this.spriteLine3, this.spriteLine4],
    };
  }
  private stopEntrance() {
    this.unschedule(this.enterLeft);
    this.unschedule(this.enterRight);
    const { popping, opening } = this.moving;
    for (const node of [...popping, ...opening, this.sprite2]) clearTween(node);
    Object.assign(this.sprite2, PROP.SCALE1);
    for (const foot of [this.spritefootLeft2, this.spritefootRight2]) foot.y = this.footY;
  }
  private collapse() {
    const { popping, opening } = this.moving;
    for (const node of popping) Object.assign(node, PROP.SCALE0);
    for (const node of opening) node.scaleX = 0;
  }

  private readonly enterLeft = () => {
    tween(this.spriteCircular1).to(POP, PROP.SCALE1).start();
    this.pulse(this.sprite1);
    this.enter(this.spriteCircular2, this.spritefootLeft2, () => {
      this.openText(this.spriteLine3, OPEN, this.spriteLine2, PROP.SCALE1);
    });
  };
  private readonly enterRight = () => {
    this.enter(this.spriteCircular3, this.spritefootRight2, () => {
      this.openText(this.spriteLine4, MIRRORED, this.spriteLine1, { ...PROP.SCALE1, ...MIRRORED });
    });
  };
  /** The foot steps on its circle, and rises while the text opens. */
  private enter(circle: Sprite, foot: Sprite, trodden: Done) {
    tween(circle).to(POP, { scaleX: 1, scaleY: 1.1 }).to(POP, PROP.SCALE1).start();
    tween(foot)
      .delay(2 * POP)
      .to(POP, PROP.SCALE1)
      .to(POP, { y: this.footY + TREAD })
      .call(trodden)
      .to(2 * POP, { y: this.footY })
      .start();
  }
  private openText(longLine: Sprite, longOpen: object, shortLine: Sprite, shortOpen: object) {
    tween(this.spriteBg).to(POP, OPEN).start();
    tween(longLine).delay(POP).to(POP, longOpen).start();
    tween(this.labelDesc)
      .delay(2 * POP)
      .to(POP, OPEN)
      .start();
    tween(shortLine)
      .delay(3 * POP)
      .to(POP, shortOpen)
      .start();
  }

  /** The marker pulses until the player has added something to the history. */
  private pulse(marker: Sprite) {
    const isAnswered = () => this.context.getPlayerQuestionnaireData().length > 0;
    tween(marker, true)
      .to(PULSE, scaleTo(1.05))
      .to(PULSE, scaleTo(0.95))
      .call(() => (isAnswered() ? Object.assign(marker, PROP.SCALE1) : this.pulse(marker)))
      .start();
  }

  override dispose() {
    if (this.isLoaded) this.stopEntrance();
    super.dispose();
  }
}

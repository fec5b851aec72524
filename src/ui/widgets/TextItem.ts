import type { Numbers } from '../../core/motion/TweenBuilder';
import { OPTION, PROP, tween } from '../../core/motion/tween';
import { Image, Label, Sprite } from '../../platform';
import { readingTime } from '../helper/readingTime';

type Look = Numbers<Sprite>;

/** How far the text rises. */
const RISE = -88;

const PLATE = 'res/ui/pnl_9s/pnl_tip.png';
const PLATE_EDGE = 45;
const PLATE_HEIGHT = 92;
/** The space between the text and the end of the plate, where the ornaments are. */
const MARGIN = 56;

/** A text on a plate that rises, stays for a moment and fades. */
export class TextItem extends Sprite {
  private readonly plate = new Image();
  private readonly label = new Label();
  private readonly body = this.addChild(new Sprite());

  constructor() {
    super();
    const middle = { anchorX: 0.5, anchorY: 0.5 };
    Object.assign(this.plate, middle, {
      skin: PLATE,
      sizeGrid: Array(4).fill(PLATE_EDGE).join(),
      height: PLATE_HEIGHT,
    });
    Object.assign(this.label, middle, { fontSize: 20, color: '#ffffff' });
    this.body.addChild(this.plate);
    this.body.addChild(this.label);
    this.visible = false;
  }

  /** Whether the text has faded, or has never been shown. */
  get isDone() {
    return !this.visible;
  }
  equals(text: string) {
    return text === this.label.text;
  }
  setText(text: string) {
    this.label.text = text;
    this.plate.width = this.label.width + 2 * MARGIN;
  }

  play() {
    this.show({ y: 0, alpha: 0, ...PROP.SCALE1 }, { y: RISE, alpha: 1 });
  }
  /** Pops up again at its place, and stays as long as a new one. */
  keepAnim() {
    this.show({ y: RISE, alpha: 1, ...PROP.SCALE0 }, PROP.SCALE1, OPTION.BACK_OUT);
  }
  private show(from: Look, to: Look, options?: typeof OPTION.BACK_OUT) {
    this.visible = true;
    Object.assign(this.body, from);
    tween(this.body, true)
      .to(0.2, to, options)
      .delay(readingTime(this.label))
      .to(0.2, PROP.ALPHA0)
      .call(() => this.resetNode())
      .start();
  }
  resetNode() {
    this.visible = false;
  }
}

import type { Done } from '../../contracts/shared';
import { clearTween, tween } from '../../core/motion/tween';
import { Mathf } from '../../core/tools/Mathf';
import { Script, Sprite } from '../../platform';

const WHITE = '#ffffff';

/** Turns its node's picture into a bar: the progress decides how much of the picture is visible. */
export class UIBarMask extends Script {
  static readonly STYLE_HORIZON = 'horizon';
  static readonly STYLE_VERTICAL = 'vertical';
  static readonly STYLE_RADIAL = 'radial';

  // View files and code set the following fields.
  style: 'horizon' | 'vertical' | 'radial' = 'horizon';
  /** Whether the bar fills from the right or from the top. */
  reverse = false;

  private share = 1;
  private startAngle = -90;
  private readonly mask = new Sprite();

  get node() {
    return this.owner;
  }
  /** The share of the bar that is filled, from 0 to 1. */
  get progress() {
    return this.share;
  }
  set progress(progress: number) {
    const share = Mathf.clamp01(progress);
    if (share === this.share) return;
    this.share = share;
    this.refresh();
  }
  /** Where the filled part ends inside the bar. */
  get progressPosition() {
    return this.getProgressPosition(this.share);
  }

  progressTo(progress: number, done?: Done | null, seconds = 0.3) {
    tween<UIBarMask>(this, true)
      .to(seconds, { progress })
      .call(() => done?.())
      .start();
  }
  /** Sets where a radial bar starts, in degrees: -90 is the top. @public For a bar that is a ring. */
  setStartAngle(degrees: number) {
    this.startAngle = degrees;
  }

  protected override onAwake() {
    this.owner.mask = this.mask;
    this.owner.on('resize', this, this.refresh);
    this.refresh();
  }
  protected override onDestroy() {
    clearTween(this);
    this.owner.mask = null;
    this.mask.destroy();
  }

  private refresh() {
    const { width, height } = this.owner;
    if (!width || !height) return;
    const { graphics } = this.mask;
    graphics.clear();
    if (this.share === 0) {
      // An empty mask would show the whole bar.
      graphics.drawRect(0, 0, 1, 1, WHITE);
    } else if (this.style === UIBarMask.STYLE_RADIAL) {
      const end = this.startAngle + 360 * this.share;
      graphics.drawPie(width / 2, height / 2, width / 2, this.startAngle, end, WHITE);
    } else {
      const filledWidth = this.style === UIBarMask.STYLE_HORIZON ? width * this.share : width;
      const filledHeight = this.style === UIBarMask.STYLE_VERTICAL ? height * this.share : height;
      const x = this.reverse ? width - filledWidth : 0;
      const y = this.reverse ? 0 : height - filledHeight;
      graphics.drawRect(x, y, filledWidth + 1, filledHeight, WHITE);
    }
  }
  /** Where the filled part would end at this progress. */
  getProgressPosition(progress: number) {
    if (this.style === UIBarMask.STYLE_RADIAL) return 0;
    const isRow = this.style === UIBarMask.STYLE_HORIZON;
    const length = isRow ? this.owner.width : this.owner.height;
    // Horizontal bars fill from their start, vertical ones from their end.
    return isRow === this.reverse ? length * (1 - progress) : length * progress;
  }
}

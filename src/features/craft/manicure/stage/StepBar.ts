import { clearTween, PROP, scaleTo, tween } from '../../../../core/motion/tween';
import { Mathf } from '../../../../core/tools/Mathf';
import type { Sprite } from '../../../../platform';
import { UIBarMask } from '../../../../ui/components/UIBarMask';
import { sparkleAt } from '../hand/sparkleAt';

const RISE = 0.3;
const POP = { scale: 1.5, seconds: 0.2 };
const SLIDE = { out: -225, home: 25, seconds: 0.2 };

interface Nodes {
  readonly nodeProgress: Sprite;
  readonly barMaskProgress: UIBarMask;
  readonly imageProgress: Sprite;
  readonly spriteStar: Sprite;
}

/** The vertical bar that shows the progress of a step. A marker rises with it, and a star pops up when it is full. */
export class StepBar {
  constructor(private readonly nodes: Nodes) {
    nodes.barMaskProgress.style = UIBarMask.STYLE_VERTICAL;
    this.empty();
  }
  private empty() {
    clearTween(this.nodes.barMaskProgress);
    this.fillTo(0);
  }
  private fillTo(share: number) {
    const { barMaskProgress, imageProgress } = this.nodes;
    barMaskProgress.progress = share;
    imageProgress.y = barMaskProgress.node.height * (1 - barMaskProgress.progress);
  }

  /** Moves the bar to this share of the step's work. The share can be more than 1. */
  riseTo(share: number) {
    const { barMaskProgress } = this.nodes;
    const from = barMaskProgress.progress;
    tween(barMaskProgress, true)
      .during(RISE, (done) => this.fillTo(Mathf.lerp(from, share, done)))
      .call(() => {
        if (from < 1 && share >= 1) this.popStar();
      })
      .start();
  }
  private popStar() {
    const { spriteStar } = this.nodes;
    tween(spriteStar, true).to(POP.seconds, scaleTo(POP.scale)).to(POP.seconds, PROP.SCALE1).start();
    sparkleAt(spriteStar);
  }

  /** Slides out, and comes back empty. */
  startAgain() {
    tween(this.nodes.nodeProgress, true)
      .to(SLIDE.seconds, { x: SLIDE.out })
      .call(() => this.empty())
      .to(SLIDE.seconds, { x: SLIDE.home })
      .start();
  }
}

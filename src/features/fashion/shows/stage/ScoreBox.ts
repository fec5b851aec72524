import { numberTo, OPTION, tween } from '../../../../core/motion/tween';
import type { Label, Sprite } from '../../../../platform';
import type { UIBarMask } from '../../../../ui/components/UIBarMask';

/** How far the mark moves along the gauge. */
const TRAVEL = 259;
const COUNTS = 1;
const MOVES = 0.3;

interface Parts {
  readonly box: Sprite;
  readonly score: Label;
  readonly gauge: UIBarMask;
  readonly mark: Sprite;
  readonly factor: Label;
}

/** The box at the edge of the screen with the score of one side, and the factor that it has reached. */
export class ScoreBox {
  private shown = 0;
  private readonly home: number;
  private readonly top: number;

  /** `away` is how far it rests beyond the edge before it comes in. */
  constructor(
    private readonly parts: Parts,
    away: number,
  ) {
    const { box, score, gauge, mark } = parts;
    this.home = box.x;
    this.top = mark.y;
    box.x += away;
    score.text = '0';
    gauge.style = 'vertical';
    gauge.progress = 0;
  }
  slideIn(delay: number) {
    tween(this.parts.box).delay(delay).to(MOVES, { x: this.home }, OPTION.BACK_OUT).start();
  }

  /** The score counts up from what showed before. */
  showScore(score: number) {
    const label = this.parts.score;
    tween(label, true)
      .then(numberTo(COUNTS, this.shown, score, (value) => `${Math.floor(value)}`))
      .start();
    this.shown = score;
  }
  /** Shows a factor from 1 to `highest`. */
  showFactor(factor: number, highest: number) {
    const { factor: label, gauge, mark } = this.parts;
    const share = factor / highest;
    label.text = `*${factor}`;
    gauge.progressTo(share, null, MOVES);
    tween(mark, true)
      .to(MOVES, { y: this.top + (1 - share) * TRAVEL })
      .start();
  }
}

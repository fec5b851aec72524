import { numberTo, OPTION, tween } from '../../../../core/motion/tween';
import type { Label, Sprite } from '../../../../platform';
import type { FieldsOf } from '../../../../ui/base/withNodes';
import type { UIBarMask } from '../../../../ui/components/UIBarMask';

/** How far the number moves along the gauge. */
const TRAVEL = 259;
const COUNTS = 1;
const MOVES = 0.3;
/** How far outside the screen a box waits before it slides in. */
const ASIDE = 200;

/** The nodes of the two boxes: the player's at the left edge, her opponent's at the right. */
export const SCORE_NODES = {
  cc_boxMyScore: 'Sprite',
  cc_labelMyScore: 'Label',
  cc_barMaskMyScore: 'UIBarMask',
  cc_boxEnemyScore: 'Sprite',
  cc_labelEnemyScore: 'Label',
  cc_barMaskEnemyScore: 'UIBarMask',
} as const;
/** The numbers that move along the gauges, in shows that have them. */
export const SCORE_MARK_NODES = {
  cc_spriteMyScoreTip: 'Sprite',
  cc_labelMyRightNum: 'Label',
  cc_spriteEnemyScoreTip: 'Sprite',
  cc_labelEnemyRightNum: 'Label',
} as const;
type ScoreNodes = FieldsOf<typeof SCORE_NODES> & Partial<FieldsOf<typeof SCORE_MARK_NODES>>;

interface Parts {
  readonly box: Sprite;
  readonly score: Label;
  readonly gauge: UIBarMask;
  /** Moves along the gauge with a number: a factor, or how many answers were right. */
  readonly mark: Sprite | undefined;
  readonly factor: Label | undefined;
}

/** The box at the edge of the screen with the score of one side. It has a gauge, along which a number can move. */
export class ScoreBox {
  private shown = 0;
  private readonly home: number;
  private readonly top: number;

  /** `away` is how far outside the screen the box waits before it slides in. */
  constructor(
    private readonly parts: Parts,
    private readonly away: number,
  ) {
    const { box, gauge, mark } = parts;
    this.home = box.x;
    this.top = mark?.y ?? 0;
    box.x += away;
    gauge.style = 'vertical';
    gauge.progress = 0;
  }
  slideIn(delay: number) {
    tween(this.parts.box).delay(delay).to(MOVES, { x: this.home }, OPTION.BACK_OUT).start();
  }
  slideOut() {
    tween(this.parts.box)
      .to(MOVES, { x: this.home + this.away })
      .start();
  }

  /** The score counts up from the old value. */
  showScore(score: number) {
    const label = this.parts.score;
    tween(label, true)
      .then(numberTo(COUNTS, this.shown, score))
      .start();
    this.shown = score;
  }
  /** Fills the gauge while the score counts up. */
  fill(share: number) {
    this.parts.gauge.progressTo(share, null, COUNTS);
  }
  /** Shows a factor, at most `highest`. */
  showFactor(wanted: number, highest: number) {
    const { factor: label, gauge, mark } = this.parts;
    const factor = Math.min(wanted, highest);
    const share = factor / highest;
    if (label) label.text = `*${factor}`;
    gauge.progressTo(share, null, MOVES);
    if (!mark) return;
    tween(mark, true)
      .to(MOVES, { y: this.top + (1 - share) * TRAVEL })
      .start();
  }
}

export function scoreBoxes(nodes: ScoreNodes): { mine: ScoreBox; hers: ScoreBox } {
  return {
    mine: new ScoreBox(
      {
        box: nodes.boxMyScore,
        score: nodes.labelMyScore,
        gauge: nodes.barMaskMyScore,
        mark: nodes.spriteMyScoreTip,
        factor: nodes.labelMyRightNum,
      },
      -ASIDE,
    ),
    hers: new ScoreBox(
      {
        box: nodes.boxEnemyScore,
        score: nodes.labelEnemyScore,
        gauge: nodes.barMaskEnemyScore,
        mark: nodes.spriteEnemyScoreTip,
        factor: nodes.labelEnemyRightNum,
      },
      ASIDE,
    ),
  };
}

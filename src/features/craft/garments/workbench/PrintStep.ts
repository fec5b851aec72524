/*
 * Runs the printing step, in which a roller puts a chosen pattern on the garment. Entering swaps
 * the bench's buttons for the list of prints, and leaving undoes that and brings the stand home. A
 * chosen row's texture goes on the roller's material, and the finger's way up or down then scrolls
 * it there, while the same texture is rolled onto the garment through the bench's painting.
 */
import { type Texture, Vector4, type XY } from '../../../../platform';
import type { CartoonMaterial } from '../../../../render/materials/CartoonMaterial';
import { PaintBrush } from '../../../../render/paint/PaintBrush';
import { clothOf } from '../../../../render/paint/paintedCloth';
import type { PaintPrintRow } from '../../../../tables/make-clothes';
import { CustomDIYPartPrint } from './CustomDIYPartPrint';
import { PaintStep } from './PaintStep';
import type { PanelDIYOperationMain } from './PanelDIYOperationMain';
import { HOME } from './Stand';
import type { ToolInHand } from './ToolInHand';
import { STEP } from './wishes';

/** The roll under the print: a plain colour. */
const ROLL_COLOR = new Vector4(1, 201 / 255, 224 / 255, 1);
/** How far the roll turns for each pixel of the finger's way, as a share of the print. */
const ROLL_SPEED = 1 / 400;

/** A roller prints a pattern on the garment. */
export class PrintStep extends PaintStep<PaintPrintRow> {
  /** The material that shows the print on the roller. */
  private roll: CartoonMaterial | null = null;
  private lastY = 0;
  protected readonly sound = 'fx_brush';

  constructor(bench: PanelDIYOperationMain) {
    super(bench, bench.prints, STEP.print);
  }

  enter() {
    const { bench } = this;
    bench.showWish('print');
    for (const slide of ['next', 'hard', 'soft'] as const) bench.slides[slide].slideOut();
    bench.slides.prints.slideIn();
    this.openList(bench.listPrints, () => new CustomDIYPartPrint((row) => this.choose(row)), bench.wishes.print);
  }
  leave() {
    const { bench } = this;
    // This comes before refreshGou, which crosses out an unmet wish only when its list is marked
    // as out.
    this.choices.isOut = true;
    bench.refreshGou();
    bench.slides.prints.slideOut();
    bench.slides.next.slideOut();
    bench.leaveTool();
    this.roll = null;
    bench.stand?.moveTo(HOME, 0.3);
  }

  protected override takeTool() {
    return this.bench.takeTool('guntong');
  }
  protected override fillTool(tool: ToolInHand, _row: Readonly<PaintPrintRow>, paint: Texture) {
    const [roll] = clothOf(tool.model.sharedMaterials, 'sz_st');
    if (!roll) return;
    // Only a new material gets the base colour and the starting offset. Another print on the same
    // roller swaps just the texture, so the roll keeps its turn.
    if (this.roll !== roll) {
      this.roll = roll;
      roll.paintLayer1Texture = PaintBrush.createPureColorTexture(ROLL_COLOR);
      roll.paintLayer2TilingOffset = new Vector4(1, 1, 0, 1);
    }
    // The offset grows past the edge of the texture as the roll turns, so the print has to repeat.
    paint.wrapModeU = paint.wrapModeV = 'repeat';
    roll.paintLayer2Texture = paint;
  }
  protected override beginPaint() {
    this.bench.painting?.takePrint();
  }
  protected override onPress({ finger }: ToolInHand) {
    // Without this, the first move would also count the way from where the last stroke ended.
    this.lastY = finger.y;
  }
  protected override onMove({ finger }: ToolInHand) {
    // A finger that moves 100 pixels down the stage adds 100 / 400 = 0.25, a quarter of the print.
    if (this.roll) this.roll.paintLayer2TilingOffset.w += (finger.y - this.lastY) * ROLL_SPEED;
    this.lastY = finger.y;
  }
  protected override paint(uv: XY, row: Readonly<PaintPrintRow>, paint: Texture) {
    this.bench.painting?.roll(uv, row, paint);
  }
}

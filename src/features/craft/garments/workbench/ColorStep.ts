import type { Done } from '../../../../contracts/shared';
import { mgrRes } from '../../../../core/load/mgrRes';
import { randomOne } from '../../../../core/tools/picks';
import { EFFECT_DB_ID } from '../../../../data/constants/resourceIds';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { type Texture, Vector4, type XY } from '../../../../platform';
import { clothOf } from '../../../../render/paint/paintedCloth';
import { mgrGuide } from '../../../../scripts/guide/mgrGuide';
import type { PaintColorRow } from '../../../../tables/make-clothes';
import { CustomDIYPartColor } from './CustomDIYPartColor';
import { PaintStep } from './PaintStep';
import type { PanelDIYOperationMain } from './PanelDIYOperationMain';
import { HOME } from './Stand';
import type { ToolInHand } from './ToolInHand';
import { STEP } from './wishes';

/** The light on a garment when it is coloured all at once. */
export const COLORED = EFFECT_DB_ID.eff_ui_choose_sj_2;

/** Colours are sprayed on the garment, or cover it all at once. */
export class ColorStep extends PaintStep<PaintColorRow> {
  /** True while the whole garment is about to be coloured, but the picture of the colour is still loading. */
  isColoring = false;
  protected readonly sound = 'fx_spray';

  constructor(bench: PanelDIYOperationMain) {
    super(bench, bench.colors, STEP.color);
  }

  enter() {
    const { bench } = this;
    bench.showWish('color');
    bench.slides.next.slideOut();
    bench.slides.back.slideIn();
    bench.slides.colors.slideIn();
    this.openList(bench.listColors, () => new CustomDIYPartColor((row) => this.choose(row)), bench.wishes.color);
    this.refreshBrush();
  }
  leave() {
    const { bench } = this;
    this.choices.isOut = true;
    bench.refreshGou();
    for (const slide of ['colors', 'next', 'hard', 'soft'] as const) bench.slides[slide].slideOut();
    bench.leaveTool();
    bench.stand?.moveTo(HOME, 0.3);
  }

  /** Shows the two ways to colour a garment: with the spray can, which is marked, and all at once. */
  refreshBrush() {
    const { bench } = this;
    bench.slides.hard.slideIn();
    bench.slides.soft.slideIn();
    bench.buttonSoft.node.loadImage('res/ui/pnl_diy_operation_main/select.png');
  }

  // The spray can.

  protected override takeTool() {
    return this.bench.takeTool('penguan', { effectId: EFFECT_DB_ID.e_penwu });
  }
  protected override fillTool(tool: ToolInHand, { color }: Readonly<PaintColorRow>, paint: Texture) {
    for (const label of clothOf(tool.model.sharedMaterials, 'pt_c')) label.paintLayer1Texture = paint;
    const [red, green, blue] = color.map((part) => part / 255) as [number, number, number];
    tool.setEffectColor(new Vector4(red, green, blue, 1));
  }
  protected override beginPaint() {
    this.bench.painting?.takeColor();
  }
  protected override onPress(tool: ToolInHand) {
    tool.runEffect(true);
  }
  protected override paint(uv: XY, row: Readonly<PaintColorRow>, paint: Texture) {
    this.bench.painting?.spray(uv, row, paint);
    mgrGuide.sendMsgKey('DIY_OPERATION');
  }

  // All at once.

  /** Colours the whole garment with the chosen colour. */
  colorAll(done?: Done) {
    const { bench, choices } = this;
    const { selected } = choices;
    if (!selected) return mgrAlert.alertDialog('请先选择一个你喜欢的颜色哦~');
    if (this.isColoring) return;
    this.isColoring = true;
    mgrRes.loadTexture2D(selected.paint, (paint) => {
      this.isColoring = false;
      if (bench.isDisposed) return;
      if (paint) {
        bench.painting?.colorAll(selected, paint);
        bench.celebrate(COLORED);
        choices.used.push(selected.id);
        bench.nextIn();
        bench.refreshGou();
      }
      done?.();
    });
  }
  /** Colours the garment for a customer who has no wish about the colour. */
  colorByChance(done: Done) {
    this.refreshBrush();
    this.choices.open(() => false);
    this.choices.selected = randomOne(this.choices.rows);
    this.colorAll(done);
  }
}

import { Mathf } from '../../../../core/tools/Mathf';
import { EFFECT_DB_ID } from '../../../../data/constants/resourceIds';
import { mgrGuide } from '../../../../scripts/guide/mgrGuide';
import type { PanelDIYOperationMain } from './PanelDIYOperationMain';
import type { ToolInHand, Use } from './ToolInHand';
import { STEP } from './wishes';

/** How many degrees the scissors lean towards the garment. */
const LEAN = -45;

/** Scissors cut a pattern into the garment: the one that the customer wants, or any. */
export class CutStep {
  /** Each frame cuts the next layer of cloth. */
  private layer = 0;

  constructor(private readonly bench: PanelDIYOperationMain) {}

  enter() {
    const { bench } = this;
    const { cutTextures = [], cutIcons = [] } = bench.models.selected ?? {};
    const index = this.choosePattern(cutTextures.length);
    const pattern = cutTextures[index];
    if (!pattern) return bench.goNext(STEP.color);
    if (cutIcons[index]) bench.spritePart.loadImage(cutIcons[index]);
    bench.nextIn();
    bench.painting?.beginCut(pattern, () => {
      if (!bench.isWorkingAt(STEP.cut) || bench.isColoring) return;
      const tool = bench.takeTool('jiandao', { lean: LEAN, effectId: EFFECT_DB_ID['83_ui_loop_clothparticle_01'] });
      tool.become(this.useOf(tool));
    });
  }
  /** The index of the pattern. If there is no pattern, it is not a valid index. */
  private choosePattern(count: number): number {
    const { isOwn, style } = this.bench;
    if (isOwn) return Mathf.random(0, count - 1);
    return Number.parseInt(style?.cutTextureIdx ?? '', 10);
  }
  leave() {
    const { bench } = this;
    bench.leaveTool();
    bench.painting?.endCut();
    bench.slides.next.slideOut();
  }

  private useOf(tool: ToolInHand): Use {
    const { bench } = this;
    this.layer = 0;
    return {
      press: () => {
        bench.nextIn();
        tool.model.setSpeed(1);
        tool.model.playAnim('jiandan-jian', 0, true);
      },
      work: () => this.cut(tool),
      release: () => {
        tool.runEffect(false);
        tool.model.setSpeed(0);
      },
    };
  }
  private cut(tool: ToolInHand) {
    const { partModel, painting } = this.bench;
    const hits = partModel ? tool.hits(partModel, true) : [];
    const nearest = hits[0];
    tool.runEffect(!!nearest);
    if (!nearest) return;
    // Only layers that face the same way are cut, not the back of the garment.
    const layers = hits.filter(({ normal }) => normal.dot(nearest.normal) > 0);
    this.layer %= layers.length;
    painting?.cut(layers[this.layer]!.uv);
    tool.sound('fx_scissors');
    mgrGuide.sendMsgKey('DIY_OPERATION');
    this.layer += 1;
  }
}

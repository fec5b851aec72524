import type { SoundId } from '../../../../contracts/rows';
import { mgrRes } from '../../../../core/load/mgrRes';
import type { Texture, XY } from '../../../../platform';
import type { PaintColorRow, PaintPrintRow } from '../../../../tables/make-clothes';
import type { ReuseScrollList } from '../../../../ui/components/ReuseScrollList';
import type { Choices } from './Choices';
import type { CustomDIYPart } from './CustomDIYPart';
import type { PanelDIYOperationMain } from './PanelDIYOperationMain';
import type { ToolInHand, Use } from './ToolInHand';
import type { Step } from './wishes';

/** A step in which a tool puts paint on the garment: colours with the spray can, prints with the roller. */
export abstract class PaintStep<Row extends PaintColorRow | PaintPrintRow> {
  constructor(
    protected readonly bench: PanelDIYOperationMain,
    protected readonly choices: Choices<Row>,
    private readonly step: Step,
  ) {}

  protected abstract readonly sound: SoundId;
  protected abstract takeTool(): ToolInHand;
  /** Shows the chosen colour or print on the tool. */
  protected abstract fillTool(tool: ToolInHand, row: Readonly<Row>, paint: Texture): void;
  /** Prepares the painting for another colour or print. */
  protected abstract beginPaint(): void;
  protected abstract paint(uv: XY, row: Readonly<Row>, paint: Texture): void;
  protected onPress(_tool: ToolInHand) {}
  protected onMove(_tool: ToolInHand) {}

  /** Fills the list of the step, and chooses the first thing in it. */
  protected openList(
    list: ReuseScrollList<CustomDIYPart<Row>>,
    create: () => CustomDIYPart<Row>,
    wish: Readonly<Row> | undefined,
  ) {
    const { bench, choices } = this;
    choices.openForAds();
    choices.fill(list, create, wish);
    bench.scheduleOnce(0.02, () => {
      const { firstUnlocked } = choices;
      if (firstUnlocked && bench.isWorkingAt(this.step)) this.choose(firstUnlocked, false);
    });
    // The player has already painted in this step.
    if (choices.used.length > 0) bench.nextIn();
  }

  choose(row: Readonly<Row>, isTap = true) {
    const { bench, choices } = this;
    if (row.id === choices.selected?.id || bench.isColoring || !bench.mayTake(choices, row, isTap)) return;
    choices.select(row);
    const tool = bench.tool ?? this.takeTool();
    tool.become(null);
    this.beginPaint();
    mgrRes.loadTexture2D(row.paint, (paint) => {
      // The player may have chosen another one meanwhile, or gone on.
      if (!paint || choices.selected !== row || !bench.isWorkingAt(this.step)) return;
      tool.model.callIfLoaded(() => this.fillTool(tool, row, paint));
      tool.become(this.useOf(tool, row, paint));
    });
  }
  private useOf(tool: ToolInHand, row: Readonly<Row>, paint: Texture): Use {
    const { bench, choices } = this;
    return {
      press: () => {
        this.onPress(tool);
        choices.used.push(row.id);
        bench.nextIn();
        bench.refreshGou();
      },
      work: () => {
        this.onMove(tool);
        bench.stand?.liftUnder(tool.finger);
        const hit = bench.partModel && tool.hits(bench.partModel)[0];
        if (hit) {
          this.paint(hit.uv, row, paint);
          tool.sound(this.sound);
        }
        bench.stand?.turnUnder(tool.finger);
      },
      release: () => tool.runEffect(false),
    };
  }
}

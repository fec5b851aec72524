import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { PanelBase } from '../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { fadeInEntry, playUiBackOutFrom } from '../../../ui/effects/entrances';
import { PaintedWay } from './PaintedWay';
import type { StageRow } from './StageRow';
import { WAY, type WayName } from './way';

/** Seconds until the entrance starts, and for how long the path scrolls to the player's stage. */
const ENTRANCE = 0.6;
const GLIDE = { entrance: 2, refresh: 0.3 };

const NODES = { cc_scrollView: listOf<StageRow>(), cc_buttonClose: 'UIButton' } as const;

/** A path of stages that climbs up a painted background, with the first stage at the bottom. */
export abstract class StagePath<Row extends StageRow> extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  /** The stages from the top of the list to the bottom. */
  private reverseStageIds: readonly number[] = [];
  private way!: PaintedWay;

  /** The next stage to play; undefined when all are passed. */
  protected abstract currentStage(): number | undefined;
  protected abstract makeRow(): Row;
  protected abstract fillRow(row: Row, stageId: number): void;

  protected initList() {
    const list = this.scrollView;
    Object.assign(list, { itemWidth: list.width, itemHeight: WAY.row, itemAnchorX: 0.5 });
    this.way = new PaintedWay(list);
    list.onItemCreate = () => fadeInEntry(this.makeRow());
    list.onItemChange = (row, index) => this.fillRow(row as Row, this.reverseStageIds[index]!);
    list.onItemScroll = () => this.way.refresh();
  }
  /** Fills the path. The player's stage becomes the first visible row. */
  protected showStages(stageIds: readonly number[], way: WayName) {
    this.reverseStageIds = stageIds.toReversed();
    this.scrollView.updateList(stageIds.length, this.currentIndex);
    this.way.show(way);
  }
  private get currentIndex() {
    return Math.max(0, this.reverseStageIds.indexOf(this.currentStage() ?? 0));
  }

  /** The back button slides in, and the path scrolls until the player's stage is in the middle. */
  protected playEntrance() {
    playUiBackOutFrom(this.buttonClose.node, -300, 0, ENTRANCE);
    this.scheduleOnce(ENTRANCE, () => this.scrollToStage(GLIDE.entrance));
  }
  /** Refreshes the rows without moving them, then scrolls to the player's stage. */
  protected refreshRows() {
    this.scrollView.updateItems();
    this.scrollToStage(GLIDE.refresh);
  }
  private scrollToStage(seconds: number) {
    this.scrollView.centerTo(this.currentIndex, seconds);
  }
}

import type { Done } from '../../../contracts/shared';
import { Mathf } from '../../../core/tools/Mathf';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { collected } from '../list/progress';
import { mgrSuit } from '../mgrSuit';
import { SuitItem } from './SuitItem';

export const SUIT_GROUP = 'res/prefab/SuitGroup.json';

const COLUMNS = 3;
/** Where the middle suit of the first row stands, and how far the others are from it. */
const PLACE = { x: 260, y: 355, right: 120, down: 255 };
/** Where each page's picture leaves room for its title. */
const TITLE_Y = [95, 108, 76, 96, 96];

const NODES = {
  cc_background: 'Image',
  cc_title: 'Image',
  cc_percentBar: 'UIBarMask',
  cc_percentLabel: 'Label',
} as const;

/** A page of the album: the suits of one group, and how many of their parts the player has. */
export class SuitGroup extends withNodes(ViewBase<void>, NODES) {
  override resourceName = SUIT_GROUP;

  private group = 0;
  private readonly cells: SuitItem[] = [];

  constructor(private readonly leave: Done) {
    super();
    this.create();
  }

  setSuits(group: number) {
    this.group = group;
    this.callIfLoaded(() => this.showSuits());
  }
  private showSuits() {
    const { group, cells } = this;
    this.background.skin = `res/ui/pnl_suit/bg${group}.png`;
    this.title.skin = `res/ui/pnl_suit/text${group}.png`;
    this.title.y = TITLE_Y[group] ?? 0;
    const suitIds = mgrSuit.getAllSuits(group);
    while (cells.length < suitIds.length) cells.push(this.addCell(cells.length));
    for (const [index, cell] of cells.entries()) {
      const suitId = suitIds[index];
      cell.visible = suitId !== undefined;
      if (suitId) cell.setSuitId(suitId);
    }
    this.showPercent();
  }
  private addCell(index: number) {
    const cell = this.resNode.addChild(new SuitItem(this.leave));
    cell.pos(PLACE.x + PLACE.right * ((index % COLUMNS) - 1), PLACE.y + PLACE.down * Math.floor(index / COLUMNS));
    return cell;
  }

  refresh() {
    this.callIfLoaded(() => {
      for (const cell of this.cells) if (cell.visible) cell.refresh();
      this.showPercent();
    });
  }
  private showPercent() {
    const [owned, all] = collected(mgrSuit.getAllSuits(this.group));
    const share = all > 0 ? owned / all : 0;
    this.percentBar.progress = share;
    this.percentLabel.text = `${Mathf.round(share * 100)}%`;
  }
}

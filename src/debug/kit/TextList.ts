import { Sprite } from '../../platform';
import { ReuseScrollList } from '../../ui/components/ReuseScrollList';
import { scroll_item } from './scroll_item';

/** A row without a colour is white. */
export interface TextRow {
  readonly name: string;
  readonly color?: string;
}

interface Look {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
  readonly rowHeight: number;
  /** How many rows are next to each other. */
  readonly eachCount?: number;
  readonly rowWidth?: number;
  readonly fontSize?: number;
}

const WHITE = '#ffffff';

export const rowOf = (row: string | TextRow): TextRow => (typeof row === 'string' ? { name: row } : row);

/** A scrolling list of texts; a tap chooses one. It can show thousands of rows. */
export class TextList {
  private readonly list: ReuseScrollList<scroll_item>;
  private rows: readonly TextRow[] = [];

  constructor(parent: Sprite, look: Look, choose: (index: number) => void) {
    const { x, y, width, height, rowHeight, eachCount = 1, rowWidth = Math.floor(width / eachCount), fontSize } = look;
    const area = parent.addChild(Object.assign(new Sprite(), { x, y, width, height }));
    area.addChild(Object.assign(new Sprite(), { width, height }));
    this.list = area.addComponent(ReuseScrollList<scroll_item>);
    Object.assign(this.list, { itemWidth: rowWidth, itemHeight: rowHeight, eachCount });
    this.list.onItemCreate = () => new scroll_item(rowWidth, rowHeight, choose, fontSize);
    this.list.onItemChange = (item, index) => {
      const { name, color = WHITE } = this.rows[index]!;
      item.setData(name, index, color);
    };
  }

  /** Shows these rows from the first one. With `stays` the list keeps its scroll position. */
  setRows(rows: readonly (string | TextRow)[], stays = false) {
    this.rows = rows.map(rowOf);
    this.list.updateList(rows.length, stays ? undefined : 0);
  }
}

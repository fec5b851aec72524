import { utf8Len } from '../../core/tools/texts';
import { type Label, Sprite } from '../../platform';
import { ViewBase } from '../../ui/base/ViewBase';
import { addScrollViewClick } from '../../ui/helper/taps';
import { create_label } from './widgets';

/** The approximate width of a letter, as a fraction of its height. */
const LETTER = 0.58;

/** A row of a list that is built in code. */
export class scroll_item extends ViewBase<void> {
  override resourceName = 'scroll_item';
  idx = 0;
  private readonly label: Label;

  constructor(
    private readonly rowWidth: number,
    rowHeight: number,
    click: (index: number, row: scroll_item) => void,
    private readonly fontSize = 24,
  ) {
    super();
    const row = Object.assign(new Sprite(), { width: rowWidth, height: rowHeight });
    row.graphics.drawRect(1, 1, rowWidth - 2, rowHeight - 2, '#141020e6');
    this.label = row.addChild(create_label(4, 0, rowWidth - 8, fontSize));
    Object.assign(this.label, { height: rowHeight, align: 'center', valign: 'middle' });
    addScrollViewClick(row, () => click(this.idx, this));
    this.createFromNode(row);
  }

  /** Without a colour the row keeps its current one. Tests find the row by its text. */
  setData(text: string, index: number, color?: string) {
    this.idx = index;
    this.setName(text);
    // A text that needs two lines gets smaller letters.
    const isLong = utf8Len(text) * this.fontSize * LETTER > this.rowWidth - 8;
    this.label.fontSize = isLong ? this.fontSize * 0.8 : this.fontSize;
    this.label.text = text;
    if (color) this.label.color = color;
  }
}

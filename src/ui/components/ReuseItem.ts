import { fillAnew, type Sprite } from '../../platform';
import type { ListItem, ReuseScrollList } from './ReuseScrollList';

/** A slot of a recycling list. It holds one item, and remembers what the item should show until it has been created. */
export class ReuseItem<Item extends ListItem> {
  item: Item | undefined;
  private isDisposed = false;
  private index = -1;
  private place = { x: 0, y: 0 };
  private visible = true;

  constructor(
    private readonly scrollor: ReuseScrollList<Item>,
    private readonly parent: Sprite,
    /** Frames to wait before the item is created. */
    private deltaFrame: number,
  ) {}

  /** Whether the item has been created and, if it has a file, has loaded. */
  get isLoaded() {
    return this.item !== undefined && this.item.isLoaded !== false;
  }

  tryCreate() {
    if (this.isDisposed || this.item) return;
    if (this.deltaFrame > 0) {
      this.deltaFrame -= 1;
      return;
    }
    const item = this.scrollor.onItemCreate();
    this.item = item;
    item.tryCreate?.();
    item.setParent(this.parent);
    item.setPosition(this.place.x, this.place.y);
    item.enable = this.visible;
    if (this.index >= 0) this.scrollor.onItemChange(item, this.index);
  }

  /** Shows this row. An item that already shows it is filled again only with `force`. */
  tryChange(index: number, force: boolean) {
    if (index === this.index && !force) return;
    this.index = index;
    const { item } = this;
    if (item) fillAnew(() => this.scrollor.onItemChange(item, index));
  }

  setPosition(x: number, y: number) {
    this.place = { x, y };
    this.item?.setPosition(x, y);
  }
  show() {
    this.setVisible(true);
  }
  hide() {
    this.setVisible(false);
  }
  private setVisible(visible: boolean) {
    this.visible = visible;
    if (this.item) this.item.enable = visible;
  }

  tryClear() {
    this.isDisposed = true;
    const { item } = this;
    this.item = undefined;
    if (item) this.scrollor.onItemClear(item);
  }
}

import type { Done } from '../../contracts/shared';
import { Logger } from '../../core/Logger';
import { Mathf } from '../../core/tools/Mathf';
import { Sprite, timer, type XY } from '../../platform';
import { LoadingWords } from './LoadingWords';
import { ReuseItem } from './ReuseItem';
import { Ring } from './Ring';
import { ScrollView } from './ScrollView';

/** An item that a list shows. Every view fits this type. */
export interface ListItem {
  setParent(parent: Sprite): void;
  setPosition(x: number, y: number): void;
  setSize?(width: number, height: number): void;
  enable?: boolean;
  /** Items that load a file return false here until it has loaded. */
  readonly isLoaded?: boolean;
  dispose(): void;
  /** Loads the item's file, if that has not happened yet. The list calls it. */
  tryCreate?(): void;
}

const nothing = () => {};

/** After this many milliseconds, an empty window says that its items are loading. */
const PATIENCE = 500;

/**
 * Shows any number of rows with only as many items as fit into its window, plus one row: items that scroll out at one
 * end come in again at the other, filled for another row.
 */
export class ReuseScrollList<Item extends ListItem = ListItem> extends ScrollView {
  // View files and code set the following fields.
  /** How many items are side by side. */
  eachCount = 1;
  itemWidth = 100;
  itemHeight = 100;
  /** The place of the item's origin in its cell: 0.5 if the origin is its middle. */
  itemAnchorX = 0;
  itemAnchorY = 0;
  /** Frames to wait before each group of items is created. With 0 all are created at once. */
  itemCreateDeltaFrame = 0;
  itemCreatePerCount = 1;
  /** The picture for the lines between rows, in vertical lists. */
  sectionRes = '';
  /** The width of those lines; 0 keeps the picture's own. */
  sectionSize = 0;
  sectionSpace = 100;
  sectionOffsetX = 0;
  sectionOffsetY = 0;

  /** These two must be set before the first `updateList`. `onItemChange` must set everything that the item shows. */
  onItemCreate!: () => Item;
  onItemChange!: (item: Item, index: number) => void;
  /** Runs when the list releases an item. By default it disposes of the item. */
  onItemClear: (item: Item) => void = (item) => item.dispose();
  onItemScroll: Done = nothing;
  /** Runs once, when all items have loaded. */
  onItemCreateComplete: Done = nothing;

  private items: Ring<ReuseItem<Item>> | null = null;
  private sections: Ring<Sprite> | null = null;
  private isCreating = false;
  private totalCount = 0;
  private waitSign: LoadingWords | null = null;

  /** @public For a list that turns with the screen. */
  setVerticle(vertical: boolean) {
    this.vertical = vertical;
    this.horizontal = !vertical;
  }

  /**
   * Sets the number of rows and which one comes first; omitted values stay as before. `refresh` also fills items that
   * show the same row as before. If `scroll` is false, `first` is ignored.
   */
  updateList(count?: number | null, first?: number | null, seconds = 0, refresh = true, scroll = true) {
    if (this.isSpread) this.spread(Math.ceil((count ?? this.totalCount) / this.eachCount) * this.itemWidth);
    if (!this.items) this.init();
    const wasMoving = this.isAutoScrolling;
    this.stopAutoScroll();
    this.totalCount = count ?? this.totalCount;
    this.updateSize();
    // The list may have been springing back from beyond an edge.
    if (wasMoving) this.calculateBoundary();
    if (scroll && typeof first === 'number') this.scrollToIndex(Math.min(first, this.totalCount - 1), seconds);
    else this._onScrolling();
    this.updateItems(refresh);
  }
  updateItems(force = true) {
    const { items } = this;
    if (items) for (const index of items.numbers) this.fill(items.at(index)!, index, force);
  }
  /** Fills the item that shows this row, if there is one. @public For a change of one row. */
  updateItem(index: number) {
    const { items } = this;
    if (items?.numbers.includes(index) && index < this.totalCount) this.fill(items.at(index)!, index, true);
  }

  private get rowsInWindow() {
    return this.vertical ? this.height / this.itemHeight : this.width / this.itemWidth;
  }
  /** Scrolls a row to the middle of the window. */
  centerTo(index = 0, seconds = 0) {
    if (this.isCreating) Logger.warn('如果有异步创建动画，这个方法可能会造成动画异常.');
    this.scrollToIndex(index - (this.rowsInWindow - 1) / 2, seconds);
  }
  private scrollToIndex(index: number, seconds: number) {
    const share = this.getPercent(index);
    if (this.vertical) this.scrollToPercentVertical(share, seconds);
    else this.scrollToPercentHorizontal(share, seconds);
    if (seconds > 0) this.recycle();
    else this._onScrolling();
  }
  /** How far the list is scrolled when this row is first, from 0 to 1. */
  getPercent(index: number) {
    const range = this.vertical ? this.content.height - this.height : this.content.width - this.width;
    const itemSize = this.vertical ? this.itemHeight : this.itemWidth;
    return range <= 0 ? 0 : Mathf.clamp01((Math.floor(index / this.eachCount) * itemSize) / range);
  }

  /** The item that shows this row, or that will show it when it comes into view. */
  getItem(index: number): Item | undefined {
    const { items } = this;
    if (!items || index < items.first || index >= this.totalCount) return;
    return items.at(index)?.item;
  }
  /** @public For code that asks how many rows there are. */
  getItemCount() {
    return this.totalCount;
  }
  /** Visits all items in no particular order, until the visitor returns true. */
  foreachItems(visit: (item: Item | undefined) => boolean | void) {
    this.items?.things.some(({ item }) => visit(item) === true);
  }
  /**
   * Visits the items from the first visible row on, until one has not been created yet or the visitor returns true.
   * @public For entries that appear one after the other.
   */
  foreachItemsByOrder(visit: (item: Item) => boolean | void) {
    const { items } = this;
    items?.numbers.some((index) => {
      const item = index < this.totalCount ? items.at(index)?.item : undefined;
      return !item || visit(item) === true;
    });
  }

  /** Releases all items, as the list does automatically when its node is destroyed. The list cannot be filled again. */
  clearAllItems() {
    const things = this.items?.things ?? [];
    this.items = new Ring<ReuseItem<Item>>([], nothing);
    this.isCreating = false;
    for (const item of things) item.tryClear();
  }
  protected override onDestroy() {
    this.clearAllItems();
    super.onDestroy();
  }

  /** Sets the size of the content for all rows. */
  updateSize() {
    const across = this.eachCount;
    const along = Math.ceil(this.totalCount / this.eachCount);
    const { content } = this;
    content.width = (this.vertical ? across : along) * this.itemWidth;
    content.height = (this.vertical ? along : across) * this.itemHeight;
  }
  getItemPositionByIndex(index: number, out: XY = { x: 0, y: 0 }) {
    const across = index % this.eachCount;
    const along = Math.floor(index / this.eachCount);
    out.x = ((this.vertical ? across : along) + this.itemAnchorX) * this.itemWidth;
    out.y = ((this.vertical ? along : across) + this.itemAnchorY) * this.itemHeight;
    return out;
  }
  getSectionPositionByIndex(index: number, out: XY = { x: 0, y: 0 }) {
    out.x = this.sectionOffsetX;
    out.y = this.sectionOffsetY + index * this.sectionSpace;
    return out;
  }

  private init() {
    if (this.vertical && this.horizontal) {
      Logger.console_error('ReuseScrollList不支持同时在垂直和水平方向移动');
    } else {
      this.horizontal = !this.vertical;
    }
    if (this.vertical && this.sectionRes) this.createSections();
    const slots = Array.from({ length: (Math.ceil(this.rowsInWindow) + 1) * this.eachCount }, (_, index) => {
      const slot = new ReuseItem(this, this.content, this.itemCreateDeltaFrame);
      const { x, y } = this.getItemPositionByIndex(index);
      slot.setPosition(x, y);
      return slot;
    });
    this.items = new Ring(slots, (slot, index) => this.fill(slot, index, true));
    this.isCreating = true;
    timer.once(PATIENCE, this, this.showWait);
    if (this.itemCreateDeltaFrame === 0) for (const slot of slots) slot.tryCreate();
  }
  private createSections() {
    if (!this.sectionSpace) {
      Logger.error("ReuseScrollList init: [sectionSpace] can't be 0.");
      return;
    }
    const lines = Array.from({ length: Math.ceil(this.height / this.sectionSpace) + 1 }, (_, index) => {
      const line = this.content.addChild(new Sprite());
      line.loadImage(this.sectionRes);
      if (this.sectionSize) line.width = this.sectionSize;
      this.getSectionPositionByIndex(index, line);
      return line;
    });
    this.sections = new Ring(lines, (line, index) => {
      this.getSectionPositionByIndex(index, line);
      line.visible = index < Math.ceil(this.content.height / this.sectionSpace);
    });
  }

  private get isWaiting() {
    return this.isCreating && this.totalCount > 0 && !this.items?.things.some(({ isLoaded }) => isLoaded);
  }
  private showWait() {
    if (!this.isWaiting) return;
    this.waitSign = this.owner.addChild(new LoadingWords());
    this.waitSign.pos(this.width / 2, this.height / 2);
    this.waitSign.play();
  }

  protected override onUpdate() {
    super.onUpdate();
    if (this.items && this.isCreating) this.createItems(this.items.things);
    if (!this.waitSign || this.isWaiting) return;
    this.waitSign.destroy();
    this.waitSign = null;
  }
  /** Creates the items group by group. The next group waits until this one has loaded. */
  private createItems(slots: readonly ReuseItem<Item>[]) {
    const perGroup = Math.max(1, this.itemCreatePerCount);
    const firstMissing = slots.findIndex((slot) => !slot.isLoaded);
    if (firstMissing >= 0) {
      const start = firstMissing - (firstMissing % perGroup);
      for (const slot of slots.slice(start, start + perGroup)) slot.tryCreate();
    }
    this._onScrolling();
    if (firstMissing >= 0) return;
    this.isCreating = false;
    this.onItemCreateComplete();
  }

  override _onScrolling() {
    if (!this.items) return;
    this.recycle();
    this.onItemScroll();
  }
  private recycle() {
    const { x, y } = this.content;
    this.items?.follow(this.vertical ? -y / this.itemHeight : -x / this.itemWidth, this.eachCount);
    this.sections?.follow((-y - this.sectionOffsetY) / this.sectionSpace);
  }

  private fill(slot: ReuseItem<Item>, index: number, force: boolean) {
    if (index >= this.totalCount) {
      slot.hide();
      return;
    }
    const { x, y } = this.getItemPositionByIndex(index);
    slot.setPosition(x, y);
    slot.show();
    slot.tryChange(index, force);
  }
}

import type { Sprite } from '../../../../platform';
import type { ViewBase } from '../../../../ui/base/ViewBase';
import { fadeInEntry } from '../../../../ui/effects/entrances';
import { RoleHouseStageChapterNameItem } from './RoleHouseStageChapterNameItem';

/** Seconds between two entries. */
const STEP = 0.05;

/** Fills a list with different kinds of entries, which appear one after the other and end with their screen. */
export class FadingEntries {
  private count = 0;
  constructor(
    private readonly screen: ViewBase,
    private readonly holder: Sprite,
  ) {}

  /** Adds the name of a chapter, in the middle of the list. */
  addHead(chapterName: string, y: number) {
    const head = this.add(new RoleHouseStageChapterNameItem({ chapterName }), 0, y);
    head.callIfLoaded(() => {
      head.node.width = this.holder.width;
    });
  }

  add<Item extends ViewBase>(item: Item, x: number, y: number): Item {
    fadeInEntry(item, this.count * STEP);
    this.count += 1;
    this.screen.own(item);
    item.setParent(this.holder);
    item.setPosition(x, y);
    return item;
  }
}

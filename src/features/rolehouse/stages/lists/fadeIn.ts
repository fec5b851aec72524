import { PROP, tween } from '../../../../core/motion/tween';
import type { Sprite } from '../../../../platform';
import type { ViewBase } from '../../../../ui/base/ViewBase';
import { RoleHouseStageChapterNameItem } from './RoleHouseStageChapterNameItem';

const SECONDS = 0.2;
/** Seconds from one entry to the next. */
const STEP = 0.05;

/** Creates an entry of a list, which then fades in. `place` counts the entries that come one after the other. */
export function fadeIn<Item extends ViewBase>(item: Item, place = 0): Item {
  item.create();
  item.setAlpha(0);
  item.callIfLoaded(() =>
    tween(item.node)
      .delay(place * STEP)
      .to(SECONDS, PROP.ALPHA1)
      .start(),
  );
  return item;
}

/** Fills the content of a list with entries of different kinds. They come a moment after each other. */
export class FadingEntries {
  private count = 0;
  constructor(private readonly holder: Sprite) {}

  /** Adds the name of a chapter, in the middle of the list. */
  addHead(chapterName: string, y: number) {
    const head = this.add(new RoleHouseStageChapterNameItem({ chapterName }), 0, y);
    head.callIfLoaded(() => {
      head.node.width = this.holder.width;
    });
    return head;
  }

  add<Item extends ViewBase>(item: Item, x: number, y: number): Item {
    fadeIn(item, this.count);
    this.count += 1;
    item.setParent(this.holder);
    item.setPosition(x, y);
    return item;
  }
}

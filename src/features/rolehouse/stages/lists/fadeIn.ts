import { PROP, tween } from '../../../../core/motion/tween';
import type { Sprite } from '../../../../platform';
import type { ViewBase } from '../../../../ui/base/ViewBase';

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

/** Puts entries into a node, at places of their own, each a moment after the other. */
export class FadingEntries {
  private count = 0;
  constructor(private readonly holder: Sprite) {}

  add<Item extends ViewBase>(item: Item, x: number, y: number): Item {
    fadeIn(item, this.count);
    this.count += 1;
    item.setParent(this.holder);
    item.setPosition(x, y);
    return item;
  }
}

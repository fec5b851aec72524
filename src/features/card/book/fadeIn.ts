import { tween } from '../../../core/motion/tween';
import type { ViewBase } from '../../../ui/base/ViewBase';

const SECONDS = 0.2;

/** Begins to load an entry of a list, which then fades in. */
export function fadeIn<Item extends ViewBase>(item: Item, context: Item['context']): Item {
  item.context = context;
  item.setAlpha(0);
  item.create();
  item.callIfLoaded(() => tween(item.resNode).to(SECONDS, { alpha: 1 }).start());
  return item;
}

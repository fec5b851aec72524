import type { Picture } from '../../../../tables/types';
import { ViewBase } from '../../../../ui/base/ViewBase';
import { withNodes } from '../../../../ui/base/withNodes';

const NODES = { cc_icon: 'Sprite' } as const;

/** One of the things to be counted in a sum. */
export class ClassStageMathIconItem extends withNodes(ViewBase<{ iconUrl: Picture }>, NODES) {
  override onCreateComplete() {
    this.icon.loadImage(this.context.iconUrl);
  }
}

import type { Done } from '../../../contracts/shared';
import type { Label, Sprite } from '../../../platform';
import type { ViewBase } from '../../../ui/base/ViewBase';
import { playScaleOnce } from '../../../ui/effects/entrances';

const FROM = 3;

/** Counts 3, 2, 1 before a run. `node` holds the label, and pops up with each number. */
export function countDown(panel: ViewBase, node: Sprite, label: Label, done: Done) {
  const count = (left: number) => {
    label.text = left ? `${left}` : '';
    if (!left) return done();
    node.visible = true;
    playScaleOnce(node);
    panel.scheduleOnce(1, () => count(left - 1));
  };
  count(FROM);
}

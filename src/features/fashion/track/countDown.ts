import type { Done } from '../../../contracts/shared';
import { OPTION, PROP, tween } from '../../../core/motion/tween';
import type { Label, Sprite } from '../../../platform';
import type { ViewBase } from '../../../ui/base/ViewBase';

const FROM = 3;

/** Counts 3, 2, 1 before a run. `node` holds the label, and pops up with each number. */
export function countDown(panel: ViewBase, node: Sprite, label: Label, done: Done) {
  const count = (left: number) => {
    label.text = left ? `${left}` : '';
    if (!left) return done();
    Object.assign(node, PROP.SCALE_ALPHA0, { visible: true });
    tween(node, true).to(0.2, PROP.SCALE_ALPHA1, OPTION.BACK_OUT).start();
    panel.scheduleOnce(1, () => count(left - 1));
  };
  count(FROM);
}

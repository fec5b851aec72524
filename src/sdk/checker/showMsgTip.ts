import { tween } from '../../core/motion/tween';
import { stage } from '../../platform';
import { addLabel, getRootNode } from '../screen/nodes';

/** Shows a short message that floats up, fades and disappears. */
export function showMsgTip(text: string) {
  const look = { y: stage.height / 4, width: stage.width, wordWrap: true, align: 'center', stroke: 3 } as const;
  const tip = addLabel(getRootNode(), text, look);
  tween(tip)
    .to(1, { y: tip.y - 100 })
    .to(0.5, { y: tip.y - 150, alpha: 0 })
    .call(() => tip.destroy())
    .start();
}

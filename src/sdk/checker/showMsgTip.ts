import { stage, Tween } from '../../platform';
import { addLabel, getRootNode } from '../screen/nodes';

/** Shows a short message that floats up, fades and disappears. */
export function showMsgTip(text: string) {
  const look = { y: stage.height / 4, width: stage.width, wordWrap: true, align: 'center', stroke: 3 } as const;
  const tip = addLabel(getRootNode(), text, look);
  Tween.to(tip, { y: tip.y - 100 }, 1000, 'linear', () => {
    Tween.to(tip, { y: tip.y - 50, alpha: 0 }, 500, 'linear', () => tip.destroy());
  });
}

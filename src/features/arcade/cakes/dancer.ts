import type { SpineId } from '../../../contracts/rows';
import type { Sprite } from '../../../platform';
import { SpineNode } from '../../../ui/spine/SpineNode';

/** A dancer for a dialog. She looks to the left, where the words are. */
export function showDancer(holder: Sprite, figure: SpineId, motion: string, scale: number) {
  const dancer = holder.addChild(new SpineNode(figure));
  Object.assign(dancer, { scaleX: -scale, scaleY: scale });
  dancer.play(motion);
  return dancer;
}

import { Mathf } from '../../core/tools/Mathf';
import type { PointerInput, Sprite } from '../../platform';
import { followPointer } from '../../ui/helper/followPointer';

/** Lets a finger move a knob along its bar. `moved` gets the mark there, from 0 to 100. */
export function slideMark(knob: Sprite, bar: Sprite, moved: (mark: number) => void) {
  const placeOf = ({ stageX: x, stageY: y }: PointerInput) => bar.globalToLocal({ x, y }).x;
  /** Where the finger holds the knob. */
  let hold = 0;
  followPointer(knob, {
    press: (input) => {
      hold = placeOf(input) - knob.x;
    },
    drag: (input) => {
      knob.x = Mathf.clamp(placeOf(input) - hold, 0, bar.width);
      moved(Math.ceil((knob.x / bar.width) * 100));
    },
  });
}

/** Three large digits and a word for the seconds. */
import { group, label, plate, type ViewNode } from '../../kit';

const digit = (name: string, x: number) => plate('card_pink', '0', 84, 104, { x, textName: name, fontSize: 58 });

/** It is in the middle of a dialog that is 500 wide. */
export const countdown = (y: number): ViewNode =>
  group({ x: 250, y }, [
    digit('labelHundred', -172),
    digit('labelDecade', -78),
    digit('labelUnit', 16),
    label('秒', 'name', 60, { x: 112, y: 44, height: 50, fontSize: 36 }),
  ]);

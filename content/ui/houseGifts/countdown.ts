/** Three large digits and a word for the seconds. */
import { group, label, panel, type ViewNode } from '../../kit';

const digit = (name: string, x: number) =>
  panel('card_pink', { width: 84, height: 104, x }, [
    label('0', 'name', 76, { name, x: 4, y: 14, height: 74, fontSize: 58 }),
  ]);

/** It is in the middle of a dialog that is 500 wide. */
export const countdown = (y: number): ViewNode =>
  group({ x: 250, y }, [
    digit('labelHundred', -172),
    digit('labelDecade', -78),
    digit('labelUnit', 16),
    label('秒', 'name', 60, { x: 112, y: 44, height: 50, fontSize: 36 }),
  ]);

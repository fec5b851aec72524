/** A classmate asks to sing once more. */
import { button, group, label, panel, paper, rays, ribbon } from '../../kit';

/**
 * Both facts share one height, so only x differs. A value is 130 wide from x + 60: the first ends
 * at 252, before the second caption at 266.
 */
const line = (caption: string, x: number, words: string, name?: string) => [
  label(caption, 'note', 64, { x, y: 366, height: 32, fontSize: 20, align: 'left' }),
  label(words, 'name', 130, { name, x: x + 60, y: 364, height: 36, fontSize: 23, align: 'left' }),
];

/**
 * labelName starts empty, while labeRate already has words. The student stands in the middle of
 * the panel, 205 of 410, with 18 left below her place.
 */
export default paper({ width: 510, height: 600 }, [
  ribbon('再唱一次', { y: -30, width: 310 }),
  panel('card_pink', { width: 410, height: 280, x: 50, y: 72 }, [
    rays({ x: 205, y: 140, scale: 0.55, alpha: 0.7 }),
    group({ name: 'nodeSpine', x: 205, y: 262 }),
  ]),
  ...line('姓名', 62, '', 'labelName'),
  ...line('唱歌', 266, '像嚎叫声', 'labeRate'),
  label('让我再唱一次，能震撼全场！', 'body', 410, { x: 50, y: 410, height: 40, fontSize: 24 }),
  button('算 了', { name: 'buttonCancel', tone: 'lilac', width: 190, x: 146, y: 518 }),
  button('超级演唱', { name: 'buttonSure', sign: 'video', width: 220, x: 362, y: 518 }),
]);

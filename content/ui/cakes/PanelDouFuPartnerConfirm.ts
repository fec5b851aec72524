/*
 * Offers a partner for the jumps, with a figure beside a clock, and takes the player's answer.
 */
import { button, digits, group, icon, image, label, middle, panel } from '../../kit';
import { CENTER, TALK, talk } from './scene';

/**
 * There is no close button, so the player leaves through one of the answers. The single button at
 * 250 would cover parts of the pair at 136 and 364; it is the other form of the question, without
 * a video.
 */
export default talk(
  '小伙伴来啦',
  [
    label('你愿意让我一起\n跳糕糕吗？', 'body', TALK.width, { x: TALK.x, y: 112, height: 80, fontSize: 26 }),
    panel('card', { width: TALK.width, height: 104, x: TALK.x, y: 216 }, [
      image(icon('clock'), { width: 64, height: 64, x: 52, y: 52, ...middle }),
      digits('', 'math', 120, { name: 'labelDesc', x: 90, y: 20, fontSize: 50 }),
    ]),
    group({ name: 'btns', y: 476 }, [
      button('不愿意', { name: 'buttonNo', tone: 'lilac', width: 214, x: 136 }),
      button('愿意', { name: 'buttonYes', sign: 'video', width: 214, x: 364 }),
    ]),
    button('好 的', { name: 'buttonFree', size: 'large', width: 250, ...CENTER }),
  ],
  { hasClose: false },
);

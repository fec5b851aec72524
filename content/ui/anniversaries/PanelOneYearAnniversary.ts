/** The first anniversary: the review, the presents for continued playing, and the skating game. */
import { icon, image, middle, pictureBox } from '../../kit';
import { largeFigureOf } from '../../models/wardrobe/characters';
import { doneSign, wayButton, waysDialog } from './ways';

/**
 * The note moves the cards down from 66 to 92, so the paper becomes 92 + 3 * 214 + 14 = 748 high.
 * The pictures are centred on 118, 98, where waysDialog puts the shine behind them. The presents
 * alone have a sign, which starts hidden in the place of their button.
 */
export default waysDialog(
  '周年庆',
  [
    {
      title: '周年回顾',
      line: '走一走小镇的第一年',
      picture: pictureBox(130, 130, { name: 'spriteReward', ...middle, x: 118, y: 98 }),
      ways: [wayButton({ name: 'buttonReviewGo' })],
    },
    {
      title: '在线福利',
      line: '邹凇怡在等你',
      picture: image(largeFigureOf(21), { ...middle, x: 118, y: 98, width: 126, height: 180 }),
      ways: [wayButton({ name: 'buttonGitGo', tone: 'lilac' }), doneSign('已领取')],
    },
    {
      title: '时尚滑冰',
      line: '穿上冰鞋转个圈',
      picture: image(icon('skating'), { ...middle, x: 118, y: 98, width: 140, height: 140 }),
      ways: [wayButton({ name: 'button3', tone: 'lilac' })],
    },
  ],
  '限时：2021.9.29--2021.10.17',
);

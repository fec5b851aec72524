/** The second anniversary: the review, the quests and the card game. */
import { button, icon, image, middle } from '../../kit';
import { largeFigureOf } from '../../models/wardrobe/characters';
import { doneSign, ON_CARD, waysDialog } from './ways';

export default waysDialog('两周年庆', [
  {
    title: '周年回顾',
    line: '走一走小镇的第二年',
    picture: image(icon('gift'), { name: 'spriteReward', ...middle, x: 118, y: 98, width: 130, height: 130 }),
    ways: [button('前往', { name: 'buttonReviewGo', textName: 'textReviewGo', ...ON_CARD })],
  },
  {
    title: '周年任务',
    line: '桐眸柯岑在等你',
    picture: image(largeFigureOf(29), { ...middle, x: 118, y: 98, width: 126, height: 180 }),
    ways: [button('前往', { name: 'buttonGitGo', tone: 'lilac', ...ON_CARD }), doneSign('已完成')],
  },
  {
    title: '卡牌对战',
    line: '和朋友比一比',
    picture: image(icon('battle'), { ...middle, x: 118, y: 98, width: 140, height: 140 }),
    ways: [button('前往', { name: 'button3', tone: 'lilac', ...ON_CARD })],
  },
]);

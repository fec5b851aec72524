/** The second anniversary: the review, the quests and the card game. */
import { icon, image, middle } from '../../kit';
import { largeFigureOf } from '../../models/wardrobe/characters';
import { doneSign, wayButton, waysDialog } from './ways';

/**
 * Without a note the cards start at 66, and the paper is 66 + 3 * 214 + 14 = 722 high. The order
 * of the entries also decides their frames: pink, sky, gold. The quests alone can be finished, so
 * they carry the hidden sign in the place of their button.
 */
export default waysDialog('两周年庆', [
  {
    title: '周年回顾',
    line: '走一走小镇的第二年',
    picture: image(icon('gift'), { name: 'spriteReward', ...middle, x: 118, y: 98, width: 130, height: 130 }),
    ways: [wayButton({ name: 'buttonReviewGo', textName: 'textReviewGo' })],
  },
  {
    title: '周年任务',
    line: '桐眸柯岑在等你',
    picture: image(largeFigureOf(29), { ...middle, x: 118, y: 98, width: 126, height: 180 }),
    ways: [wayButton({ name: 'buttonGitGo', tone: 'lilac' }), doneSign('已完成')],
  },
  {
    title: '卡牌对战',
    line: '和朋友比一比',
    picture: image(icon('battle'), { ...middle, x: 118, y: 98, width: 140, height: 140 }),
    ways: [wayButton({ name: 'button3', tone: 'lilac' })],
  },
]);

/** The new baby: the player decides to name it, chooses a letter and a star sign, and is thanked. */
import { button, group, label, list, middleRow, panel, paper, priced, rays, ribbon, sprite } from '../../kit';

const WIDTH = 520;
/** Below the baby, where one of four boxes is shown. */
const BOX = { y: 404 };
const CELL = 72;
const question = (words: string) => label(words, 'name', 440, { x: 40, y: -16, fontSize: 27 });
/**
 * Centres six columns: (520 - 6 * 72) / 2 = 44 on both sides. Two lines are visible, so further
 * choices are reached by scrolling.
 */
const choice = (name: string) =>
  list(name, 2 * CELL, { cell: { width: CELL, height: CELL }, columns: 6, x: (WIDTH - 6 * CELL) / 2, y: 24 });
/**
 * Below the choices, which end at y 24 + 144 = 168 in their box.
 */
const foot = { x: WIDTH / 2, y: 206 };

/**
 * The four boxes lie on the same spot and follow the steps: offer a name, choose a letter, choose
 * a star sign, give thanks. None starts hidden here, so code has to leave one visible at a time.
 * The baby stays above them throughout, with the rays centred on her card at 220, 155 and drawn
 * before her. Finishing has a priced button and a flagged one; side by side they take 206 + 20 +
 * 206 = 432, as wide as the list above. The name label is empty until code fills it.
 */
export default paper({ width: WIDTH, height: 722, close: 'buttonClose' }, [
  panel('card_pink', { width: 440, height: 310, x: 40, y: 62 }, [
    rays({ x: 220, y: 155, scale: 0.72, alpha: 0.8 }),
    sprite(208, 272, { name: 'imageRole', x: 116, y: 22 }),
  ]),
  ribbon('新的魔法玩偶', { y: -30, width: 360 }),
  group({ name: 'nodeGet', ...BOX }, [
    label('给宝宝取个名字吧！', 'body', 440, { x: 40, y: 30, height: 40 }),
    middleRow({ gap: 24, x: WIDTH / 2, y: 130 }, [
      button('重新制作', { name: 'buttonRemake', tone: 'lilac', size: 'large', width: 206 }),
      button('取名字', { name: 'buttonSelectName', size: 'large', width: 206 }),
    ]),
  ]),
  group({ name: 'nodeNameLetter', ...BOX }, [
    question('选择一个姓氏！'),
    choice('listNameLetter'),
    group(foot, [button('选好了', { name: 'buttonLetterOk', width: 210, y: 40 })]),
  ]),
  group({ name: 'nodeConstellation', ...BOX }, [
    question('选择一个星座！'),
    choice('listConstellation'),
    middleRow({ name: 'layoutBtnConstellation', gap: 20, ...foot }, [
      priced('完成制作', 150, { name: 'buttonFinishBuy', width: 206 }),
      button('完成制作', { name: 'buttonFinishAd', width: 206, flag: true }),
    ]),
  ]),
  group({ name: 'nodeOk', ...BOX }, [
    label('', 'name', 440, { name: 'labelName', x: 40, y: 4, height: 56, fontSize: 42 }),
    label('加入了有爱的大家庭！', 'body', 440, { x: 40, y: 70, height: 40 }),
    middleRow({ gap: 20, x: WIDTH / 2, y: 142 }, [
      button('去喂食', { name: 'buttonEat', tone: 'gold', size: 'large', width: 196 }),
      button('去装扮', { name: 'buttonWear', size: 'large', width: 196 }),
      button('确定', { name: 'buttonBackToCollect', size: 'large', width: 196 }),
    ]),
  ]),
]);

/** Who was chosen, and who it really was. */
import { button, image, label, middle, middleRow, panel, paper, priced, ribbon } from '../../kit';
import { CARD, child } from './pieces';

const WIDTH = 520;
const MIDDLE = WIDTH / 2;
/**
 * The middles of the two cards, 128 and 392. Frames 170 wide end at 213 and start again at 307,
 * which leaves 94 for labelTips with its 92.
 */
const SIDES = { left: 128, right: WIDTH - 128 };
/**
 * The height of the middle of both faces, and of the words and marks between them.
 */
const FACES = 222;

/**
 * Stands out 10 around a child's picture on each side, so it follows when CARD changes.
 */
const frame = (x: number) =>
  panel('card', {
    width: CARD.width + 20,
    height: CARD.height + 20,
    x: x - CARD.width / 2 - 10,
    y: FACES - CARD.height / 2 - 10,
  });
/**
 * Both marks lie on one point, over labelTips, so only one of the three should show at a time.
 */
const mark = (name: string, picture: string) =>
  image(`res/ui/clue_marks/${picture}.png`, { name, ...middle, x: MIDDLE, y: FACES });

/**
 * The unknown picture comes before spriteAnswer at the same place, so the answer covers it once it
 * has a picture. layoutBtns and buttonSure also overlap and take turns.
 */
export default paper({ width: WIDTH, height: 520, close: 'buttonClose' }, [
  ribbon('真相揭晓', { width: 320, y: -34 }),
  label('你的选择', 'name', 180, { x: SIDES.left - 90, y: 62, height: 38, fontSize: 25 }),
  label('拿钥匙的人', 'name', 180, { x: SIDES.right - 90, y: 62, height: 38, fontSize: 25 }),
  frame(SIDES.left),
  frame(SIDES.right),
  image('res/ui/clue_marks/unknown.png', { ...middle, x: SIDES.right, y: FACES }),
  child('spriteSelect', SIDES.left, FACES),
  child('spriteAnswer', SIDES.right, FACES),
  label('看你猜\n对了吗？', 'body', 92, {
    name: 'labelTips',
    x: MIDDLE - 46,
    y: FACES - 40,
    height: 80,
    fontSize: 21,
    wordWrap: true,
  }),
  mark('spriteCorrect', 'right'),
  mark('spriteWrong', 'wrong'),
  label('侦探奖励等着你！', 'note', 400, { name: 'labelTipsReward', x: MIDDLE - 200, y: 344, height: 32 }),
  middleRow({ name: 'layoutBtns', x: MIDDLE, y: 406, gap: 14 }, [
    button('放 弃', { name: 'buttonCancel', tone: 'lilac', width: 150 }),
    priced('揭晓', 100, { name: 'buttonCost', width: 160 }),
    button('免费揭晓', { name: 'buttonAdv', sign: 'video', width: 230 }),
  ]),
  button('领取奖励', { name: 'buttonSure', textName: 'labelSure', size: 'large', width: 250, x: MIDDLE, y: 440 }),
]);

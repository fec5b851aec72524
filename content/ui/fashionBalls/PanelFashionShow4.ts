/** The quiz: the round and its clock at the top, the answers below, and the number of right answers at both edges. */
import {
  backButton,
  called,
  group,
  hidden,
  image,
  label,
  panel,
  pictureBox,
  plate,
  pressable,
  ribbon,
  root,
} from '../../kit';
import { score } from '../runway/pieces';
import { titleBox } from './hosted';

const FOLDER = 'res/ui/pnl_fashion_show4';

/** Code places the answers 55 pixels apart, which is too close for a finger, so all of them are drawn larger. */
const LARGER = 1.3;
const ANSWER = { width: 304, height: 50 };
const answer = (number: number, y: number) =>
  pressable(
    panel('card_pink', { name: `buttonAnswer${number}`, ...ANSWER, y }, [
      called('labelDesc', label('', 'name', 210, { x: 47, y: 7, height: 36, fontSize: 21 })),
      called('spriteRight', hidden(image(`${FOLDER}/right.png`, { x: 262, y: 7, width: 36, height: 36 }))),
      called('spriteWrong', hidden(image(`${FOLDER}/wrong.png`, { x: 262, y: 7, width: 36, height: 36 }))),
    ]),
    1.04,
  );

const options = { caption: '默契', width: 62 };

export default root([
  // The scene comes after the first child.
  group({}),
  group({ left: 4, centerY: -84 }, [score('My', '我的', 'pink', options)]),
  group({ right: 4, centerY: -84 }, [score('Enemy', '对手', 'sky', options)]),
  group({ centerX: 0, top: 0 }, [
    ribbon('', { textName: 'labelRibbon', width: 320, y: 18 }),
    label('第1轮', 'title', 160, { name: 'labelTurn', x: -196, y: 98, height: 46, fontSize: 32 }),
    plate('pill', '倒计时：40', 206, 48, {
      name: 'nodeTime',
      x: -34,
      y: 98,
      textName: 'labelTime',
      fontSize: 24,
    }),
  ]),
  group({ centerX: 0, bottom: 0 }, [
    panel('dialog', { name: 'nodeAnswer', width: 504, height: 372, x: -252, y: -386 }, [
      label('根据角色更换的穿搭，选择最符合新穿搭的主题', 'body', 460, { x: 22, y: 18, height: 34 }),
      group(
        { x: 252, y: 26, scale: LARGER },
        [49, 104, 160, 215].map((y, i) => answer(i + 1, y)),
      ),
      pictureBox(92, 92, { name: 'spriteEnemyHead', x: 404, y: -84 }),
      plate('card', '', 216, 66, {
        name: 'nodeEnemyBubble',
        anchorX: 1,
        anchorY: 0.5,
        x: 396,
        y: -42,
        textName: 'labelEnemyBubble',
        fontSize: 24,
      }),
    ]),
  ]),
  titleBox('在下方选择最符合娃娃穿搭的主题吧~比比谁和娃娃最有默契'),
  backButton({ x: 46 }),
]);

/** The runway duel: the theme at the top, the choices below, and a score at each edge. The 3D scene is behind them. */
import {
  backButton,
  digits,
  group,
  holding,
  icon,
  image,
  middle,
  panel,
  pictureBox,
  progress,
  ribbon,
  root,
  sprite,
} from '../../kit';
import { choice, score } from './pieces';

/** The head of a judge, and the score that she holds up. */
const judge = (number: number) =>
  holding(pictureBox(124, 124, { name: `spriteJudgeHead${number}`, x: (number - 2) * 156, y: -108, ...middle }), [
    image('res/ui/pnl_fashion_show/mark.png', { x: 22, y: 92 }),
    digits('10', 'score', 80, { name: `labelJudgeScore${number}`, x: 22, y: 98, fontSize: 34 }),
  ]);

export default root([
  // The scene comes after the first child.
  group({}),
  group({ left: 8, centerY: 0 }, [score('My', '我的', 'pink')]),
  group({ right: 8, centerY: 0 }, [score('Enemy', '对手', 'sky')]),
  group({ centerX: 0, centerY: 0 }, [sprite(2, 2, { name: 'spritePosMy', x: -150, y: -40 })]),
  group({ centerX: 0, bottom: 0 }, [
    panel('dialog', { name: 'spriteChooseBox', width: 520, height: 236, x: -260, y: -252 }, [
      progress(400, 'gold', { name: 'barMaskCountDown', value: 1, x: 60, y: 12 }),
      choice(1, 93),
      choice(2, 260),
      choice(3, 427),
    ]),
    judge(1),
    judge(2),
    judge(3),
  ]),
  ribbon('参加舞会穿什么？', { textName: 'labelStageTitle', width: 420, top: 24 }),
  group({ centerX: 0, top: 50 }, [
    image(icon('star'), { name: 'imageStageSign', width: 92, height: 92, x: 210, ...middle }),
  ]),
  backButton({ x: 46 }),
]);

/** The page that leads to the normal stages and to the cases of the detectives. */
import { box, button, column, image, label, panel, pressable, root, scroll } from '../../kit';
import { head } from './selectPage';
import { board, sign } from './window';

const CARD = { width: 540, height: 386 };

interface Entry {
  readonly number: 1 | 2;
  readonly title: string;
  readonly reward: string;
  readonly picture: string;
}
const entry = ({ number, title, reward, picture }: Entry) =>
  box(CARD, [
    pressable(
      panel('card', { name: `btnIcon${number}`, ...CARD, x: CARD.width / 2, y: CARD.height / 2 }, [
        image(sign(picture), { x: 10, y: 10 }),
        label(title, 'title', 300, { x: 16, y: 238, fontSize: 44, align: 'left' }),
        button('进 入', { x: 424, y: 340, width: 190 }),
      ]),
      1.03,
    ),
    button(reward, { name: `btnReward${number}`, tone: 'gold', x: 130, y: 340, width: 220 }),
  ]);

export default root([
  board,
  // The pupils look over their desk in the room below the cards.
  image(sign('pupils'), { width: 384, height: 186, centerX: 0, bottom: -71 }),
  scroll(
    'scroll',
    CARD.width,
    880,
    column({ gap: 22 }, [
      entry({ number: 1, title: '小屋探险', reward: '奖励称号', picture: 'hall_houses' }),
      entry({ number: 2, title: '穿越谜案', reward: '奖励部件', picture: 'hall_cases' }),
    ]),
    { centerX: 0, top: 116, isSpread: true },
  ),
  ...head('仙子侦探'),
]);

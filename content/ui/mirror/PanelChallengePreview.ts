/** The two contests, one card each. */
import {
  button,
  holding,
  icon,
  image,
  label,
  middle,
  ofCard,
  panel,
  paper,
  redDot,
  ribbon,
  type ViewNode,
} from '../../kit';

const WIDTH = 520;
const CARD = { width: 228, height: 330 };

const contest = (
  x: number,
  frame: 'card_pink' | 'card_sky',
  picture: string,
  title: string,
  words: string,
  name: string,
): ViewNode =>
  panel(frame, { ...CARD, x, y: 84 }, [
    image(picture, { x: CARD.width / 2, y: 92, width: 132, height: 132, ...middle }),
    label(title, 'name', CARD.width - 20, { x: 10, y: 168 }),
    label(words, 'note', CARD.width - 36, { x: 18, y: 208, height: 30 }),
    ofCard(CARD, holding(button('前往', { name, width: 168, x: CARD.width / 2, y: 280 }), [redDot(160, 4)])),
  ]);

export default paper({ width: WIDTH, height: 450, close: 'buttonClose' }, [
  ribbon('造型大赛', { top: -26 }),
  contest(24, 'card_pink', icon('mirror'), '魔镜点赞', '给娃娃们打分', 'buttonSzz'),
  contest(WIDTH - 24 - CARD.width, 'card_sky', icon('rank'), '竞技比拼', '和对手比造型', 'buttonPvp'),
]);

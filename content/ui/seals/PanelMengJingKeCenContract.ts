import { button, label, middle } from '../../kit';
import { CONTRACT_CARD, WIDTH } from './contract';
import { page, title } from './page';

export default page({
  place: 'res/ui/seals/dreamClouds.jpg',
  titles: [title('梦境柯岑', { tone: 'lilac' })],
  hasOtherGames: false,
  cardHeight: CONTRACT_CARD,
  card: [
    label('嘘……闭上眼睛，我就从梦里来找你！', 'name', WIDTH, { x: 22, y: 20, height: 44 }),
    button('召唤柯岑', { name: 'buttonCall', size: 'large', width: 280, ...middle, x: 22 + WIDTH / 2, y: 116 }),
  ],
});

import { button, label } from '../../kit';
import { CONTRACT_CARD } from './contract';
import { card, page, title, WIDTH } from './page';

export default page({
  place: 'res/ui/seals/dreamClouds.jpg',
  titles: [title('梦境柯岑', { tone: 'lilac' })],
  hasOtherGames: false,
  cards: [
    card(CONTRACT_CARD, [
      label('嘘……闭上眼睛，我就从梦里来找你！', 'name', WIDTH, { y: 14, height: 44 }),
      button('召唤柯岑', { name: 'buttonCall', size: 'large', width: 280, x: WIDTH / 2, y: 106 }),
    ]),
  ],
});

import { feature, group, hidden } from '../../kit';
import { CONTRACT_CARD, contract, suit } from './contract';
import { card, page, title } from './page';

export default page({
  place: 'res/ui/seals/roseHall.jpg',
  scene: [group({ right: 0, centerY: -60 }, [hidden(feature('theater', '看故事', { name: 'buttonCinema', x: -58 }))])],
  titles: [title('娇薇自由啦')],
  hasOtherGames: false,
  cards: [card(CONTRACT_CARD, [contract('谢谢你打开了魔镜，我们做好朋友吧！', 'nodeContract'), suit('娇薇的套装')])],
});

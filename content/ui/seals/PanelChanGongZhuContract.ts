import { CONTRACT_CARD, contract } from './contract';
import { card, page, title } from './page';

export default page({
  place: 'res/ui/seals/bambooMoon.jpg',
  titles: [title('蝉公主')],
  hasOtherGames: false,
  // The whole card disappears when the player has the princess.
  cards: [card(CONTRACT_CARD, [contract('你追上我啦！和我一起听夏夜的歌吧！')], { name: 'nodeContract' })],
});

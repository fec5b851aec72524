import { CONTRACT_CARD, contract } from './contract';
import { page, title } from './page';

export default page({
  place: 'res/ui/seals/bambooMoon.jpg',
  titles: [title('蝉公主')],
  hasOtherGames: false,
  cardHeight: CONTRACT_CARD,
  // The whole card goes when she is the player's.
  cardName: 'nodeContract',
  card: [contract('你追上我啦！和我一起听夏夜的歌吧！', '')],
});

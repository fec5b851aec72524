import { CONTRACT_CARD, contract, suit } from './contract';
import { card, nodeCenter, page, title } from './page';

export default page({
  place: 'res/ui/seals/greenhouse.jpg',
  scene: [nodeCenter],
  titles: [title('阮绡自由啦', { name: 'spriteTitile' })],
  cards: [
    card(CONTRACT_CARD, [contract('花园里真香呀！和我一起跳舞吧！', 'nodeContract'), suit('阮绡的套装')], {
      name: 'nodeInfo',
    }),
  ],
});

import { condition, keyBar, nodeCenter, page, title } from './page';

export default page({
  place: 'res/ui/seals/iceHall.jpg',
  scene: [nodeCenter],
  titles: [title('镜中的娇薇', { tone: 'lilac' })],
  cards: [
    keyBar('lanjiaowei_key', 'sky'),
    condition({ picture: 'nails', words: '去美甲店帮忙，就能得到娇薇的钥匙！', button: 'buttonGo', go: '找钥匙' }),
  ],
});

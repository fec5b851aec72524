import { group, image, middle } from '../../kit';
import { figureOf } from '../../models/wardrobe/characters';
import { condition, keyBar, page, title } from './page';

export default page({
  place: 'res/ui/seals/greenhouse.jpg',
  scene: [
    group({ name: 'nodeTips', centerX: 0, centerY: 0 }, [
      image(figureOf(17), { ...middle, y: 22, width: 212, height: 303 }),
      image('res/ui/seals/shine.png', { ...middle, y: 16 }),
    ]),
  ],
  titles: [title('阮绡的魔镜')],
  cards: [
    keyBar('ruanxiao_key', 'mint'),
    condition({ picture: 'friends', words: '和娃娃一起玩游戏，就能得到钥匙！', button: 'buttonGo', go: '找钥匙' }),
  ],
});

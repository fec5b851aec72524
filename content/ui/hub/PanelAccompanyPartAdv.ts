import {
  button,
  hidden,
  icon,
  image,
  kit,
  label,
  middle,
  middleRow,
  panel,
  paper,
  rewardTick,
  ribbon,
} from '../../kit';
import { figureOf } from '../../models/wardrobe/characters';

const width = 500;
const height = 600;
const half = width / 2;

export default paper({ width, height, close: 'buttonCancel' }, [
  ribbon('送给你的礼物', { top: -26 }),
  image(figureOf(1), { name: 'imageRole', x: 116, y: 266, width: 260, height: 372, ...middle }),
  panel('card', { x: 214, y: 74, width: 256, height: 146 }, [
    label('谢谢你陪我玩，\n请收下我的\n礼物吧！', 'body', 224, {
      name: 'labelDesc',
      x: 16,
      y: 12,
      height: 122,
      wordWrap: true,
    }),
  ]),
  image(kit('shine'), { x: 342, y: 338, width: 230, height: 216, ...middle }),
  image(icon('gift'), { name: 'spritePart', x: 342, y: 336, width: 170, height: 170, ...middle }),
  middleRow({ gap: 16, x: half, y: height - 113 }, [
    button('收 下', { name: 'buttonAdv', sign: 'video', width: 230 }),
    hidden(button('确 定', { name: 'buttonSure', width: 180 })),
  ]),
  rewardTick(342, height - 176),
]);

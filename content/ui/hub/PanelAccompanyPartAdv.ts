import { button, hidden, icon, image, kit, middle, middleRow, paper, plate, rewardTick, ribbon } from '../../kit';
import { figureOf } from '../../models/wardrobe/characters';

const width = 500;
const height = 600;

export default paper({ width, height, close: 'buttonCancel' }, [
  ribbon('送给你的礼物', { top: -26 }),
  image(figureOf(1), { name: 'imageRole', x: 116, y: 266, width: 260, height: 372, ...middle }),
  plate('card', '谢谢你陪我玩，\n请收下我的\n礼物吧！', 256, 146, {
    x: 214,
    y: 74,
    textName: 'labelDesc',
    style: 'body',
    wordWrap: true,
  }),
  image(kit('shine'), { x: 342, y: 338, width: 230, height: 216, ...middle }),
  image(icon('gift'), { name: 'spritePart', x: 342, y: 336, width: 170, height: 170, ...middle }),
  middleRow({ gap: 16, x: width / 2, y: height - 113 }, [
    button('收 下', { name: 'buttonAdv', sign: 'video', width: 230 }),
    hidden(button('确 定', { name: 'buttonSure', width: 180 })),
  ]),
  rewardTick(342, height - 176),
]);

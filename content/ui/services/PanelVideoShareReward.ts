/** Code puts two buttons at x -105 and 105, or one at 0, so they are placed around the middle. */
import { button, group, icon, image, kit, label, middle, paper, ribbon } from '../../kit';

const width = 480;
const height = 480;

export default paper({ width, height, close: 'buttonClose', isParty: true }, [
  ribbon('分享奖励', { tone: 'gold', top: -26 }),
  image(kit('shine'), { centerX: 0, y: 60, width: 260, height: 244 }),
  image(icon('box'), { x: width / 2, y: 184, width: 170, height: 170, ...middle }),
  label('点击抽取套装部件', 'body', 400, { x: 40, y: 304, height: 50 }),
  group({ x: width / 2, y: height - 76 }, [
    button('领 取', { name: 'buttonSure', width: 210 }),
    button('放 弃', { name: 'buttonCancel', tone: 'lilac', width: 170, x: -105 }),
    button('确 定', { name: 'buttonSureAd', width: 206, sign: 'video' }),
  ]),
]);

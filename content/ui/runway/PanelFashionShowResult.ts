import {
  button,
  group,
  icon,
  image,
  label,
  middle,
  middleRow,
  panel,
  paper,
  pictureBox,
  rays,
  ribbon,
} from '../../kit';

const WIDTH = 500;

const words = (name: string, text: string) =>
  group({ name, x: WIDTH / 2, y: 84 }, [label(text, 'body', 420, { x: -210, wordWrap: true, height: 84 })]);

export default paper({ width: WIDTH, height: 560 }, [
  ribbon('最美女神', { y: -26, width: 300 }),
  panel('card_pink', { x: 40, y: 174, width: WIDTH - 80, height: 204 }),
  ...[-1, 1].flatMap((side) => [
    image(icon('star'), { x: WIDTH / 2 + side * 146, y: 232, width: 64, height: 64, ...middle }),
    image(icon('heart'), { x: WIDTH / 2 + side * 150, y: 324, width: 48, height: 48, ...middle }),
  ]),
  rays({ x: WIDTH / 2, y: 290, width: 320, height: 320 }),
  words('nodeSuccess', '你还挺厉害的嘛！这是\n送给你的奖励！'),
  words('nodeFail', '与我联手，变得更强大\n怎么样？'),
  pictureBox(170, 170, { name: 'imageReward', x: WIDTH / 2, y: 286, ...middle }),
  label('金币*000', 'name', 320, { name: 'labelRewardName', x: WIDTH / 2 - 160, y: 386, height: 40 }),
  middleRow({ name: 'layoutReward', gap: 18, x: WIDTH / 2, y: 444 }, [
    button('狠心拒绝', { name: 'buttonCancel', tone: 'lilac', width: 196 }),
    button('免费领取', { name: 'buttonAdv', sign: 'video', width: 224 }),
  ]),
]);

/** The board of the part lottery: the doll in the suit, and four prizes on each side of her. */
import {
  box,
  button,
  called,
  group,
  hidden,
  image,
  kit,
  label,
  mask,
  middle,
  middleRow,
  panel,
  pressable,
  ribbon,
  root,
  roundButton,
  sprite,
  type ViewNode,
} from '../../kit';

const width = 556;
const half = width / 2;
const SIZE = 112;
const STAR = 18;

const star = image(kit('star_on'), { width: STAR, height: STAR });
const cell = (index: number): ViewNode => {
  const isLeft = index < 4;
  return box({ width: SIZE, height: SIZE, x: isLeft ? 92 : width - 92, y: 124 + (index % 4) * 132, ...middle }, [
    panel('card', { width: SIZE, height: SIZE }),
    called('icon', image('res/icon/part/12001.png', { x: 14, y: 6, width: 84, height: 84 })),
    called('stars', middleRow({ gap: 0, x: SIZE / 2, y: SIZE - 24 }, [star, star, star, star, star])),
    called('count', label('', 'count', SIZE, { y: SIZE - 30, height: 26, fontSize: 20 })),
    hidden(called('focus', panel('card_on', { width: SIZE, height: SIZE }))),
  ]);
};

const tick = [
  hidden(
    pressable(
      box({ name: 'buttonGouMode', width: 64, height: 64, x: half - 96, y: 790, ...middle }, [
        panel('input', { width: 44, height: 44, x: 10, y: 10 }),
        image('res/ui/pnl_common/gou.png', { name: 'spriteGou', x: 15, y: 15, width: 34, height: 34 }),
      ]),
    ),
  ),
  hidden(
    label('', 'onNight', 180, {
      name: 'labelTipsGouMode',
      x: half - 60,
      y: 770,
      height: 40,
      fontSize: 20,
      align: 'left',
    }),
  ),
];

export default root([
  mask(),
  box({ name: 'bg', width, height: 830, ...middle, centerX: 0, centerY: 10 }, [
    image('res/ui/pnl_suit/board.png'),
    sprite(320, 460, { name: 'roleISprite', x: half - 160, y: 128 }),
    box({ name: 'itemNode', width, height: 640 }, [0, 1, 2, 3, 4, 5, 6, 7].map(cell)),
    ribbon('幸运衣橱', { width: 330, centerX: 0, top: -26 }),
    middleRow({ name: 'layoutBtn', gap: 20, x: half, y: 660 }, [
      button('放 弃', { name: 'buttonCancel', tone: 'lilac', size: 'large', width: 170 }),
      button('确定', { name: 'buttonSurLottery', size: 'large', width: 170 }),
      button('获得奖励', { name: 'buttonLottery', size: 'large', width: 230 }),
      button('免费获得', {
        name: 'buttonAdvLottery',
        tone: 'gold',
        size: 'large',
        width: 230,
        sign: 'video',
        signName: 'spriteAdFlag',
      }),
    ]),
    ...tick,
  ]),
  group({ left: 0, top: 0 }, [roundButton('back', { name: 'buttonClose', x: 48, y: 48 })]),
]);

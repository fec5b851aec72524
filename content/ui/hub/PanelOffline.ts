/** If no ad is available, code moves the bottom line up to y -120. The dialog's height follows its content. */
import {
  button,
  group,
  icon,
  image,
  kit,
  label,
  middle,
  panel,
  paper,
  rewardTick,
  ribbon,
  type ViewNode,
} from '../../kit';

const width = 480;
const half = width / 2;

/** A line with an amount of coins and the button that takes them. */
const line = (name: string, frame: 'card' | 'card_gold', count: string, y: number, take: ViewNode): ViewNode =>
  group({ name, y }, [
    panel(frame, { width: 408, height: 104, x: -204, y: -52 }, [
      image(icon('coin'), { x: 12, y: 19, width: 62, height: 62 }),
      label('0', 'name', 116, { name: count, x: 76, y: 28, height: 46, fontSize: 30, align: 'left' }),
    ]),
    take,
  ]);

export default paper({ width, height: 572, close: 'buttonClose', isParty: true }, [
  ribbon('欢迎回来', { top: -26 }),
  image(kit('shine'), { x: half, y: 152, width: 230, height: 216, ...middle }),
  image(icon('pack_coin_2'), { x: half, y: 148, width: 150, height: 150, ...middle }),
  label('我给你攒了好多金币！', 'body', 420, { x: 30, y: 232, height: 40 }),
  group({ x: half, y: 460 }, [
    line(
      'bigNode',
      'card_gold',
      'bigCount',
      -120,
      button('三倍', { name: 'buttonAdv', width: 182, x: 100, sign: 'video', signName: 'spriteAdFlag' }),
    ),
    line('smallNode', 'card', 'smallCount', 0, button('领 取', { name: 'buttonGet', width: 182, x: 100 })),
    rewardTick(0, 66),
  ]),
]);

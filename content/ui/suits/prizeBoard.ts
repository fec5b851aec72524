/** The board of a lottery: the character who wears the prizes, and four prizes on each side of her. */
import { box, called, hidden, image, label, middle, panel, ribbon, sprite, stars, type ViewNode } from '../../kit';

const width = 556;
const SIZE = 112;
export const MIDDLE = width / 2;

const cell = (index: number): ViewNode => {
  const x = index < 4 ? 92 : width - 92;
  return panel('card', { width: SIZE, height: SIZE, x, y: 124 + (index % 4) * 132, ...middle }, [
    called('icon', image('res/icon/part/12001.png', { x: 14, y: 6, width: 84, height: 84 })),
    called('stars', stars('', 18, { x: SIZE / 2, y: SIZE - 24 })),
    called('count', label('', 'count', SIZE, { y: SIZE - 30, height: 26, fontSize: 20 })),
    hidden(called('focus', panel('card_on', { width: SIZE, height: SIZE }))),
  ]);
};

/** `foot` is below the prizes. */
export const prizeBoard = (title: string, foot: readonly ViewNode[]): ViewNode =>
  box({ name: 'bg', width, height: 830, ...middle, centerX: 0, centerY: 10 }, [
    image('res/ui/pnl_suit/board.png'),
    sprite(320, 460, { name: 'roleISprite', x: MIDDLE - 160, y: 128 }),
    box({ name: 'itemNode', width, height: 640 }, [0, 1, 2, 3, 4, 5, 6, 7].map(cell)),
    ribbon(title, { width: 330, top: -26 }),
    ...foot,
  ]);

/** One of today's quests: what is to be done, and one of four things on the right. */
import { box, button, hidden, image, kit, label, middle, panel, sprite, TICK } from '../../kit';

const at = { size: 'small', width: 118, x: 442, y: 36 } as const;

export default box({ width: 516, height: 78 }, [
  panel('row', { width: 508, height: 72, x: 4, y: 3 }, [
    sprite(62, 62, { name: 'icon', x: 14, y: 4 }),
    label('', 'name', 288, { name: 'desc', x: 88, y: 16, height: 38, fontSize: 23, align: 'left' }),
    button('前往', { name: 'buttonGo', tone: 'lilac', ...at }),
    hidden(button('领取', { name: 'buttonReceive', ...at })),
    hidden(image(kit('red_dot'), { name: 'tip', x: 496, y: 16, ...middle })),
    hidden(button('完成', { name: 'buttonAd', sign: 'video', signName: 'spriteAdFlag', textName: 'labelAd', ...at })),
    hidden(image(TICK, { name: 'getted', x: 418, y: 10, width: 50, height: 50 })),
  ]),
]);

import { box, called, digits, hidden, image, label, panel, sprite } from '../../kit';

/** A row of a ranking, with the symbol of what is counted. Code shows the golden frame around the player's own row. */
export const rankRow = (sign: string) =>
  box({ width: 496, height: 88 }, [
    panel('row', { x: 3, width: 490, height: 84 }),
    called('own', hidden(image('res/ui/rank/own.png', { x: 3, width: 490, height: 84 }))),
    called('rank', digits('', 'rank', 112, { x: 12, y: 16, fontSize: 34, height: 42 })),
    called('head', sprite(76, 76, { x: 126, y: 3 })),
    called('name', label('', 'name', 158, { x: 212, y: 22, height: 40, align: 'left' })),
    panel('pill', { x: 372, y: 20, width: 104, height: 44 }),
    image(sign, { x: 374, y: 22, width: 38, height: 38 }),
    called('desc', label('', 'count', 60, { x: 412, y: 26, height: 32 })),
  ]);

/** Three children on a stage, with a place in front of each, and their things on a tray below. */
import { backButton, backdrop, box, called, group, hidden, image, label, middle, panel, root } from '../../kit';
import { child, thingIn } from './pieces';

const CELL = 132;
const COLUMNS = [-178, 0, 178];
const FACES = -142;
/** The tops of the two rows of cells. */
const STAGE = -26;
const TRAY = 218;

const frame = (x: number, y: number) => panel('card', { width: CELL, height: CELL, x: x - CELL / 2, y });
const cell = (number: number, x: number, y: number, item?: string) =>
  box({ name: `imageCell${number}`, width: CELL, height: CELL, x: x - CELL / 2, y }, [
    item && thingIn(item, CELL / 2, CELL / 2),
    ...Object.entries({ T: 'right', F: 'wrong' }).map(([name, mark]) =>
      called(
        name,
        hidden(image(`res/ui/clue_marks/${mark}.png`, { ...middle, x: CELL - 16, y: 16, width: 56, height: 56 })),
      ),
    ),
  ]);

export default root([
  backdrop('res/ui/scene/theatre.jpg', { name: 'bg', ...middle }),
  // The front row of the audience.
  image('res/ui/house_stage/pupils.png', { centerX: 0, bottom: -126 }),
  group({ centerX: 0, centerY: -36 }, [
    ...COLUMNS.flatMap((x, index) => [
      panel('card_pink', { width: 168, height: 72, x: x - 84, y: FACES - 190 }),
      label('找到我们的物品\n就告诉你线索', 'body', 160, {
        x: x - 80,
        y: FACES - 186,
        height: 60,
        fontSize: 18,
        wordWrap: true,
      }),
      child(`imageRole${index + 1}`, x, FACES),
    ]),
    panel('dialog', { width: 560, height: 176, x: -280, y: 196 }),
    // A thing that moves from cell to cell passes in front of all frames.
    ...[STAGE, TRAY].flatMap((y) => COLUMNS.map((x) => frame(x, y))),
    ...COLUMNS.map((x) =>
      label('?', 'name', CELL, { x: x - CELL / 2, y: STAGE + 28, height: 76, fontSize: 62, alpha: 0.2 }),
    ),
    ...COLUMNS.map((x, index) => cell(index + 1, x, STAGE)),
    ...COLUMNS.map((x, index) => cell(index + 4, x, TRAY, `imageItem${index + 1}`)),
  ]),
  backButton({ name: 'btnClose' }),
]);

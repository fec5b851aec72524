/** Asks for the parameters of a command. Code shows as many rows as the command needs. */
import { box, called, image, mask, root, toEdges } from '../../kit';
import { editorButton, editorField, editorLabel } from './parts';

const WIDTH = 520;
const ROOM = WIDTH - 40;
const ROW = 66;
const MOST_PARAMS = 11;
const TOP = 64;

const rows = Array.from({ length: MOST_PARAMS }, (_, index) =>
  called(
    `params${index}`,
    box({ y: index * ROW, width: ROOM, height: ROW }, [
      called('label', editorLabel('', ROOM, { height: 26, fontSize: 17, color: '#d9ccff' })),
      called('field', editorField('', ROOM, { y: 26 })),
    ]),
  ),
);

export default root([
  mask('dusk'),
  // Code fits its height to the rows.
  box({ name: 'nodeDialog', width: WIDTH, height: TOP + MOST_PARAMS * ROW + 70, centerX: 0, centerY: 0 }, [
    image('res/debug/desk.png', toEdges),
    editorLabel('', WIDTH - 90, { name: 'labelCmdName', x: 20, y: 14, height: 34, fontSize: 21 }),
    editorButton('X', 44, { name: 'buttonClose', x: WIDTH - 58, y: 14 }),
    box({ name: 'nodeParams', x: 20, y: TOP, width: ROOM, height: MOST_PARAMS * ROW }, rows),
    editorButton('确认', 140, { name: 'buttonOk', centerX: 0, bottom: 20, skin: 'res/debug/btn02.png' }),
  ]),
]);

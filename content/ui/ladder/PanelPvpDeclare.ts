/** The mottoes, of which the player chooses one for the duel. */
import { box, dialog, hidden, image, label, list } from '../../kit';
import { FOLDER } from './pieces';

const MOTTO = { width: 420, height: 70 };

export default dialog({
  title: '选择你的宣言吧！',
  width: 520,
  body: [
    label('宣 言', 'name', 300, { fontSize: 28 }),
    list('scroll', 624, { cell: { width: MOTTO.width, height: 78 } }),
  ],
  over: [
    // The entries of the list are copies of this one.
    hidden(
      box({ name: 'template', ...MOTTO }, [
        image(`${FOLDER}/art_03.png`, { name: 'spritePlate', ...MOTTO }),
        label('', 'name', 310, { name: 'labelText', x: 55, y: 12, height: 42 }),
      ]),
    ),
  ],
});

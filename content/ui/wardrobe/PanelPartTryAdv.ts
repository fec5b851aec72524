/** A friend recommends a part. Code shows one of the two titles, and the bar when the part was tried. */
import { box, button, group, hidden, image, kit, middle, paper, plate, progress, slot, sprite } from '../../kit';

const width = 510;
const half = width / 2;
/**
 * Both titles get the same spot at the middle of the top edge, so the second starts hidden and the
 * two must take turns.
 */
const title = (name: string, picture: string) =>
  image(`res/ui/pnl_suit/${picture}.png`, { name, x: half, y: 2, ...middle });

/**
 * The shine, the slot and the bar share one axis: the slot begins at 272 and is 172 wide, so its
 * middle is 358, and the bar's is 253 + 105. Move them together.
 */
export default paper({ width, height: 560 }, [
  title('titleFreePart', 'title_try'),
  hidden(title('titleTrySuc', 'title_want')),
  image(kit('shine'), { x: 358, y: 178, width: 270, height: 252, ...middle }),
  slot('spritePart', 172, 'card_gold', { x: 272, y: 92 }),
  sprite(209, 300, { name: 'imageRole', x: 41, y: 66 }),
  hidden(
    box({ name: 'nodeProgress', width: 210, height: 32, x: 253, y: 292 }, [
      progress(210, 'gold', { name: 'barMaskProgress', countName: 'labelProgress', height: 32 }),
    ]),
  ),
  plate('well', '', 440, 70, { x: 35, y: 372, textName: 'labelDesc', fontSize: 22 }),
  group({ x: half, y: 492 }, [
    button('狠心拒绝', { name: 'buttonCancel', tone: 'lilac', width: 190, x: -110 }),
    button('试用', { name: 'buttonAdv', textName: 'labelAdv', width: 200, x: 106, sign: 'video' }),
  ]),
]);

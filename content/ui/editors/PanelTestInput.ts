/** Asks a developer for the number of a level. */
import { box, holding, image, label, mask, root, writable } from '../../kit';
import { editorButton } from './parts';

/**
 * Puts a writable field above a confirming button, in a small box on a dimmed screen. The entry is
 * not checked here.
 */
const WIDTH = 240;
/**
 * The field ends at 64 and the button starts at 140 - 50 = 90.
 */
const FIELD = { width: WIDTH, height: 64 };

export default root([
  mask('dusk'),
  box({ width: WIDTH, height: 140, centerX: 0, centerY: 0 }, [
    holding(image('res/icon/item_bg.png', FIELD), [
      writable(label('', 'note', WIDTH - 32, { name: 'textInput', x: 16, y: 8, height: 48 })),
    ]),
    editorButton('跳转', 140, { name: 'buttonOk', centerX: 0, bottom: 0, height: 50 }),
  ]),
]);

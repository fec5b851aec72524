/*
 * Fills the shared chip dialog for a character. Its boards of four, six and nine pieces lie at the
 * same place, so one has to be shown at a time. The name and the text start empty, and buttonOk
 * stands where the unlock button is.
 */
import { button, group, progress, ribbon, sprite } from '../../kit';
import { BUTTONS_Y, board, chipDialog } from './chipDialog';

/** The place that the table of offers contains for some of the figures. */
const FIGURE = { x: -131, y: 9, width: 262, height: 374 };

export default chipDialog({
  figure: group({ y: -510 }, [sprite(FIGURE.width, FIGURE.height, { name: 'imageRole', x: FIGURE.x, y: FIGURE.y })]),
  title: ribbon('', { textName: 'labelRoleName', width: 360, y: -238 }),
  boards: [board(4), board(6), board(9)],
  unlock: '缔结契约',
  more: [
    button('好 的', { name: 'buttonOk', y: BUTTONS_Y }),
    group({ name: 'spriteExtra', y: 264 }, [
      progress(300, 'sky', { name: 'barMask', countName: 'labelSkatingCount', x: -212, y: -22, height: 44 }),
      button('领取', { name: 'buttonExtra', size: 'small', x: 156 }),
    ]),
  ],
});

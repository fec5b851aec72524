/*
 * Fills the shared chip dialog for a pet, with a single board of four pieces.
 */
import { ribbon, sprite } from '../../kit';
import { board, chipDialog } from './chipDialog';

export default chipDialog({
  figure: sprite(280, 280, { name: 'imageRole', x: -140, y: -466 }),
  title: ribbon('宠物碎片', { y: -238, width: 300 }),
  boards: [board(4)],
  unlock: '召唤宠物',
  words: '集齐碎片，新宠物就来陪你！',
});

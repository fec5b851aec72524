/*
 * Fills the shared suit dialog with its words and a single button that confirms.
 */
import { button } from '../../kit';
import { suitPaper } from './suitPaper';

export default suitPaper('套装部件', '集齐她的碎片后，完成滑冰挑战领取套装', [
  button('好的', { name: 'buttonSure', width: 210 }),
]);

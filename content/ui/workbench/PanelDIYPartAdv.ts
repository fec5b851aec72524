/*
 * Offers the garment that a character wears, to be unlocked by a video or refused. The character,
 * the words and the garment come from `speaker`, so both sheets that use it look alike.
 */
import { button, group, paper, ribbon } from '../../kit';
import { SIZE, speaker } from './offer';

export default paper(SIZE, [
  ribbon('同款衣服', { top: -26 }),
  ...speaker('想穿上我的\n同款衣服吗？\n快来解锁它吧！'),
  group({ x: SIZE.width / 2, y: SIZE.height - 74 }, [
    button('放 弃', { name: 'buttonCancel', tone: 'lilac', width: 170, x: -116 }),
    button('解锁', { name: 'buttonAdv', textName: 'labelAdv', width: 226, x: 100, sign: 'video' }),
  ]),
]);

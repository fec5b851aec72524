/*
 * Asks who gets the card, before the card-making screen's backdrop.
 */
import { presentPage } from './friends';

export default presentPage('res/ui/bg/suit_bg.jpg', '漂亮贺卡送给谁呢？');

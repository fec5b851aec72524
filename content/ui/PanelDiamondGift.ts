/*
 * Passes giftPanel a title, two diamond packs and a number.
 */
import { giftPanel } from './gifts';

export default giftPanel('钻石不够啦', ['pack_diamond_2', 'pack_diamond_1'], 300);

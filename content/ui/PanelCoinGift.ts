/*
 * Passes giftPanel a title, two coin packs and a number.
 */
import { giftPanel } from './gifts';

export default giftPanel('金币不够啦', ['pack_coin_2', 'pack_coin_1'], 480);

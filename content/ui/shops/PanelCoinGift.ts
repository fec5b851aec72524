import { giftView } from './gift';

export default giftView({ title: '金币礼包', thing: '金币', freePack: 'pack_coin_1', paidPack: 'pack_coin_2' });

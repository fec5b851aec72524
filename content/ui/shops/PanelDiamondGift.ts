import { giftView } from './gift';

export default giftView({ title: '钻石礼包', thing: '钻石', freePack: 'pack_diamond_1', paidPack: 'pack_diamond_3' });

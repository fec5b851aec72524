/** A village in the snow, for cards that only winter has. */
import { bossPanel } from './bosses';

export default bossPanel({ title: '冬日小镇', place: 'winter', promise: ['通过挑战，赢取', '冬日限定节日卡'] });

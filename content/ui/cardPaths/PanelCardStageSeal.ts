/** A hall in which cards sleep in chains. */
import { bossPanel } from './bosses';

export default bossPanel({ title: '封印之厅', place: 'seal', promise: ['完成挑战，解除', '卡牌封印'] });

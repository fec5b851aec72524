/** The time is over. */
import { icon } from '../../kit';
import { revive } from './revive';

export default revive('还差一点\n就赢了', icon('clock'), '继续比赛', '免费继续');

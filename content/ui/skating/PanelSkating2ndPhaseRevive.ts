/** The chaser reaches out. */
import { image } from '../../kit';
import { revive } from './revive';

export default revive('不好！\n快被追上了', [image('res/ui/skating/chaser.png')], '逃离她', '立即逃离');

/** The chaser reaches out. */
import { bustOf } from '../../models/wardrobe/characters';
import { revive } from './revive';

export default revive('不好！快\n被追上了', bustOf(22), '逃离她', '立即逃离', { width: 162, height: 236 });

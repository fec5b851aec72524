/** An egg of the deer. Code loads its picture. */
import { sprite } from '../../kit';
import { eggDialog } from '../eggs/eggDialog';

export default eggDialog(sprite(276, 322, { name: 'spriteEgg', x: -138, y: -161 }));

/** An egg of the slipper game. */
import { button } from '../../kit';
import { openEgg } from '../../ui/eggs/openEgg';

export default openEgg(button('立即领取', { name: 'buttonAdvGet', size: 'small', sign: 'video', width: 164, y: 128 }));

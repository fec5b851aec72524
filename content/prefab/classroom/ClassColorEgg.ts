/** An egg of the classroom, with clothes in it. */
import { button } from '../../kit';
import { openEgg } from '../../ui/eggs/openEgg';

export default openEgg(
  button('领取', { name: 'buttonOpen', size: 'small', sign: 'video', width: 140, y: 158 }),
  'spriteLight',
);

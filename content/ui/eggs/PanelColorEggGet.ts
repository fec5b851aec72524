/** An egg of the glass slipper game. */
import { image, middle } from '../../kit';
import { eggDialog } from './eggDialog';

export default eggDialog(image('res/ui/eggs/egg.png', middle));

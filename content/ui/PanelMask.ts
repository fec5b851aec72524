/*
 * Shows one picture, named mask, stretched over the whole screen.
 */
import { image, root, screen } from '../kit';

export default root([image('res/alpha_mask.png', { name: 'mask', width: screen.width, height: screen.height })]);

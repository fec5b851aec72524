/*
 * The view of stage 2: hiddenView combines the bakery picture with that stage's file.
 */
import { pictures } from '../../hidden/pictures';
import { filesOf } from '../../hidden/stages';
import { hiddenView } from '../../hidden/view';

export default hiddenView(pictures.bakery, filesOf('2').stage);

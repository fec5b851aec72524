/*
 * The view of stage 3: hiddenView combines the garden picture with that stage's file.
 */
import { pictures } from '../../hidden/pictures';
import { filesOf } from '../../hidden/stages';
import { hiddenView } from '../../hidden/view';

export default hiddenView(pictures.garden, filesOf('3').stage);

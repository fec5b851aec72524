/*
 * The view of stage 4: hiddenView combines the beach picture with that stage's file.
 */
import { pictures } from '../../hidden/pictures';
import { filesOf } from '../../hidden/stages';
import { hiddenView } from '../../hidden/view';

export default hiddenView(pictures.beach, filesOf('4').stage);

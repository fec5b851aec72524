/*
 * The view of stage 5: hiddenView combines the school picture with that stage's file.
 */
import { pictures } from '../../hidden/pictures';
import { filesOf } from '../../hidden/stages';
import { hiddenView } from '../../hidden/view';

export default hiddenView(pictures.school, filesOf('5').stage);

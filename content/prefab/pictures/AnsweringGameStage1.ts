/*
 * The view of stage 1: hiddenView combines the bedroom picture with that stage's file.
 */
import { pictures } from '../../hidden/pictures';
import { filesOf } from '../../hidden/stages';
import { hiddenView } from '../../hidden/view';

export default hiddenView(pictures.bedroom, filesOf('1').stage);

/*
 * The view of stage 8: hiddenView combines the ball picture with that stage's file.
 */
import { pictures } from '../../hidden/pictures';
import { filesOf } from '../../hidden/stages';
import { hiddenView } from '../../hidden/view';

export default hiddenView(pictures.ball, filesOf('8').stage);

/** The light around the dialog of a character who can be won chip by chip. */
import { glitterRound } from './glitter';
import { type Effects, onScreen } from './kit';

/** The effect follows the middle of the dialog's top edge. */
const DIALOG = { width: 500, height: 330 };

export default {
  eff_ui_qy_bk: onScreen(...glitterRound(DIALOG.width, DIALOG.height, DIALOG.height / 2)),
} satisfies Effects;

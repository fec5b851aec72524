/*
 * Sets up the screen on which a student joins pairs: a sheet, the stitched picture, an empty node
 * for the tests, and handIn.
 */
import { picture } from '../../classroom/homework/marking';
import { BOARD } from '../../classroom/homework/pairs';
import { handIn, sheet, studentStage, tip } from '../../classroom/homework/views';
import { group, image } from '../../kit';

/**
 * Shared by the stitches and nodeTests, so that whatever is put into the node lies exactly on the
 * picture.
 */
const BOARD_PLACE = { x: -BOARD.width / 2, y: -256 };

export default studentStage(
  tip('', 430, { labelName: 'labelTip' }),
  [
    sheet(BOARD.height + 56, -282),
    image(picture('stitches'), BOARD_PLACE),
    group({ name: 'nodeTests', ...BOARD_PLACE }),
  ],
  [handIn],
);

/*
 * Picks a random row and lays out its three pieces at random places within the row's ranges, for
 * the player to mark. Without any row it returns false.
 */
import { Mathf } from '../../../../core/tools/Mathf';
import { randomOne } from '../../../../core/tools/picks';
import { db } from '../../../../data/tables/db';
import { withNodes } from '../../../../ui/base/withNodes';
import { PUZZLE } from '../courses';
import { TeacherStage } from '../TeacherStage';
import { PHOTO_NODES, showPhoto } from './photo';

/** The player marks a puzzle that a student has done, more or less well. */
export class PanelClassTeacherStage extends withNodes(TeacherStage, PHOTO_NODES) {
  protected override readonly course = PUZZLE;

  protected override showHomework() {
    const row = randomOne(Object.values(db.get_teacher_stage_db_map()));
    if (!row) return false;
    // The row names the higher bound first, but the lower one is passed first here.
    const draw = ([high, low]: readonly [high: number, low: number]) => Mathf.random(low, high);
    // Runs once for each piece, so the three are displaced independently.
    showPhoto(this, row, () => [draw(row.pictureOffsetX), draw(row.pictureOffsetY)]);
    return true;
  }
}

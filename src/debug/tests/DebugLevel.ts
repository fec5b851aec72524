/*
 * Shows the levels as a grid numbered from 1. Choosing one closes the page and passes on its place
 * in the table, counted from 0, so the cell "5" sets 4.
 */
import { db } from '../../data/tables/db';
import { mgrLevel } from '../../hub/game/mgrLevel';
import { DebugBase } from '../kit/DebugBase';
import { TextList } from '../kit/TextList';

const GRID = { x: 100, y: 100, width: 400, height: 700, rowHeight: 50, eachCount: 8 };

/** Chooses the client whom the player serves next. */
export class DebugLevel extends DebugBase {
  override buildUi() {
    const grid = new TextList(this.node, GRID, (index) => this.closeWith(() => mgrLevel.setLastLevel(0, index)));
    grid.setRows(db.get_level_db_arr().map((_, index) => `${index + 1}`));
  }
}

/** The puzzles that the player marks: in some the pieces are in place, in others they are comically askew. */
import type { TableContent } from '../../src/tables/registry';
import { picturesOf } from '../classroom/homework/puzzles';
import { byId } from '../pipeline/byId';

/** How far the pieces may be moved to the left and right, and up and down, in the order of the girls. */
const CARE: readonly (readonly [across: number, along: number])[] = [
  [4, 4],
  [60, 40],
  [12, 8],
  [110, 30],
  [25, 20],
  [6, 6],
  [80, 70],
  [16, 40],
  [4, 8],
  [130, 90],
  [40, 12],
  [95, 110],
];

export default byId(
  CARE.map(([across, along], index) => ({
    id: index + 1,
    ...picturesOf(index + 1),
    pictureOffsetX: [across, -across],
    pictureOffsetY: [along, -along],
  })),
) satisfies TableContent<'teacher_stage_db'>;

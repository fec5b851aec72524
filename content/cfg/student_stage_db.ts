/** The puzzles that the player solves. */
import type { TableContent } from '../../src/tables/registry';
import { GIRLS, picturesOf, pieceOf } from '../classroom/homework/puzzles';
import { byId } from '../pipeline/byId';

export default byId(
  GIRLS.map((_, index) => ({
    id: index + 1,
    ...picturesOf(index + 1),
    picturePos1: pieceOf('clothes').place,
    picturePos2: pieceOf('hair').place,
    picturePos3: pieceOf('accessory').place,
  })),
) satisfies TableContent<'student_stage_db'>;

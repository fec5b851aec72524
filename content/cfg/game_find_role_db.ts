/*
 * Pairs each suspect's picture with the id from `idOf`, by which the cases in `game_find_stage_db`
 * name her too.
 */
import type { TableContent } from '../../src/tables/registry';
import { figurePath, idOf, suspects } from '../clues/suspects';
import { byId } from '../pipeline/byId';

export default byId(
  suspects.map((suspect) => ({
    id: idOf(suspect),
    textureUrl: figurePath(suspect),
  })),
) satisfies TableContent<'game_find_role_db'>;

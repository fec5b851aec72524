import type { TableContent } from '../../src/tables/registry';
import { figurePath, idOf, suspects } from '../clues/suspects';

export default Object.fromEntries(
  suspects.map((suspect) => [
    idOf(suspect),
    {
      id: idOf(suspect),
      textureUrl: figurePath(suspect),
    },
  ]),
) satisfies TableContent<'game_find_role_db'>;

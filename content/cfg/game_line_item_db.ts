/*
 * Gives each suspect a hint, its voice and the picture of her belonging; `id` and `roleID` are the
 * same `idOf` value.
 */
import type { TableContent } from '../../src/tables/registry';
import { idOf, suspects, thingPath, voiceOf } from '../clues/suspects';
import { byId } from '../pipeline/byId';

export default byId(
  suspects.map((suspect) => ({
    id: idOf(suspect),
    roleID: idOf(suspect),
    itemUrl: thingPath(suspect.belonging),
    hint: suspect.hint,
    voice: voiceOf(suspect),
  })),
) satisfies TableContent<'game_line_item_db'>;

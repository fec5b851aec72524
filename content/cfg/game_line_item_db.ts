import type { TableContent } from '../../src/tables/registry';
import { idOf, suspects, thingPath, voiceOf } from '../clues/suspects';

export default Object.fromEntries(
  suspects.map((suspect) => [
    idOf(suspect),
    {
      id: idOf(suspect),
      roleID: idOf(suspect),
      itemUrl: thingPath(suspect.belonging),
      hint: suspect.hint,
      voice: voiceOf(suspect),
    },
  ]),
) satisfies TableContent<'game_line_item_db'>;

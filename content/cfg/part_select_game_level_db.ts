/** The titles of the trial. */
import type { TableContent } from '../../src/tables/registry';
import { byKey } from '../pipeline/byId';
import { badgePicture, titles } from '../trial/cards';

/**
 * A title's level is its index, counted from 0, so reordering `titles` renumbers them. Without a
 * key, `isAwardZY` is absent rather than false.
 */
export default byKey(
  'level',
  titles.map(({ name, hasKey }, level) => ({
    level,
    name,
    icon: badgePicture(level),
    ...(hasKey && { isAwardZY: true }),
  })),
) satisfies TableContent<'part_select_game_level_db'>;

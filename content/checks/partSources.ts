/** Asks the game's own search where parts are obtained. This module needs the game's surroundings: see `sources.ts`. */
import '../../src/start/standIns';
import { PART_SOURCE } from '../../src/avatar/sources/PART_SOURCE';
import { PartGetter } from '../../src/avatar/sources/PartGetter';
import type { PartId } from '../../src/contracts/rows';
import { partly } from '../../src/core/partly';
import { registry } from '../../src/core/registry';
import { db } from '../../src/data/tables/db';
import type { Configuration } from '../../src/tables/registry';

export function findLost(tables: Configuration, partIds: readonly PartId[]): PartId[] {
  db.setAllDbs(tables);
  registry.mgrPvp = partly({ allPvpPartAward: Object.keys(tables.pvp_part_award_db) });
  return partIds.filter((id) => PartGetter.getPartJumpType(id) === PART_SOURCE.none);
}

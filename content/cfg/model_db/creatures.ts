/** Pets and other animals. */
import type { TableContent } from '../../../src/tables/registry';
import { creatureFile } from '../../models/creatures/creature';
import { allCreatures } from '../../models/creatures/creatures';
import { byId } from '../../pipeline/byId';

/**
 * The creatures load asynchronously, so the table waits for them; the id and the file path both
 * come from the creature itself.
 */
export default byId(
  Object.values(await allCreatures()).map(({ id }) => ({ id, type: 0, resPath: creatureFile(id) })),
) satisfies TableContent<'model_db'>;

/** The clips of the animals, the doll and the props. */
import type { TableContent } from '../../src/tables/registry';
import { allClips, clipFile } from '../models/clips/clips';
import { allCreatures } from '../models/creatures/creatures';
import { byId } from '../pipeline/byId';
import { allProps } from '../rooms/props/props';

/**
 * Both lists are awaited before any row is made, so a module that imports this table waits for
 * them too.
 */
const creatures = Object.values(await allCreatures());
const props = await allProps();
/**
 * Each source is an object with a `clips` record, so the doll's record is wrapped to fit. Only the
 * keys are used, as clip ids.
 */
const ids = [...creatures, { clips: await allClips() }, props].flatMap(({ clips }) => Object.keys(clips));

export default byId(ids.map((id) => ({ id, path: clipFile(id) }))) satisfies TableContent<'animation_db'>;

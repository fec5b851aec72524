/** Clips of the animals. */
import type { TableContent } from '../../../src/tables/registry';
import { clipFile } from '../../models/clips/clips';
import { allCreatures } from '../../models/creatures/creatures';
import { byId } from '../../pipeline/byId';

/**
 * Each animal has its own `clips` record, so `flatMap` joins the ids of all of them into one list.
 */
const clips = Object.values(await allCreatures()).flatMap((creature) => Object.keys(creature.clips));
export default byId(clips.map((id) => ({ id, path: clipFile(id) }))) satisfies TableContent<'animation_db'>;

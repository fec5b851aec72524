/** The rooms that the game loads as models, and the props. */
import type { TableContent } from '../../../src/tables/registry';
import { byId } from '../../pipeline/byId';
import { allProps, propFile } from '../../rooms/props/props';
import { rooms } from '../../rooms/rooms';

/**
 * Loaded once, because the models and their attach nodes belong together by id.
 */
const { models, attachNodes } = await allProps();

/**
 * Rooms that are not models add no row. A prop without an entry in attachNodes keeps its row, with
 * attachNode undefined.
 */
export default byId([
  ...Object.values(rooms).flatMap(({ room, file, isModel }) =>
    isModel ? { id: room.name, type: 0 as const, resPath: file } : [],
  ),
  ...Object.keys(models).map((id) => ({
    id,
    type: 0 as const,
    resPath: propFile(id),
    attachNode: attachNodes[id],
  })),
]) satisfies TableContent<'model_db'>;

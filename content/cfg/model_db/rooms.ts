/** The rooms that the game loads as models, and the props. */
import type { TableContent } from '../../../src/tables/registry';
import { byId } from '../../pipeline/byId';
import { allProps, propFile } from '../../rooms/props/props';
import { rooms } from '../../rooms/rooms';

const { models, attachNodes } = await allProps();
export default {
  ...Object.fromEntries(
    Object.values(rooms).flatMap((room) =>
      'model' in room ? [[room.model, { id: room.model, type: 0 as const, resPath: room.file }]] : [],
    ),
  ),
  ...byId(Object.keys(models).map((id) => ({ id, type: 0, resPath: propFile(id), attachNode: attachNodes[id] }))),
} satisfies TableContent<'model_db'>;

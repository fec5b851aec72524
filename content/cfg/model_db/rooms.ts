/** The hub's room and the props of the rooms. */
import type { TableContent } from '../../../src/tables/registry';
import { allProps, propFile } from '../../rooms/props/props';
import { rooms } from '../../rooms/rooms';

const { models, attachNodes } = await allProps();
export default {
  MainScene: { id: 'MainScene', type: 0, resPath: rooms.bedroom.file },
  showcase: { id: 'showcase', type: 0, resPath: rooms.showcase.file },
  ...Object.fromEntries(
    Object.keys(models).map((id) => [id, { id, type: 0, resPath: propFile(id), attachNode: attachNodes[id] }]),
  ),
} satisfies TableContent<'model_db'>;

/** The hub's room and the props of the rooms. */
import type { TableContent } from '../../../src/tables/registry';
import { propFile, props } from '../../rooms/props/props';
import { rooms } from '../../rooms/rooms';

export default {
  MainScene: { id: 'MainScene', type: 0, resPath: rooms.bedroom.file },
  ...Object.fromEntries(Object.keys(props).map((id) => [id, { id, type: 0, resPath: propFile(id) }])),
} satisfies TableContent<'model_db'>;

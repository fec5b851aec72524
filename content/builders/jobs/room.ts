/** Builds a room with its things, and paints its light into its pictures. */
import { writeModel } from '../../../src/platform/files3d/write';
import { onAnyCore } from '../../pipeline/cores';
import { type Room, roomFiles } from '../../rooms/build/room';
import { type Things, withThings } from '../../rooms/build/things';

export default onAnyCore(import.meta.url, async (name: string) => {
  const { default: room, things } = (await import(`../../rooms/${name}`)) as { default: Room; things?: Things };
  const { model, pictures } = await roomFiles(room);
  return { model: writeModel(things ? withThings(model, things) : model), pictures };
});

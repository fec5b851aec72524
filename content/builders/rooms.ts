/** Builds the rooms of content/rooms, their props and the clips of these. */
import { writeClip, writeMaterial, writeModel } from '../../src/platform/files3d/write';
import { clipFile } from '../models/clips/clips';
import { paint } from '../models/file/paint';
import { hashOfJob, hashOfModule } from '../pipeline/imports';
import { lazily } from '../pipeline/lazily';
import { namesOf } from '../pipeline/namesOf';
import { Output } from '../pipeline/output';
import { allProps, propFile } from '../rooms/props/props';
import { rooms } from '../rooms/rooms';
import build from './jobs/room';

const output = new Output('rooms');

const building = hashOfJob('room');

async function buildRoom(name: keyof typeof rooms) {
  const { room, file } = rooms[name];
  const hash = `${building} ${hashOfModule(`content/rooms/${name}.ts`)}`;
  const once = lazily(() => build(name));
  await output.make(file, `${hash} model`, async () => (await once()).model);
  for (const { picture } of room.parts) {
    await output.make(picture, `${hash} ${picture}`, async () => (await once()).pictures.get(picture)!);
  }
}

const props = await allProps();
await Promise.all([
  ...namesOf(rooms).map(buildRoom),
  ...Object.entries(props.pictures).map(([path, drawing]) => paint(output, path, drawing)),
]);
for (const [id, make] of Object.entries(props.models)) output.write(propFile(id), writeModel(make()));
for (const [path, material] of Object.entries(props.materials)) output.write(path, writeMaterial(material));
for (const [id, clip] of Object.entries(props.clips)) output.write(clipFile(id), writeClip(clip));
output.finish();

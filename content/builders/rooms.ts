/** Builds the rooms of content/rooms, their props and the clips of these. */
import { writeClip, writeMaterial, writeModel } from '../../src/platform/files3d/write';
import { clipFile } from '../models/clips/clips';
import { paint } from '../models/file/paint';
import { hashOfModule } from '../pipeline/imports';
import { lazily } from '../pipeline/lazily';
import { Output } from '../pipeline/output';
import { roomFiles } from '../rooms/build/room';
import { withThings } from '../rooms/build/things';
import { allProps, propFile } from '../rooms/props/props';
import { rooms } from '../rooms/rooms';

const output = new Output('rooms');

for (const [name, { room, file, ...more }] of Object.entries(rooms)) {
  const hash = hashOfModule(`content/rooms/${name}.ts`) + hashOfModule('content/rooms/build/room.ts');
  const once = lazily(() => roomFiles(room));
  await output.make(file, `${hash} model`, async () => {
    const { model } = await once();
    return writeModel('things' in more ? withThings(model, more.things) : model);
  });
  for (const { picture } of room.parts) {
    await output.make(picture, `${hash} ${picture}`, async () => (await once()).pictures.get(picture)!);
  }
}

const props = await allProps();
for (const [id, make] of Object.entries(props.models)) output.write(propFile(id), writeModel(make()));
for (const [path, drawing] of Object.entries(props.pictures)) {
  await paint(output, path, drawing);
}
for (const [path, material] of Object.entries(props.materials)) output.write(path, writeMaterial(material));
for (const [id, clip] of Object.entries(props.clips)) output.write(clipFile(id), writeClip(clip));
output.finish();

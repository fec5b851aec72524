/** Builds hairstyles, their colours and their shadows on the face. */
import { writeModel } from '../../src/platform/files3d/write';
import { picture } from '../models/file/pictures';
import { hairPicture } from '../models/hair/colour';
import { type Hairstyle as Design, hair } from '../models/hair/hair';
import { type DyeName, dyes } from '../models/wardrobe/dyes';
import { dyePicture, FILE_DYE, type Hairstyle, hairFile, hairShadow, hairstyles } from '../models/wardrobe/hair';
import { hashOfModule } from '../pipeline/imports';
import { lazily } from '../pipeline/lazily';
import { Output } from '../pipeline/output';

const output = new Output('hair');

for (const [name, colours] of Object.entries(dyes)) {
  const drawing = hairPicture(colours);
  output.write(dyePicture(name as DyeName), await output.cached(JSON.stringify(drawing), () => picture(drawing)));
}

for (const style of Object.keys(hairstyles) as Hairstyle[]) {
  const source = `content/models/hair/styles/${style}.ts`;
  const hash = hashOfModule(source) + hashOfModule('content/models/hair/hair.ts');
  const once = lazily(async () => {
    const { default: design } = (await import(`../models/hair/styles/${style}`)) as { default: Design };
    return hair(design, dyePicture(FILE_DYE));
  });
  output.write(hairFile(style), await output.cached(`${hash} model`, async () => writeModel((await once()).model)));
  output.write(hairShadow(style), await output.cached(`${hash} shadow`, async () => (await once()).shadow));
}
output.finish();

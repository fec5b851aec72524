/** Builds clothes, their colours and the skin in their shadow. */
import { writeModel } from '../../src/platform/files3d/write';
import type { ClothColour } from '../models/clothes/colours';
import { clothColours } from '../models/clothes/colours';
import { type Garment, garment } from '../models/clothes/garment';
import { picture } from '../models/file/pictures';
import { type Dress, dresses, dressFile, dressParts, dressPicture, skinUnder } from '../models/wardrobe/clothes';
import { hashOfModule } from '../pipeline/imports';
import { lazily } from '../pipeline/lazily';
import { Output } from '../pipeline/output';

const output = new Output('clothes');

for (const [dress, colour] of Object.entries(dresses) as [Dress, ClothColour][]) {
  const source = `content/models/clothes/dresses/${dress}.ts`;
  const { default: pattern } = (await import(`../models/clothes/dresses/${dress}`)) as { default: Garment };
  const hash = hashOfModule(source) + hashOfModule('content/models/clothes/garment.ts');
  const once = lazily(() => garment(pattern, dressPicture(dress, colour)));
  output.write(dressFile(dress), await output.cached(`${hash} model`, async () => writeModel((await once()).model)));
  output.write(skinUnder(dress), await output.cached(`${hash} skin`, async () => (await once()).skin));
  for (const part of dressParts.filter((part) => part.dress === dress)) {
    const drawing = pattern.picture(clothColours[part.colour]);
    output.write(
      dressPicture(dress, part.colour),
      await output.cached(JSON.stringify(drawing), () => picture(drawing)),
    );
  }
}
output.finish();

/** Builds all that is sewn, forged and folded for her, in its colours, and her skin in the shadow of each dress. */
import { writeModel } from '../../src/platform/files3d/write';
import { picture } from '../models/file/pictures';
import { type ClothColour, clothColours } from '../models/sewing/colours';
import { type Design, sewn, skinBelow } from '../models/sewing/design';
import { designFile, designNames, designPicture, designs, holderOf, skinPicture } from '../models/wardrobe/designs';
import { wardrobe } from '../models/wardrobe/wardrobe';
import { hashOfModule } from '../pipeline/imports';
import { lazily } from '../pipeline/lazily';
import { Output } from '../pipeline/output';

const output = new Output('clothes');
const HOW = 'content/models/sewing/design.ts';

for (const name of designNames) {
  const { folder, colour, surfaces, type } = designs[name];
  const source = `${folder}/${name}`;
  const { default: design } = (await import(`../models/designs/${source}`)) as { default: Design };
  const hash = `${hashOfModule(`content/models/designs/${source}.ts`)} ${hashOfModule(HOW)} ${surfaces}`;
  const make = lazily(() => sewn({ design, surfaces, picture: designPicture(name, colour), holder: holderOf(name) }));
  output.write(designFile(name), await output.cached(hash, async () => writeModel((await make()).model)));
  if (type === 12) {
    output.write(skinPicture(name), await output.cached(`${hash} skin`, async () => skinBelow((await make()).whole)));
  }
  const worn = wardrobe.flatMap(({ look }) => (look?.piece === name ? [look.colour as ClothColour] : []));
  for (const shade of new Set([colour, ...worn])) {
    const drawing = design.picture(clothColours[shade]);
    output.write(designPicture(name, shade), await output.cached(JSON.stringify(drawing), () => picture(drawing)));
  }
}
output.finish();

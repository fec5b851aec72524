/** Last part of `npm run taken`: takes the pictures of the pets. */
import { mkdirSync } from 'node:fs';
import sharp from 'sharp';
import { PET_INDEX_TO_NAME } from '../../src/data/constants/collectIds';
import { creatureFile, creatureMaterials, creaturePicture } from '../models/creatures/creature';
import { allCreatures } from '../models/creatures/creatures';
import { Studio } from './Studio';
import { isOutdated, rememberLook } from './taken';

/** The size of a pet's picture, twice as large as in the game. */
const SIZE = { width: 640, height: 640 };
/** Far away from the doll, who stands in the middle of the studio. */
const ASIDE = 30;
const VIEW = { from: [ASIDE + 0.9, 0.62, 4.2], to: [ASIDE, 0.42, 0], fieldOfView: 18, width: 1200, height: 1200 };

const looks = Object.entries(PET_INDEX_TO_NAME)
  .map(([petId, id]) => ({
    id,
    picture: `content/taken/res/icon/pet/${petId}.png`,
    files: [creatureFile(id), creaturePicture(id, 'coat')],
  }))
  .filter(isOutdated);
if (looks.length) {
  const creatures = Object.values(await allCreatures());
  const studio = await Studio.open();
  try {
    await studio.call('dress', ['11001', '12001', '13001']);
    for (const look of looks) {
      const creature = creatures.find(({ id }) => id === look.id)!;
      const materials = creatureMaterials(creature)[creature.id]!;
      await studio.call('accompany', creatureFile(creature.id), creature.id, materials, [ASIDE, 0, 0]);
      const picture = await (await studio.shoot(VIEW)).trim({ threshold: 4 }).png().toBuffer();
      mkdirSync('content/taken/res/icon/pet', { recursive: true });
      await sharp(picture)
        .resize({ ...SIZE, fit: 'contain', position: 'bottom', background: '#0000' })
        .png({ palette: true, quality: 92 })
        .toFile(look.picture);
      rememberLook(look);
    }
  } finally {
    await studio.close();
  }
}
console.log(`${looks.length} pets taken`);

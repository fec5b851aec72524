/** Last part of `npm run taken`: takes the pictures of the pets, their heads, and how they look before they are won. */
import sharp from 'sharp';
import { PET_INDEX_TO_NAME } from '../../src/data/constants/collectIds';
import { creatureFile, creatureMaterials, creaturePicture } from '../models/creatures/creature';
import { allCreatures } from '../models/creatures/creatures';
import { writeWhole } from '../pipeline/output';
import { shadowOf } from './portraits';
import { Studio } from './Studio';
import { isOutdated, rememberLook } from './taken';

/** The size of a pet's picture, twice as large as in the game. */
const SIZE = { width: 640, height: 640 };
/** Far away from the doll, who is in the middle of the studio. */
const ASIDE = 30;
const VIEW = { from: [ASIDE + 0.9, 0.62, 4.2], to: [ASIDE, 0.42, 0], fieldOfView: 18, width: 1200, height: 1200 };

/** Where each head is in its picture, as a square. */
const HEADS: Readonly<Record<number, readonly [left: number, top: number, size: number]>> = {
  1: [127, 0, 388],
  2: [118, 0, 380],
  3: [150, 0, 440],
  4: [130, 130, 380],
  5: [110, 95, 320],
  6: [105, 0, 436],
};
const HEAD_SIZE = 200;

async function writePictures(petId: number, picture: Buffer) {
  const folder = 'content/taken/res/icon/pet';
  const [left, top, size] = HEADS[petId]!;
  const head = sharp(picture).extract({ left, top, width: size, height: size }).resize(HEAD_SIZE);
  writeWhole(`${folder}/${petId}.png`, picture);
  writeWhole(`${folder}/${petId}_locked.png`, await shadowOf(picture));
  writeWhole(`${folder}/${petId}_head.png`, await head.png({ palette: true, quality: 92 }).toBuffer());
}

const looks = Object.entries(PET_INDEX_TO_NAME)
  .map(([petId, id]) => ({
    id,
    petId: Number(petId),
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
      const framed = sharp(picture).resize({ ...SIZE, fit: 'contain', position: 'bottom', background: '#0000' });
      await writePictures(look.petId, await framed.png({ palette: true, quality: 92 }).toBuffer());
      rememberLook(look);
    }
  } finally {
    await studio.close();
  }
}
console.log(`${looks.length} pets taken`);

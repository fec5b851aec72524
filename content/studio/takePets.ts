/** Part of `npm run taken`: takes the pictures of the pets, their heads, and how they look before they are won. */
import sharp from 'sharp';
import { PET_INDEX_TO_NAME } from '../../src/data/constants/collectIds';
import { creatureFile, creatureMaterials } from '../models/creatures/creature';
import { pngOf, shadowOf, standingIn } from './portraits';
import { savePhoto } from './savePhoto';
import { takeAll } from './taken';

const FOLDER = 'content/taken/res/icon/pet';
/** The size of a pet's picture, twice as large as in the game. */
const SIZE = { width: 640, height: 640 };
const VIEW = { from: [0.9, 0.62, 4.2], to: [0, 0.42, 0], fieldOfView: 18, width: 1200, height: 1200 };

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

const pets = Object.entries(PET_INDEX_TO_NAME).map(([petId, id]) => {
  const materials = creatureMaterials({ id })[id]!;
  const picture = `${FOLDER}/${petId}.png`;
  return { picture, seen: { files: [creatureFile(id)], look: materials }, id, petId: Number(petId), materials };
});
await takeAll('pets', pets, async (studio, { picture, id, petId, materials }) => {
  await studio.call('accompany', creatureFile(id), id, materials, [0, 0, 0]);
  const shot = await (await studio.shoot(VIEW)).trim({ threshold: 4 }).png().toBuffer();
  const whole = await pngOf(standingIn(SIZE, shot));
  const [left, top, size] = HEADS[petId]!;
  const head = sharp(whole).extract({ left, top, width: size, height: size }).resize(HEAD_SIZE);
  await savePhoto(picture, whole);
  await savePhoto(`${FOLDER}/${petId}_locked.png`, await shadowOf(whole));
  await savePhoto(`${FOLDER}/${petId}_head.png`, await pngOf(head));
});

/**
 * `npx tsx content/rooms/look.ts ROOM PART ...` shows the doll in a room through all its cameras, in `shots`. With
 * `night` instead of the first part there is only a fifth of the light.
 */
import { mkdirSync } from 'node:fs';
import sharp from 'sharp';
import { SCREENS } from '../../tools/shot/screen';
import { runBuilders } from '../pipeline/runBuilders';
import { Studio } from '../studio/Studio';
import { rooms } from './rooms';

const [name = 'bedroom', ...words] = process.argv.slice(2) as [keyof typeof rooms, ...string[]];
/**
 * `night` is taken out wherever it stands, so that it is not passed on as a part.
 */
const parts = words.filter((word) => word !== 'night');
const light = words.includes('night') ? 0.2 : 1;
const { room, file } = rooms[name];
const ROW = 1252;

await runBuilders(['clothes', 'doll', 'hair', 'rooms']);
const studio = await Studio.open();
await studio.call('enter', file, room.parts[0]!.node, light);
// Without parts the doll is neither dressed nor posed.
if (parts.length) {
  await studio.call('dress', parts);
  await studio.call('pose', 'zjm-idle_01', 0);
}
const ground = [1, 0, 0];
const usualPlace = name === 'bedroom' ? [0.06, 0.12, -1.12] : [0, 0, 0];
/**
 * A view with the same name as a camera replaces it. For its place, a name such as `doorCamera` is
 * looked up as `doorNode`.
 */
const shots = Object.entries({ ...room.cameras, ...room.views }).flatMap(([id, camera]) => {
  const place = room.places?.[id.replace('Camera', 'Node')] ?? usualPlace;
  return SCREENS.map(([width, height]) => ({ ...camera, width, height, ground, place }));
});
const pictures: Buffer[] = [];
// One after the other, in the order of `shots`: the index of a picture later decides its column
// and row.
for (const shot of shots) pictures.push(await studio.still(shot));
await studio.close();

const width = SCREENS.reduce((sum, [width]) => sum + width, 0);
/**
 * A whole number, because each camera gives one shot for each screen. With two screens, the fourth
 * picture lands in the second column of the second row.
 */
const rows = shots.length / SCREENS.length;
// sharp does not create missing folders.
mkdirSync('shots', { recursive: true });
await sharp({ create: { width, height: ROW * rows, channels: 3, background: '#fff' } })
  .composite(
    pictures.map((input, i) => ({
      input,
      left: 576 * (i % SCREENS.length),
      top: Math.floor(i / SCREENS.length) * ROW,
    })),
  )
  .png()
  .toFile(`shots/${name}.png`);

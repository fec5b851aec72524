/**
 * `npx tsx content/tracks/look.ts FILE fashion_skating_stage_01 0 40 end` shows a track as the skater's camera sees it,
 * this many units after the start, in `shots`. "end" is the view after the finish. `wide` and `tall` choose other
 * screens.
 */
import { saveGrid } from '../../tools/shot/saveGrid';
import { degrees } from '../models/shape/numbers';
import { Studio } from '../studio/Studio';
import { GLIDE, MODEL_AHEAD, POSE, START } from './track';
import { trackFile, tracks } from './tracks';

const [file = 'track', ...words] = process.argv.slice(2);
const ids = words.filter((word) => word in tracks);
const places = words.filter((word) => word === 'end' || Number.isFinite(Number(word)));
const [width, height] = words.includes('wide') ? [768, 1024] : words.includes('tall') ? [576, 1252] : [576, 1024];

/** Where the camera is behind the skater, and how far it looks down. */
const RUN = { behind: 3.06, up: 3.05, down: 24 };
const FINISH = { behind: 2.02, up: 1.04, down: 3 };

const studio = await Studio.open();
await studio.call('dress', ['12001', '11001']);
const shots: Buffer[] = [];
for (const id of ids) {
  for (const place of places) {
    const isEnd = place === 'end';
    const at = isEnd ? tracks[id]!.course().length + GLIDE + POSE : Number(place);
    const z = START - MODEL_AHEAD - at;
    await studio.call('track', [{ file: trackFile(id), place: [0, 0, -MODEL_AHEAD] }], z);
    const { behind, up, down } = isEnd ? FINISH : RUN;
    const from = [0, up, z + behind];
    const to = [0, up - Math.sin(degrees(down)), z + behind - Math.cos(degrees(down))];
    const shot = {
      from,
      to,
      fieldOfView: 80,
      width,
      height,
      place: [0, 0, z],
      turn: isEnd ? 0 : 180,
      ground: [1, 0, 0],
    };
    shots.push(await studio.still(shot));
  }
}
await studio.close();
await saveGrid(file, shots, places.length);

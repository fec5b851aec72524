/**
 * `npx tsx content/studio/act.ts FILE [FIGURE] [12] CLIP ...` shows six moments of each clip, or as many as the number
 * says, in `shots`, played by the doll or by a 3D figure. A face clip shows the face. A dance also shows the face.
 */
import { saveRows } from '../../tools/shot/saveGrid';
import { allClips } from '../models/clips/clips';
import { allFigures } from '../models/figures/figures';
import { runBuilders } from '../pipeline/runBuilders';
import { IDLE } from './her';
import { GROUND, OUTFIT, Studio } from './Studio';

const [file = 'act', ...words] = process.argv.slice(2);
const clips = await allClips();
const figures = await allFigures();
const figure = words.find((word) => word in figures);
const count = words.find((word) => /^\d+$/.test(word));
const MOMENTS = Number(count ?? 6);
const names = words.filter((word) => word !== figure && word !== count);

await runBuilders(['doll', 'figures', 'tables']);
const studio = await Studio.open();
if (figure) await studio.call('figure', figure);
else await studio.call('dress', OUTFIT);
await studio.call('pose', IDLE, 0);
const rows: Buffer[][] = [];
for (const name of names) {
  const isFace = name.startsWith('face');
  const view = isFace
    ? { to: [0, 1.36, 0], from: [0, 1.36, 2.9], fieldOfView: 7 }
    : { to: [0, 0.86, 0], from: [0, 0.98, 5.25], fieldOfView: 21 };
  const row: Buffer[] = [];
  for (let i = 0; i < MOMENTS; i++) {
    const moment = (clips[name]!.duration * (i + 0.5)) / MOMENTS;
    await studio.call('pose', name, moment, isFace ? 'face' : 'body');
    if (`face_${name}` in clips) await studio.call('pose', `face_${name}`, moment, 'face');
    const size = { width: 200, height: isFace ? 200 : 300 };
    row.push(await studio.still({ ...view, ...size, turn: isFace ? 0 : 15, ground: GROUND }));
  }
  rows.push(row);
}
await studio.close();

await saveRows(file, rows, MOMENTS > 6 ? 1 : 2);

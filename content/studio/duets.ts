/**
 * `npx tsx content/studio/duets.ts FILE DANCE ...` shows fourteen moments of the dances of dance-with-me, in `shots`,
 * as the game's camera sees them. With the word "girl" the partner is a girl. It needs no built clips.
 */
import { saveRows } from '../../tools/shot/saveGrid';
import { coupleOf, togetherDances } from '../models/clips/friends/togetherDances';
import { namesOf } from '../pipeline/namesOf';
import { GROUND, OUTFIT, Studio } from './Studio';

const SIZE = { width: 200, height: 250 };
const MOMENTS = 14;
const [file = 'duets', ...words] = process.argv.slice(2);
const isGirl = words.includes('girl');
const all = namesOf(togetherDances);
const named = all.filter((name) => words.includes(name));

const studio = await Studio.open();
await studio.call('dress', OUTFIT);
await studio.call('friend', isGirl ? 'tea' : 'royal');
const rows: Buffer[][] = [];
for (const name of named.length ? named : all) {
  const { partner, doll, seconds } = coupleOf(name, isGirl ? 'girl' : 'boy');
  const row: Buffer[] = [];
  for (let i = 0; i < MOMENTS; i++) {
    const time = (seconds * (i + 0.6)) / MOMENTS;
    await studio.call('strike', partner(time), 'friendBody');
    await studio.call('strike', doll(time), 'body');
    const view = { from: [0, 1, 6.4], to: [0, 0.8, 0], fieldOfView: 17, ground: GROUND };
    row.push(await studio.still({ ...view, ...SIZE }));
  }
  console.log(name);
  rows.push(row);
}
await studio.close();

await saveRows(file, rows);

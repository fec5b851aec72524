/**
 * `npx tsx content/studio/acts.ts FILE ACT ...` shows six moments of the acts of two friends, in `shots`, each through
 * its own camera. An act is "partner0" to "partner5" or "pair0" to "pair8"; without one, it shows all of them.
 */
import { ACT_LOOKS } from '../../src/avatar/partners/actProps';
import { type ActCamera, ANIM_IDX_TO_DATA } from '../../src/avatar/partners/cameras';
import { saveRows } from '../../tools/shot/saveGrid';
import { allClips } from '../models/clips/clips';
import { PAIR_ACTS, PARTNER_ACTS } from '../models/clips/friends/acts';
import { friendClips } from '../models/clips/friends/duet';
import { degrees } from '../models/shape/numbers';
import { namesOf } from '../pipeline/namesOf';
import { runBuilders } from '../pipeline/runBuilders';
import { propFile } from '../rooms/props/props';
import { GROUND, Studio } from './Studio';

const SIZE = { width: 230, height: 410 };
/** The moments of each part, as fractions of its length. The second part repeats. */
const MOMENTS = { intro: [0.2, 0.4, 0.6, 0.85], idle: [0.25, 0.6] };
const FIELD_OF_VIEW = 45;

interface Scene {
  readonly name: string;
  readonly left: string;
  readonly right: string;
  readonly camera: ActCamera;
}
const scenes: Scene[] = [
  ...PARTNER_ACTS.flatMap(([left, right], i) =>
    // Things lie differently in the hand of a girl.
    (left.startsWith('?') ? ['nan', 'nv'] : ['']).map((who) => ({
      name: `partner${i}${who === 'nv' ? 'girl' : ''}`,
      left: left.replace('?', who),
      right,
      camera: ANIM_IDX_TO_DATA.ROLE_NPC[i]!,
    })),
  ),
  ...PAIR_ACTS.map(([left, right], i) => ({ name: `pair${i}`, left, right, camera: ANIM_IDX_TO_DATA.CP_NPC[i]! })),
];

const [file = 'acts', ...names] = process.argv.slice(2);
const chosen = scenes.filter(({ name }) => !names.length || names.includes(name));
const clips = await allClips();
await runBuilders(['doll', 'figures', 'rooms', 'tables']);
const studio = await Studio.open();
await studio.call('figure', 'tea');
await studio.call('friend', 'royal');

/** The position of the camera, and the point that it looks at. */
function viewOf({ cameraX, cameraY, cameraZ, cameraNodeEulerX, cameraNodeEulerY }: ActCamera) {
  const tilt = degrees(cameraNodeEulerX);
  const turn = degrees(cameraNodeEulerY);
  const seen = (x: number, y: number, z: number) => {
    const up = y * Math.cos(tilt) - z * Math.sin(tilt);
    const ahead = y * Math.sin(tilt) + z * Math.cos(tilt);
    return [x * Math.cos(turn) + ahead * Math.sin(turn), up, ahead * Math.cos(turn) - x * Math.sin(turn)];
  };
  return { from: seen(cameraX, cameraY, cameraZ), to: seen(cameraX, cameraY, cameraZ - 1) };
}

const rows: Buffer[][] = [];
for (const { name, left, right, camera } of chosen) {
  const row: Buffer[] = [];
  await studio.call('takeAway');
  const friends = [
    { who: right, isHers: true, body: 'body', face: 'face' },
    { who: left, isHers: false, body: 'friendBody', face: 'friendFace' },
  ] as const;
  for (const { who, isHers } of friends) {
    for (const { model, held } of ACT_LOOKS[friendClips(who, 'intro').body]?.props ?? []) {
      await studio.call('give', propFile(model), model, isHers, held);
    }
  }
  for (const part of namesOf(MOMENTS)) {
    for (const share of MOMENTS[part]) {
      for (const { who, body, face } of friends) {
        const ids = friendClips(who, part);
        await studio.call('pose', ids.body, clips[ids.body]!.duration * share, body);
        await studio.call('pose', ids.face, clips[ids.face]!.duration * share, face);
      }
      const shot = { ...viewOf(camera), ...SIZE, fieldOfView: FIELD_OF_VIEW, ground: GROUND };
      row.push(await studio.still(shot));
    }
  }
  console.log(name);
  rows.push(row);
}
await studio.close();

await saveRows(file, rows, 2);

/**
 * Draws houses or stages as they stand at the start, side by side: `npx tsx content/houses/look.ts FILE Stage_1 Stage_2`.
 * "House_KC:open" is the house with all floors open, and "House_KC:won" with all its prizes.
 */
import { writeFileSync } from 'node:fs';
import { renderAsync } from '@resvg/resvg-js';
import { HOUSE_NODE_TYPE } from '../../src/features/rolehouse/constants';
import type { NodeRecord } from '../../src/features/rolehouse/scene/NodeRecord';
import { at, toSvg } from '../art/svg';
import { inside } from '../people/pen';
import { drawScene } from './build/drawing';
import { prizes } from './prizes';
import { scenes } from './scenes';

const [file = 'scene.png', ...ids] = process.argv.slice(2);
const GAP = 12;

const replaced = new Set(prizes.flatMap(({ replaces }) => Object.keys(replaces?.nodes ?? {})));
function isThere({ name, comData }: NodeRecord, moment: string | undefined): boolean {
  if (moment && /^[23](mask|chuanlian)$/.test(name)) return false;
  return moment === 'won' ? !replaced.has(name) : comData.type !== HOUSE_NODE_TYPE.HIDE;
}
const atMoment = (record: NodeRecord, moment: string | undefined): NodeRecord => ({
  ...record,
  child: record.child.filter((each) => isThere(each, moment)).map((each) => atMoment(each, moment)),
});

let width = 0;
let height = 0;
const body = ids.map((shown) => {
  const [id, moment] = shown.split(':');
  const { triggers, ...scene } = scenes[id!]!;
  const record = atMoment(scene.record, moment);
  const drawing = at(
    width,
    0,
    1,
    0,
    inside(`M0,0 H${record.size[0]} V${record.size[1]} H0Z`, drawScene({ record, triggers })),
  );
  width += record.size[0] + GAP;
  height = Math.max(height, record.size[1]);
  return drawing;
});
writeFileSync(file, (await renderAsync(toSvg(width - GAP, height, body.join('')))).asPng());

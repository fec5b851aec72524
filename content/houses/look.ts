/**
 * Draws houses or stages at their start, side by side: `npx tsx content/houses/look.ts FILE Stage_1 Stage_2`.
 * "Stage_1:solved" is the stage at its end, "House_KC:open" is the house with all floors open, and "House_KC:won" with
 * all its prizes.
 */
import { writeFileSync } from 'node:fs';
import { renderAsync } from '@resvg/resvg-js';
import { HOUSE_NODE_TYPE } from '../../src/features/rolehouse/constants';
import type { NodeRecord } from '../../src/features/rolehouse/scene/NodeRecord';
import { box, clipped, moved, toSvg } from '../art/svg';
import { Cast } from './build/cast';
import { drawScene } from './build/drawing';
import { endingOf } from './build/solution';
import { prizes } from './prizes';
import { sceneSources, scenes } from './scenes';

/**
 * The default name only applies without any arguments: the first one is always taken as the file,
 * even if it is meant as a house.
 */
const [file = 'scene.png', ...ids] = process.argv.slice(2);
const GAP = 12;

const replaced = new Set(prizes.flatMap(({ replaces }) => Object.keys(replaces?.nodes ?? {})));
/**
 * Any moment removes the gates of floors 2 and 3, and their locks go too, being inside them.
 * Hidden parts are left out except for "won", which shows them and drops what a prize replaces.
 */
function isThere({ name, comData }: NodeRecord, moment: string | undefined): boolean {
  if (moment && /^[23](mask|chuanlian)$/.test(name)) return false;
  return moment === 'won' ? !replaced.has(name) : comData.type !== HOUSE_NODE_TYPE.HIDE;
}
const atMoment = (record: NodeRecord, moment: string | undefined): NodeRecord => ({
  ...record,
  child: record.child.filter((each) => isThere(each, moment)).map((each) => atMoment(each, moment)),
});

const nodesOf = (record: NodeRecord): NodeRecord[] => [record, ...record.child.flatMap(nodesOf)];
/** Everything is where the solution has put it. */
function solved(id: string): NodeRecord {
  const { looks, places, gone } = endingOf(new Cast(sceneSources[id]!));
  const { record } = scenes[id]!;
  // Collected from the start of the stage, so that a thing can be found wherever it was before it
  // moved.
  const nodes = nodesOf(record);
  // A moved thing is left out at its old owner and added in the middle of its new one. The new
  // children then go through the same steps, so a basket that was carried away brings along what
  // was put into it.
  const atEnd = (node: NodeRecord): NodeRecord => {
    const pos = [node.size[0] / 2, node.size[1] / 2] as const;
    const staying = node.child.filter(({ name }) => !places[name] && !gone.includes(name));
    const held = nodes.filter(({ name }) => places[name] === node.name).map((thing) => ({ ...thing, pos }));
    return {
      ...node,
      visible: true,
      child: [...staying, ...held].map(atEnd).map((view) => turned(view, looks[node.name])),
    };
  };
  return atEnd(record);
}
/** A thing's view with this picture. */
const turned = (view: NodeRecord, look: number | undefined): NodeRecord =>
  look && 'sprites' in view.comData ? { ...view, comData: { ...view.comData, spriteIndex: look } } : view;

let width = 0;
let height = 0;
/**
 * Each drawing starts at the width reached so far, which grows only afterwards. Two houses of 600
 * end at 1224, and the last gap is taken off again, which leaves 1212.
 */
const body = ids.map((shown) => {
  const [id, moment] = shown.split(':');
  const { triggers, record: start } = scenes[id!]!;
  const record = moment === 'solved' ? solved(id!) : atMoment(start, moment);
  const [ownWidth, ownHeight] = record.size;
  const drawing = moved(width, 0, clipped(box(0, 0, ownWidth, ownHeight, 0), drawScene({ record, triggers })));
  width += ownWidth + GAP;
  height = Math.max(height, ownHeight);
  return drawing;
});
writeFileSync(file, (await renderAsync(toSvg(width - GAP, height, body.join('')))).asPng());

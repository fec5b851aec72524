/** Draws houses or stages as they stand at the start, side by side: `npx tsx content/houses/look.ts FILE Stage_1 Stage_2`. */
import { writeFileSync } from 'node:fs';
import { renderAsync } from '@resvg/resvg-js';
import { at, toSvg } from '../art/svg';
import { inside } from '../people/pen';
import { drawScene } from './build/drawing';
import { scenes } from './scenes';

const [file = 'scene.png', ...ids] = process.argv.slice(2);
const GAP = 12;
let width = 0;
let height = 0;
const body = ids.map((id) => {
  const { record } = scenes[id]!;
  const drawing = at(width, 0, 1, 0, inside(`M0,0 H${record.size[0]} V${record.size[1]} H0Z`, drawScene(record)));
  width += record.size[0] + GAP;
  height = Math.max(height, record.size[1]);
  return drawing;
});
writeFileSync(file, (await renderAsync(toSvg(width - GAP, height, body.join('')))).asPng());

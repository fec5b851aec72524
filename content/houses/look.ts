/** Draws a house or stage as it stands at the start: `npx tsx content/houses/look.ts FILE Stage_picnic`. */
import { writeFileSync } from 'node:fs';
import { renderAsync } from '@resvg/resvg-js';
import type { NodeRecord } from '../../src/features/rolehouse/scene/NodeRecord';
import pictures from '../art/pictures/houses';
import { at, group, toSvg } from '../art/svg';
import { scenes } from './scenes';

const byPath = new Map(pictures.map((picture) => [picture.path, picture]));

function draw({ comData, visible = true, pos, pivot, child }: NodeRecord): string {
  if (!visible) return '';
  const sprite = 'sprites' in comData ? comData.sprites[comData.spriteIndex] : undefined;
  // Things that stand lower are in front, as in the game.
  const below = child.toSorted((a, b) => ('partId' in a.comData && 'partId' in b.comData ? a.pos[1] - b.pos[1] : 0));
  return at(
    pos[0] - pivot[0],
    pos[1] - pivot[1],
    1,
    0,
    sprite ? group({}, byPath.get(`res/house/${sprite}`)!.draw()) : '',
    ...below.map(draw),
  );
}

const [file = 'scene.png', id = 'Stage_picnic'] = process.argv.slice(2);
const { record } = scenes[id]!;
writeFileSync(file, (await renderAsync(toSvg(record.size[0], record.size[1], draw(record)))).asPng());

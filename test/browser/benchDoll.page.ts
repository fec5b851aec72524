/** What a frame with the dressed doll costs, against what PixiJS and three.js take of it. */
import { stage } from '../../src/platform';
import { createDoll } from './doll.page';
import { measureFrames, reachTitle } from './shareOfLibraries';

export default async function run() {
  const playtest = await reachTitle();
  playtest.close('PanelSplash');
  for (const node of stage.children) node.visible = false;
  const doll = await createDoll(['12001', '11001', '13001']);
  doll.playIdle();
  return measureFrames(playtest);
}

/** How long a frame with the dressed doll takes, compared with the part that PixiJS and three.js need. */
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

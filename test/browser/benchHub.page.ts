/** What a frame of the hub costs, against what PixiJS and three.js take of it. */
import { measureFrames, reachTitle } from './shareOfLibraries';

export default async function run() {
  const playtest = await reachTitle();
  playtest.open('PanelMain');
  return measureFrames(playtest);
}

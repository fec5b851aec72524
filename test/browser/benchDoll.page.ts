/** What a frame with the dressed doll costs, against what PixiJS and three.js take of it. */
import { stage } from '../../src/platform';
import { FRAME_MS, loop } from '../../src/platform/loop';
import { createDoll, startGame } from './doll.page';
import { finishPicture, measureFrames } from './shareOfLibraries';

const WARM_UP = 80;
const FRAMES = 100;

function playFrames(count: number) {
  for (let frame = 0; frame < count; frame += 1) {
    loop.run(FRAME_MS);
    finishPicture();
  }
}

export default async function run() {
  await startGame();
  for (const node of stage.children) node.visible = false;
  const doll = await createDoll(['12001', '11001', '13001']);
  doll.playIdle();
  playFrames(WARM_UP);
  const ratio = measureFrames();
  playFrames(FRAMES);
  return ratio();
}

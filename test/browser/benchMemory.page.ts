/** How much memory remains in use after view files were shown and destroyed. */
import { type Label, loader, Prefab, stage, Texture2D, type ViewFile, type ViewNode } from '../../src/platform';
import { gl } from '../../src/platform/gl';
import { FRAME_MS, loop } from '../../src/platform/loop';
import { startStage } from './canvas';
import { wait } from './time';

const ENTRY: ViewNode = {
  type: 'Box',
  children: [
    { type: 'Image', props: { skin: 'frame.png', width: 200, height: 80, sizeGrid: '4,4,4,4' } },
    { type: 'Label', name: 'label', props: { text: '0' } },
    { type: 'Image', props: { skin: 'frame.png' } },
  ],
};
const VIEW: ViewFile = { type: 'View', children: Array.from({ length: 30 }, () => ENTRY) };

function showViews(count: number) {
  const prefab = new Prefab(VIEW);
  for (let shown = 0; shown < count; shown++) {
    const view = stage.addChild(prefab.create());
    for (const entry of view.children) entry.getChildByName<Label>('label')!.text = `${shown}`;
    loop.run(FRAME_MS);
    view.destroy();
  }
}

async function memory(): Promise<number> {
  // PixiJS keeps an empty place for each destroyed sprite until it tidies up, which it does every half minute.
  gl.pixi!.gc.run();
  for (let turn = 0; turn < 5; turn++) {
    globalThis.gc?.();
    await wait(50);
  }
  return Reflect.get(performance, 'memory').usedJSHeapSize;
}

export default async function run() {
  await startStage();
  loader.putRes('frame.png', 'image', new Texture2D(16, 16));
  showViews(50);
  const after50 = await memory();
  showViews(450);
  return (await memory()) / after50;
}

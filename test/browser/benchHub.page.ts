/** What a frame of the hub costs, against what PixiJS and three.js take of it. */
import { loop } from '../../src/platform/loop';
import type { Playtest } from '../../src/start/playtest';
import { finishPicture, measureFrames } from './shareOfLibraries';

/** Until all buttons stand in their places. */
const SETTLES_MS = 4000;
const FRAMES = 100;

const wait = (ms: number) => new Promise((next) => setTimeout(next, ms));
async function until(isSo: () => boolean) {
  while (!isSo()) await wait(50);
}

export default async function run() {
  // The game looks for its files beside the page.
  document.head.append(Object.assign(document.createElement('base'), { href: '/' }));
  await import('../../src/start/main');
  const playtest = () => (globalThis as { playtest?: Playtest }).playtest;
  await until(() => !!playtest()?.isQuiet());
  playtest()!.open('PanelMain');
  await until(() => playtest()!.isQuiet());
  await wait(SETTLES_MS);

  const ratio = measureFrames();
  const last = loop.frame + FRAMES;
  await until(() => loop.frame >= last);
  finishPicture();
  return ratio();
}

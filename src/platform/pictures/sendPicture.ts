import { system } from '#system';
import { gl } from '../gl';
import { guarded, loop } from '../loop';
import type { Texture2D } from './textures';

/** The ms of a frame in which pictures are sent. The last one may take longer. */
const SHARE_MS = 8;

/** What is left to do for the pictures on their way to the GPU. */
const steps: (() => void)[] = [];

/**
 * Brings a loaded picture to the GPU for the library that will draw it, then calls `done`. Pictures go up a few in a frame:
 * a new screen would otherwise send all of its own in the frame that first shows it.
 */
export function sendPicture(picture: Texture2D, library: 'pixi' | 'three', done: () => void): void {
  if (!gl.ready) {
    done();
    return;
  }
  // Nobody shows it yet, but it is needed.
  picture.lock = true;
  const send = () => {
    if (!gl.ready) return;
    if (library === 'pixi') gl.pixi!.texture.getGlSource(picture.pixiSource);
    else gl.in3D(() => gl.three!.initTexture(picture.three));
  };
  const answer = () => {
    picture.lock = false;
    done();
  };
  steps.push(send, answer);
}

loop.on('later', () => {
  const end = system.runningTime() + SHARE_MS;
  while (steps.length > 0 && system.runningTime() < end) guarded(steps.shift()!);
});

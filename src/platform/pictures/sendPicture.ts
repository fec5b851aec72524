import { system } from '#system';
import { gl } from '../gl';
import { guarded, loop } from '../loop';
import type { Texture2D } from './textures';

/** The ms of each frame for sending pictures. The last one may take longer. */
const SHARE_MS = 8;

/** The remaining steps for the pictures that are being sent to the GPU. */
const steps: (() => void)[] = [];

/**
 * Sends a loaded picture to the GPU for the library that will draw it, then calls `done`. A few pictures are sent per
 * frame: otherwise a new screen would send all its pictures in the frame in which it first appears.
 */
export function sendPicture(picture: Texture2D, library: 'pixi' | 'three', done: () => void): void {
  if (!gl.ready) {
    done();
    return;
  }
  // Nobody shows it yet, but it will be needed.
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

// A screen may open when its last picture has been sent. It is then drawn in the next frame, which keeps both short.
loop.on('afterDraw', () => {
  const end = system.runningTime() + SHARE_MS;
  while (steps.length > 0 && system.runningTime() < end) guarded(steps.shift()!);
});

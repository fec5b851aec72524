import { expect, test, vi } from 'vitest';
import { step } from '../../platform/testing';
import { Logger } from '../Logger';
import { ResLoader } from '../load/ResLoader';
import { MsgHandler } from '../MsgHandler';
import { mgrScene } from './mgrScene';
import { SceneBase } from './SceneBase';

const events: unknown[] = [];
const messages = new MsgHandler();
messages.registerMsg({
  RES_LOAD_START: () => events.push('start'),
  RES_LOAD_PROGRESS: (progress) => events.push(progress),
  RES_LOAD_END: () => events.push('end'),
});

class Small extends SceneBase<string> {
  getResLoader(): ResLoader | null {
    return null;
  }
  onEnter(params: string) {
    events.push(`enter ${params}`);
  }
  override onExit() {
    events.push('exit');
  }
}
class Big extends Small {
  override getResLoader() {
    const loader = new ResLoader();
    loader.addCall((next) => next());
    return loader;
  }
}

test('scenes follow each other; while one loads, no other may start', () => {
  const error = vi.spyOn(Logger, 'error').mockImplementation(() => {});
  mgrScene.runScene(Small, undefined, 'one');
  mgrScene.runScene(Big, undefined, 'two');
  mgrScene.runScene(Small, undefined, 'three');
  expect(error.mock.calls).toEqual([['mgr scene is busy']]);
  step(0);
  expect(events).toEqual(['start', 'end', 'enter one', 'start', 'exit', 0, 1, 'end', 'enter two']);
  expect(mgrScene.isBusy).toBe(false);
});

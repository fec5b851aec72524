/** Stand in for classes that nobody has written yet, and answer "none". The real ones take their places when they load. */
import { registry } from '../core/registry';
import { Sprite3D } from '../platform';

registry.mPay = class {
  onload() {}
  start() {}
  stopProcMsg() {}
  getAllPays() {
    return [];
  }
  getPays() {
    return [];
  }
  getActive() {
    return false;
  }
  buyGoods(_: string, done: (success: boolean) => void) {
    done(false);
  }
};

registry.KeyboardDebugTool = { remove() {} };

/** Shows nothing. */
registry.Particle = class {
  readonly resNode = new Sprite3D();
  readonly node = this.resNode;
  constructor(readonly effectId: string) {}
  reuse() {}
  unuse() {}
  dispose() {}
  play() {}
  stop() {}
  stopAndPutback() {}
  followTarget() {}
  stopFollow() {}
  followScale() {}
  align() {}
  setParent() {}
  setPosition() {}
  setWorldPosition() {}
  setScale() {}
} as unknown as typeof registry.Particle;

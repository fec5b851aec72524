/** Stand in for classes that nobody has written yet, and answer "none". The real ones take their places when they load. */
import { registry } from '../core/registry';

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

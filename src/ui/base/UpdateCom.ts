import { Script } from '../../platform';

/** Calls back in every frame while its node is on the stage. */
export class UpdateCom extends Script {
  update = () => {};
  lateUpdate = () => {};

  protected override onUpdate() {
    this.update();
  }
  protected override onLateUpdate() {
    this.lateUpdate();
  }
}

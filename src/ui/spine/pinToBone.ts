import { type Armature, DEGREE, type Sprite } from '../../platform';
import { UpdateCom } from '../base/UpdateCom';

/**
 * Makes a child of the figure move and turn with one of its bones. `rest` is the bone's angle while the child is
 * upright. `followed` runs after each step.
 */
export function pinToBone(armature: Armature, bone: string, child: Sprite, rest: number, followed = () => {}) {
  const joint = armature.getBone(bone);
  if (!joint) return;
  child.addComponent(UpdateCom).lateUpdate = () => {
    const { a, b, tx, ty } = joint.resultMatrix;
    child.pos(tx, ty);
    child.rotation = Math.atan2(b, a) / DEGREE - rest;
    followed();
  };
}

import { NpcAvatar } from '../../avatar/npc/NpcAvatar';
import { Sprite3D, Vector3, Vector4 } from '../../platform';
import { DebugBase } from '../kit/DebugBase';
import { NodeOperate } from '../kit/NodeOperate';

/** The camera sees so little that the figure must be smaller and higher to fit. */
const FIT = { scale: 0.5, y: 0.6 };

/** Shows the messenger of fire; the pointer turns and moves her. */
export class DebugNpc extends DebugBase {
  protected override closeSize = 50;

  override buildUi() {
    this.createScene3DBack(0, 25);
    const { camera, scene3DBack } = this;
    camera.transform.localPosition = new Vector3(0, 1, 2);
    Object.assign(camera, { clearFlag: 'color', clearColor: new Vector4(0, 0, 0.3, 1) });

    const outer = scene3DBack.root.addChild(new Sprite3D());
    outer.transform.localPosition = new Vector3(0, FIT.y, 0);
    outer.transform.localScale = new Vector3(FIT.scale, FIT.scale, FIT.scale);
    const inner = outer.addChild(new Sprite3D());
    inner.addChild(new NpcAvatar('body_npc12', 'face_npc12', 'toufa_npc12')).changeToFireRim();

    this.own(new NodeOperate(this.addTouchArea(), outer, inner));
  }
}

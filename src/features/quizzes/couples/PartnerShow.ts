import { RoleAvatar } from '../../../avatar/doll/RoleAvatar';
import { ActCast } from '../../../avatar/partners/ActCast';
import { ActEye } from '../../../avatar/partners/ActEye';
import type { Result } from '../../../avatar/partners/acts';
import { mgrPart } from '../../../avatar/parts/mgrPart';
import { GroundShadow } from '../../../avatar/showcase/GroundShadow';
import type { ModelId } from '../../../contracts/rows';
import { _G } from '../../../core/_G';
import { isDeveloper } from '../../../core/isDeveloper';
import { KEY } from '../../../core/KEY';
import { Logger } from '../../../core/Logger';
import type { KeptFiles } from '../../../core/load/KeptFiles';
import { ResLoader } from '../../../core/load/ResLoader';
import { MODEL_ANIM } from '../../../data/constants/MODEL_ANIM';
import { mgrAlert } from '../../../hub/mgrAlert';
import type { KeyInput } from '../../../platform';
import { fieldOfViewFor } from '../../../render/camera/fieldOfViewFor';
import { Model } from '../../../render/models/Model';
import type { PanelBase3D } from '../../../ui/base/PanelBase3D';

const FIELD_OF_VIEW = 45;
/** The doll's space above the box with the symbols, while the player picks them. */
const PICKING = { above: 90, below: 312 };
const STAGE: ModelId = 'showcase';

/** How far one press of a developer's key turns and moves the camera. */
const KEY_STEP = { degrees: 1, metres: 0.01 };

/** The 3D scene of the partner test: the player's character while she picks symbols, and then the scene for two. */
export class PartnerShow {
  private readonly eye: ActEye;
  private readonly cast: ActCast;
  private readonly stage = new Model(STAGE);
  /** The player's character on the picking screen. */
  private readonly showAvatar: RoleAvatar;

  static addPreloadRes(loader: ResLoader) {
    mgrPart.addPartResList(mgrPart.partsWear, loader, true);
    loader.addModelId(STAGE);
    loader.addAnimationId(MODEL_ANIM.MAIN_IDLE);
  }

  constructor(panel: PanelBase3D) {
    panel.createScene3DBack(1, fieldOfViewFor(FIELD_OF_VIEW));
    const { root } = panel.scene3DBack;
    this.eye = new ActEye(root, panel.camera);
    this.eye.lookAtOne({ top: _G.top + PICKING.above, bottom: _G.bottom - PICKING.below });
    this.cast = new ActCast(root);
    this.stage.addTo(root);
    this.showAvatar = root.addChild(new RoleAvatar());
    GroundShadow.below(this.showAvatar);
    this.showAvatar.playAnimation(MODEL_ANIM.MAIN_IDLE);
    this.showAvatar.playZaYang();
  }

  /** The character is happy about a symbol. */
  enjoyPick() {
    this.showAvatar.playAnimation(MODEL_ANIM.MAIN_HUDONG3, false, MODEL_ANIM.MAIN_IDLE);
  }
  /** The character is looking forward to her partner. */
  enjoyDraw() {
    this.showAvatar.playAnimation(MODEL_ANIM.MAIN_HUDONG2, false, MODEL_ANIM.MAIN_IDLE);
  }
  hidePicking() {
    this.showAvatar.active = false;
  }

  /** Loads everything that the scene for two needs, and that the caller owns. */
  load(result: Result, done: (hasWaited: boolean) => void): KeptFiles {
    const loader = new ResLoader();
    ActCast.addPreloadRes(loader, result);
    mgrAlert.openWait(loader, done);
    return loader.keepFiles();
  }
  play(result: Result) {
    this.eye.reset();
    this.cast.play(result);
    this.eye.lookAt(result);
  }

  /** Handles the developers' keys for the camera. */
  onKeyDown({ keyCode }: KeyInput) {
    if (!isDeveloper()) return;
    const { transform } = this.eye.pivot;
    const camera = this.eye.camera.transform;
    switch (keyCode) {
      case KEY.Q:
        transform.localRotationEulerY += KEY_STEP.degrees;
        break;
      case KEY.E:
        transform.localRotationEulerY -= KEY_STEP.degrees;
        break;
      case KEY.R:
        transform.localRotationEulerX += KEY_STEP.degrees;
        break;
      case KEY.T:
        transform.localRotationEulerX -= KEY_STEP.degrees;
        break;
      case KEY.F:
        camera.localPositionZ += KEY_STEP.metres;
        break;
      case KEY.G:
        camera.localPositionZ -= KEY_STEP.metres;
        break;
      case KEY.P:
        Logger.log('camera', transform.localRotationEulerX, transform.localRotationEulerY);
    }
  }

  dispose() {
    this.eye.dispose();
    this.cast.dispose();
    this.stage.dispose();
  }
}
